// Unused. Instead, each navigation stack has its own header, in `navigation/headers`.
import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HEADER_HEIGHT } from '@/configuration/constants/layout';
import { useAppSelector } from '@/core/storeHooks';
import { spokenName } from '@/design/accessibility';
import { IconButton } from '@/design/components/IconButton';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { selectAppPreviousRoute } from '@/features/app/selectors';
import { LeftIcon } from '@/icons';

type Props = {
  headerContainer?: StyleProp<ViewStyle>;
  /**
   * Replaces the whole back button, including its press handling. A function that returns null
   * still counts as given and leaves the left side empty.
   */
  leftButton?: () => ReactNode;
  leftButtonContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Only reaches the default back button, so it has no effect together with `leftButton`.
   */
  leftButtonColor?: string;
  title?: () => ReactNode;
  titleContainerStyle?: StyleProp<ViewStyle>;
  rightButton?: () => ReactNode;
  rightButtonContainerStyle?: StyleProp<ViewStyle>;
  testId?: string;
};

/**
 * A component of its own, so its hooks run only when the header gets no `leftButton`.
 */
function BackButton({ color }: { color?: string }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const previousRoute = useAppSelector(selectAppPreviousRoute);
  // With a stored route, `pop: true` returns to a screen of that name already in the stack instead
  // of adding another. Without one, it removes the top screen.
  const goBack = () =>
    navigation.dispatch(
      previousRoute ? CommonActions.navigate(previousRoute, undefined, { pop: true }) : StackActions.pop(),
    );

  return (
    <IconButton
      accessibilityId="header_back_icon"
      {...spokenName(t('global.back'))}
      icon={<LeftIcon color={color || colors.tds_global_color_black} />}
      onPress={goBack}
    />
  );
}

/** A header that floats over the top of a screen's content. */
export function TransparentHeader({ leftButton, title, rightButton, testId, ...looks }: Props) {
  const insets = useSafeAreaInsets();
  // On iOS the height follows the top inset: an inset of 47 gives 57.
  const height = Platform.OS === 'ios' ? insets.top + 10 : HEADER_HEIGHT;

  // The four inset values act as position offsets here, so the header starts below the top inset.
  // The explicit height keeps the top and bottom offsets from stretching it. `headerContainer`
  // comes last and can override all of these.
  return (
    <View testID={testId} style={[styles.header, insets, { height }, looks.headerContainer]}>
      <View style={[styles.side, looks.leftButtonContainerStyle]}>
        {leftButton ? leftButton() : <BackButton color={looks.leftButtonColor} />}
      </View>
      <View style={[styles.centre, looks.titleContainerStyle]}>{title?.()}</View>
      <View style={[styles.side, looks.rightButtonContainerStyle]}>{rightButton?.()}</View>
    </View>
  );
}

/**
 * The title gets ten of twelve parts and each side one: 240 points of free width split into 20,
 * 200 and 20. An empty right side keeps its part, which holds the title in the middle.
 */
const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: spaces.tds_global_space_16,
    paddingHorizontal: spaces.tds_global_space_16,
  },
  side: { flex: 1, alignItems: 'center' },
  centre: { flex: 10, alignItems: 'center' },
});
