/*
 * Draws a round header button with a white icon and an optional count badge. It keeps no state:
 * the caller passes the animated styles for the disc, the coloured icon and the badge, and this
 * code only attaches them to the right views. Two copies of the same image lie on top of each
 * other, and the style of the upper copy sets how much of its colour is visible.
 */
import type { ComponentProps } from 'react';
import type { ImageRequireSource, StyleProp, ViewStyle } from 'react-native';
import { Pressable, StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { Later } from '@/core/Later';
import { pressTarget } from '@/design/accessibility';
import { Image } from '@/design/atoms/Image';
import { Badge } from '@/design/components/Badge';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';

export const FLEXI_HEADER_ICON_DIMENSIONS = { width: 40, height: 40 };
export const FLEXI_HEADER_ICON_IMG_DIMENSIONS = { width: 20, height: 20 };
export const FLEXI_HEADER_SHARE_ICON_IMG_DIMENSIONS = { width: 22, height: 18.5 };
/**
 * Half of the height, 40 / 2 = 20, makes the disc a full circle. This holds only while width and
 * height are equal.
 */
export const FLEXI_HEADER_ICON_RADIUS = FLEXI_HEADER_ICON_DIMENSIONS.height / 2;

type AnimatedStyle = ComponentProps<typeof Animated.View>['style'];

type Props = {
  imgSource: ImageRequireSource;
  label: string;
  accessibilityId: string;
  onPressBtn: () => void;
  btnStyle?: StyleProp<ViewStyle>;
  iconStyle?: { width: number; height: number };
  iconBackgroundStyle: AnimatedStyle;
  /**
   * The colour to which the white icon changes. Browsers can't animate `tintColor`, so a second icon in this colour fades in on
   * top of the white icon.
   */
  iconTintStyle: { color: string; fadeIn: AnimatedStyle };
  basketBadgeNumber?: number;
  basketBadgeBackgroundStyle?: AnimatedStyle;
};

export function FlexiHeaderIcon({
  iconStyle = FLEXI_HEADER_ICON_IMG_DIMENSIONS,
  iconTintStyle,
  basketBadgeNumber,
  ...props
}: Props) {
  // Both layers get their image here and differ only in tint, so the coloured copy covers the
  // white one exactly.
  const glyph = (tint: string) => (
    <Image source={props.imgSource} alt="" tintColor={tint} contentFit="contain" style={iconStyle} />
  );
  // `!!basketBadgeNumber` turns a count of 0 into false. A bare 0 would be rendered as a text
  // directly inside a view, which React Native does not allow.
  return (
    <Pressable
      role="button"
      aria-label={props.label}
      {...pressTarget(props.accessibilityId)}
      hitSlop={spaces.tds_global_space_4}
      onPress={() => props.onPressBtn()}
      style={({ pressed }) => [props.btnStyle, pressed && styles.pressed]}
    >
      <Animated.View style={[styles.centred, styles.disc, props.iconBackgroundStyle]}>
        {glyph(colors.tds_global_color_white)}
        <Later>
          <Animated.View style={[StyleSheet.absoluteFill, styles.centred, iconTintStyle.fadeIn]}>
            {glyph(iconTintStyle.color)}
          </Animated.View>
        </Later>
        {!!basketBadgeNumber && (
          <Badge
            count={basketBadgeNumber}
            containerStyle={styles.badge}
            reanimatedStyle={props.basketBadgeBackgroundStyle}
          />
        )}
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  disc: { ...FLEXI_HEADER_ICON_DIMENSIONS, borderRadius: FLEXI_HEADER_ICON_RADIUS },
  badge: { top: 0, left: spaces.tds_global_space_24 },
  pressed: { opacity: 0.7 },
});
