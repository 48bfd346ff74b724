import { memo, type ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { Badge } from '@/design/components/Badge';
import { Tooltip } from '@/design/components/Tooltip/Tooltip';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import * as icons from '@/icons/table/tabs';
import { LOCALE, useLanguage } from '@/localisation/locale';
import { Routes } from '../routes';
import { HOME_TAB_BAR_KEY, type TabTitle, TOVAK_MALL_TAB_BAR_KEY } from './tabButtons';
import { useShowVorovIrarIcon, useTabBarButton } from './useTabBarButton';

const TOOLTIP_TIME = 6000;

type Icon = (props: { color: string }) => ReactElement;
type IconPair = [focused: Icon, unfocused: Icon];

const ICONS: Record<TabTitle, IconPair> = {
  [Routes.Shopping]: [icons.TabBarTovproFilledIcon, icons.TabBarTovproFilledIcon],
  [Routes.Express]: [icons.ExpressTabIconActive, icons.ExpressTabIconInactive],
  [Routes.Favourites]: [icons.HeartFilledIconV2, icons.HeartFilledIconV2],
  [Routes.Basket]: [icons.BasketFilledSelectedIcon, icons.BasketFilledIcon],
  [Routes.Orders]: [icons.FileFilledSelectedIcon, icons.FileFilledIcon],
  [Routes.More]: [icons.PersonFilledSelectedIcon, icons.PersonFilledIcon],
  [TOVAK_MALL_TAB_BAR_KEY]: [icons.VorovIrarFilledSelectedIcon, icons.VorovIrarFilledIcon],
  [HOME_TAB_BAR_KEY]: [icons.ExpressBackIcon, icons.ExpressBackIcon],
};

type Props = {
  title: TabTitle;
  focused: boolean;
  isExpressMode: boolean;
  tabBarBadge: number;
  onPress: (title: TabTitle) => void;
  onLongPress: (title: TabTitle) => void;
};

function useIcon(title: TabTitle, focused: boolean, isExpressMode: boolean): Icon {
  const isMallNew = useShowVorovIrarIcon();
  const isThai = useLanguage() === LOCALE.TH;
  if (title === Routes.Basket && isExpressMode)
    return focused ? icons.ExpressBasketActive : icons.ExpressBasketInactive;
  if (title === TOVAK_MALL_TAB_BAR_KEY && isMallNew && !focused)
    return isThai ? icons.VorovIrarNewThai : icons.VorovIrarNewEng;
  return ICONS[title][focused ? 0 : 1];
}

function ListsMovedTooltip({ children }: { children: ReactElement }) {
  const { t } = useTranslation();
  const { showNewVorovIrarTooltip, isVorovIrarTooltipVisible, onCloseTooltip } = useTabBarButton();
  if (!showNewVorovIrarTooltip) return children;
  return (
    <Tooltip
      isVisible={isVorovIrarTooltipVisible}
      text={t('tab.vorovirar_tooltip')}
      placement="top"
      autoCloseTime={TOOLTIP_TIME}
      closeIconAccessibilityId="close_btn_tooltip"
      onClose={onCloseTooltip}
    >
      {children}
    </Tooltip>
  );
}

export const TabBarButton = memo((props: Props) => {
  const { title, focused, isExpressMode, tabBarBadge, onPress, onLongPress } = props;
  const { t } = useTranslation();
  const drawIcon = useIcon(title, focused, isExpressMode);
  const name = title.toLowerCase() as Lowercase<TabTitle>;
  const color = focused ? colors.tds_global_color_red_60 : colors.tds_global_color_black_10;
  const icon = drawIcon({ color });

  return (
    <Pressable
      // In the browser, `aria-selected` works only with the role "tab".
      role={Platform.OS === 'web' ? 'tab' : 'button'}
      aria-selected={focused}
      testID={`tab_${name}`}
      onPress={() => onPress(title)}
      onLongPress={() => onLongPress(title)}
      style={({ pressed }) => [styles.button, pressed && !focused && styles.pressed]}
    >
      <View style={styles.icon}>
        {title === Routes.More ? <ListsMovedTooltip>{icon}</ListsMovedTooltip> : icon}
        {tabBarBadge > 0 && <Badge testID="tab_badge" count={tabBarBadge} />}
      </View>
      <Text numberOfLines={1} style={[focused ? styles.focusedFont : styles.font, styles.label, { color }]}>
        {t(`tab.${name}`)}
      </Text>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.2 },
  icon: { minWidth: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  font: fonts.style.tds_ui_font_caption_regular,
  focusedFont: fonts.style.tds_ui_font_caption_semi,
  label: { marginTop: 2, lineHeight: 20, textAlign: 'center' },
});
