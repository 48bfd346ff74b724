import { type HeaderOptions as BarOptions, Header as HeaderBar } from '@react-navigation/elements';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HEADER_HEIGHT } from '@/configuration/appConstants';
import { lazyPart } from '@/core/lazyPart';
import { FittedLine } from '@/design/atoms/FittedLine';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { popScreen } from '../popScreen';
import type { AppNavigation } from '../types';
import { HeaderLeftButton, HeaderRightButton } from './HeaderButtons';

const LanguageToggler = lazyPart(
  async () => (await import('@/features/language/components/HeaderLanguageToggler')).LanguageToggler,
);

/** Both buttons pop one screen unless told otherwise. A screen's `headerLeft` or `headerRight` replaces one. */
export type HeaderOptions = {
  onPressHeaderLeft?: () => void;
  headerLeftDisabled?: boolean;
  headerLeftLabel?: string;
  onPressHeaderRight?: () => void;
  headerRightDisabled?: boolean;
  headerRightLabel?: string;
  headerRightButtonDisabled?: boolean;
  rightIcon?: ReactNode;
  /** In place of `rightIcon`. */
  showLanguageToggle?: boolean;
  showSafeArea?: boolean;
  headerTitleAlign?: 'left' | 'center';
  showUnderline?: boolean;
};

export type HeaderProps = HeaderOptions & {
  navigation: AppNavigation;
  options?: NativeStackNavigationOptions;
};

export function Header({ navigation, options = {}, showSafeArea = true, ...header }: HeaderProps) {
  const { top } = useSafeAreaInsets();
  const pop = () => popScreen(navigation);
  const screenOptions = options as BarOptions;
  const isUnderlined = showSafeArea && header.showUnderline;

  const title = () => (
    <FittedLine role="heading" style={[sharedStyles.headerTitleStyle, options.headerTitleStyle]}>
      {options.title}
    </FittedLine>
  );
  const left = () => (
    <HeaderLeftButton
      onPress={header.onPressHeaderLeft ?? pop}
      disabled={header.headerLeftDisabled}
      label={header.headerLeftLabel}
    />
  );
  const right = () => (
    <HeaderRightButton
      onPress={header.onPressHeaderRight ?? pop}
      disabled={header.headerRightDisabled}
      label={header.headerRightLabel}
      disabledButton={header.headerRightButtonDisabled}
      icon={header.showLanguageToggle ? <LanguageToggler /> : header.rightIcon}
    />
  );

  return (
    <View style={[styles.area, showSafeArea && { paddingTop: top }]}>
      <HeaderBar
        {...screenOptions}
        title={options.title ?? ''}
        headerTitle={screenOptions.headerTitle ?? (options.title ? title : () => null)}
        headerTitleAlign={header.headerTitleAlign ?? 'center'}
        headerStatusBarHeight={0}
        headerShadowVisible={false}
        headerStyle={isUnderlined ? styles.underlinedBar : styles.bar}
        headerLeft={screenOptions.headerLeft ?? left}
        headerRight={screenOptions.headerRight ?? right}
      />
      {isUnderlined && <View testID="header_underline" style={sharedStyles.divider} />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { backgroundColor: colors.tds_global_color_white },
  bar: { height: HEADER_HEIGHT },
  // 60 with its line.
  underlinedBar: { height: 59 },
});
