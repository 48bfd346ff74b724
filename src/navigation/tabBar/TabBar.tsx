import { Fragment } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TAB_BAR_HEIGHT } from '@/configuration/constants/layout';
import { uncoveredPaddingsRefactorFlag } from '@/configuration/flags/uncoveredPaddings';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { useSteadyCallback } from '@/core/useSteadyCallback';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { selectBasketPreview } from '@/features/basket/selectors';
import { Routes } from '../routes';
import type { TabBarProps } from '../TabNavigator';
import { TabBarButton } from './TabBarButton';
import { HOME_TAB_BAR_KEY, type TabTitle } from './tabButtons';
import { useTabBar } from './useTabBar';

// The badge is read here and not in the navigator's options, so that a change of the basket renders only the tab bar again.
const selectBasketBadge = (state: RootState) =>
  selectAccountAccessToken(state) ? (selectBasketPreview(state)?.length ?? 0) : 0;

const shadow = Platform.OS === 'android' ? sharedStyles.shadowTabBarAndroid : sharedStyles.shadowTabBar;

export function TabBar(props: TabBarProps) {
  const bar = useTabBar(props);
  const { bottom } = useSafeAreaInsets();
  const basketBadge = useAppSelector(selectBasketBadge);
  const padding = useAppSelector(uncoveredPaddingsRefactorFlag) ? 4 : 5;
  // `useSteadyCallback` always returns the same function. So after a press, only the two buttons that change render again.
  const onPress = useSteadyCallback((title: TabTitle) => {
    const button = bar.buttons.find((each) => each.title === title);
    if (button?.tab) bar.onPress(button.tab, button.focused);
    else bar.onPressVorovIrar();
  });
  const onLongPress = useSteadyCallback((title: TabTitle) =>
    bar.onLongPress(bar.buttons.find((each) => each.title === title)?.tab?.key),
  );
  if (bar.hideTabBar) return null;

  const size = { height: TAB_BAR_HEIGHT + bottom, paddingTop: padding, paddingBottom: padding + bottom };
  const tabStyle = props.descriptors[bar.focusedTab.key]?.options.tabBarStyle;

  return (
    <View testID="tab_bar" style={[styles.bar, size, bar.showShadow && shadow, tabStyle]}>
      {bar.buttons.map(({ title, focused }) => (
        <Fragment key={title}>
          <TabBarButton
            title={title}
            focused={focused}
            isExpressMode={bar.isExpressMode}
            tabBarBadge={title === Routes.Basket ? basketBadge : 0}
            onPress={onPress}
            onLongPress={onLongPress}
          />
          {title === HOME_TAB_BAR_KEY && <View style={styles.divider} />}
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: colors.tds_global_color_white },
  divider: {
    width: 1,
    height: TAB_BAR_HEIGHT * 0.65,
    marginTop: 4,
    backgroundColor: colors.tds_global_color_grey_20,
  },
});
