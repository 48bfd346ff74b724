import { type ReactNode, use } from 'react';
import {
  ActivityIndicator,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { VectorAnimation } from '@/platform/vectorAnimation';
import { Text } from '../atoms/Text';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { ButtonBorderRadius, ButtonSize } from '../tokens/sizes';
import { spaces } from '../tokens/spaces';
import { LeavingSheet } from './LeavingSheet';

export type ButtonProps = Omit<PressableProps, 'style' | 'children'> & {
  title: string;
  icon?: ReactNode;
  iconLeft?: boolean;
  /** Has no effect: the icon is after the title unless `iconLeft` is set. */
  iconRight?: boolean;
  outline?: boolean;
  dark?: boolean;
  small?: boolean;
  /** Shows a loading indicator instead of the title and icon, and ignores presses. */
  loader?: boolean;
  loaderSpinning?: boolean;
  style?: StyleProp<ViewStyle>;
  disabledStyle?: StyleProp<ViewStyle>;
  outlineStyle?: StyleProp<ViewStyle>;
  pressedStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  pressedTextStyle?: StyleProp<TextStyle>;
  testId?: string;
};

// Keeps a title of two lines inside the button. Phones shrink its font; in the browser, the lines are closer together.
const inBrowser = Platform.OS === 'web';
const fitTitle = inBrowser
  ? undefined
  : { numberOfLines: 2, adjustsFontSizeToFit: true, minimumFontScale: 0.75 };

export function Button({
  title,
  icon,
  iconLeft,
  iconRight: _iconRight,
  outline,
  dark,
  small,
  loader,
  loaderSpinning,
  disabled,
  onPress,
  style,
  disabledStyle,
  outlineStyle,
  pressedStyle,
  textStyle,
  pressedTextStyle,
  testId,
  ...pressable
}: ButtonProps) {
  const isOutOfReach = use(LeavingSheet);
  const containerLook = (pressed: boolean) => [
    styles.container,
    small && styles.small,
    title?.includes('\n') && styles.withTwoLines,
    outline && [styles.outline, outlineStyle],
    dark && styles.dark,
    disabled && (disabledStyle ?? styles.disabled),
    disabled && outline && styles.disabledOutline,
    style,
    pressed && (pressedStyle ?? (outline ? styles.pressedOutline : styles.pressed)),
  ];
  const titleLook = (pressed: boolean) => [
    small ? fonts.style.tds_ui_font_footnote_semi : fonts.style.tds_ui_font_body_semi,
    styles.title,
    outline && styles.outlineTitle,
    dark && styles.darkTitle,
    textStyle,
    disabled && styles.disabledTitle,
    pressed && (pressedTextStyle ?? (outline ? styles.pressedOutlineTitle : styles.pressedTitle)),
  ];

  return (
    <Pressable
      role="button"
      testID={testId}
      aria-busy={loader}
      aria-label={loader ? title : undefined}
      hitSlop={small ? spaces.tds_global_space_6 : undefined}
      {...pressable}
      disabled={disabled}
      onPress={loader || isOutOfReach ? undefined : onPress}
      style={({ pressed }) => containerLook(pressed)}
    >
      {({ pressed }) =>
        loader ? (
          <BusyIndicator spinning={loaderSpinning} small={small} disabled={disabled} />
        ) : (
          <>
            {icon && iconLeft ? <View style={styles.iconBefore}>{icon}</View> : null}
            <Text style={titleLook(pressed)} {...fitTitle}>
              {title}
            </Text>
            {icon && !iconLeft ? <View style={styles.iconAfter}>{icon}</View> : null}
          </>
        )
      }
    </Pressable>
  );
}

const loadCircle = () => import('@/core/assets/animations/circleLoader.json');

function BusyIndicator({
  spinning,
  small,
  disabled,
}: Pick<ButtonProps, 'small' | 'disabled'> & { spinning?: boolean }) {
  if (spinning) return <VectorAnimation load={loadCircle} style={styles.circle} />;
  return (
    <ActivityIndicator
      size={small ? 'small' : 'large'}
      color={disabled ? colors.tds_global_color_white : colors.tds_global_color_red_20}
    />
  );
}

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: ButtonSize.Large,
    paddingHorizontal: spaces.tds_global_space_16,
    borderRadius: ButtonBorderRadius.Large,
    backgroundColor: colors.tds_global_color_red,
  },
  withTwoLines: { paddingHorizontal: spaces.tds_global_space_8 },
  small: { height: ButtonSize.Medium },
  outline: {
    backgroundColor: colors.tds_global_color_white,
    borderWidth: 1,
    borderColor: colors.tds_global_color_red,
  },
  dark: { borderColor: colors.tds_global_color_grey_40 },
  disabled: { backgroundColor: colors.tds_global_color_grey_20, opacity: 1 },
  disabledOutline: {
    backgroundColor: colors.tds_global_color_white,
    borderColor: colors.tds_global_color_grey_40,
  },
  pressed: { backgroundColor: colors.tds_global_color_red_70 },
  pressedOutline: { borderColor: colors.tds_global_color_red_70 },
  title: {
    flexShrink: 1,
    lineHeight: inBrowser ? 18 : undefined,
    textAlign: 'center',
    color: colors.tds_global_color_white,
  },
  outlineTitle: { color: colors.tds_global_color_red },
  darkTitle: { color: colors.tds_global_color_black },
  disabledTitle: { color: colors.tds_global_color_grey_40 },
  pressedTitle: { color: colors.tds_global_color_white },
  pressedOutlineTitle: { color: colors.tds_global_color_red_70 },
  circle: { width: 30, height: 30 },
  iconBefore: { marginRight: spaces.tds_global_space_8 },
  iconAfter: { marginLeft: spaces.tds_global_space_8 },
});
