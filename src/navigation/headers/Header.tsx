import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HEADER_HEIGHT } from '@/configuration/constants/layout';
import { lazyPart } from '@/core/lazyPart';
import { FittedLine } from '@/design/atoms/FittedLine';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { popScreen } from '../popScreen';
import type { AppNavigation } from '../types';
import { HeaderLeftButton, HeaderRightButton } from './HeaderButtons';

const LanguageToggler = lazyPart(
  async () => (await import('@/features/language/components/HeaderLanguageToggler')).LanguageToggler,
);

/**
 * The options of a screen's header. By default, both header buttons go back one screen. A screen's `headerLeft` or
 * `headerRight` replaces a button.
 */
export type HeaderOptions = {
  onPressHeaderLeft?: () => void;
  headerLeftDisabled?: boolean;
  headerLeftLabel?: string;
  onPressHeaderRight?: () => void;
  headerRightDisabled?: boolean;
  headerRightLabel?: string;
  headerRightButtonDisabled?: boolean;
  rightIcon?: ReactNode;
  /** Shows the language toggler instead of `rightIcon`. */
  showLanguageToggle?: boolean;
  showSafeArea?: boolean;
  headerTitleAlign?: 'left' | 'center';
  showUnderline?: boolean;
};

export type HeaderProps = HeaderOptions & {
  navigation: AppNavigation;
  options?: NativeStackNavigationOptions;
};

/** The width that the title leaves free on each side of the bar. */
const SIDE_WIDTH = { left: 52, center: Platform.OS === 'ios' ? 96 : 48 };

// Replaces the navigator's own header, which renders five animated views twice before each screen's first frame.
export function Header({ navigation, options = {}, showSafeArea = true, ...header }: HeaderProps) {
  const insets = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const pop = () => popScreen(navigation);
  const isUnderlined = showSafeArea && header.showUnderline;
  const align = header.headerTitleAlign ?? 'center';
  const maxWidth = width - 2 * (SIDE_WIDTH[align] + Math.max(insets.left, insets.right));
  const edges = {
    paddingTop: showSafeArea ? insets.top : 0,
    paddingLeft: insets.left,
    paddingRight: insets.right,
  };

  const left = options.headerLeft ? (
    options.headerLeft({})
  ) : (
    <HeaderLeftButton
      onPress={header.onPressHeaderLeft ?? pop}
      disabled={header.headerLeftDisabled}
      label={header.headerLeftLabel}
    />
  );
  const right = options.headerRight ? (
    options.headerRight({})
  ) : (
    <HeaderRightButton
      onPress={header.onPressHeaderRight ?? pop}
      disabled={header.headerRightDisabled}
      label={header.headerRightLabel}
      disabledButton={header.headerRightButtonDisabled}
      icon={header.showLanguageToggle ? <LanguageToggler /> : header.rightIcon}
    />
  );

  return (
    <View style={[styles.area, edges]}>
      <View style={[styles.bar, isUnderlined && styles.underlinedBar]}>
        <View style={[styles.side, align === 'center' && styles.wide]}>{left}</View>
        <View style={[styles[align], { maxWidth }]}>
          {!!options.title && (
            <FittedLine role="heading" style={[sharedStyles.headerTitleStyle, options.headerTitleStyle]}>
              {options.title}
            </FittedLine>
          )}
        </View>
        <View style={[styles.side, styles.wide, styles.end]}>{right}</View>
      </View>
      {isUnderlined && <View testID="header_underline" style={sharedStyles.divider} />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { backgroundColor: colors.tds_global_color_white },
  bar: { height: HEADER_HEIGHT, flexDirection: 'row' },
  // The divider under the bar adds a height of 1, so the total height is 60.
  underlinedBar: { height: 59 },
  side: { flexDirection: 'row', alignItems: 'center' },
  wide: { flexGrow: 1, flexBasis: 0 },
  end: { justifyContent: 'flex-end' },
  center: { justifyContent: 'center', marginHorizontal: spaces.tds_global_space_16 },
  left: { justifyContent: 'center', marginLeft: spaces.tds_global_space_4 },
});
