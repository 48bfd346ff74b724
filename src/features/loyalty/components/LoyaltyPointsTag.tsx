/*
 * Shows a number of points, or another short text, next to the points icon in a rounded tag of
 * limited width. It can be pressed only if the caller gives an `onPress`. While loading, the text
 * gives way to "..." or the whole tag to a skeleton.
 */
import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { CommonSkeletonPlaceholder } from '@/design/molecules/CommonSkeletonPlaceholder';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { LoyaltyPointsIcon } from '@/icons';

type Props = Omit<PressableProps, 'style' | 'children'> & {
  text: string;
  loading?: boolean;
  /** While loading, shows a grey skeleton instead of "...". */
  skeletonLoader?: boolean;
  isTextOnly?: boolean;
  iconSize?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

export const POINTS_TAG_WIDTH = 86;
const SKELETON = [
  { key: 'firstLine', width: POINTS_TAG_WIDTH, height: '100%', borderRadius: radius.tds_global_radius_36 },
] as const;

export function LoyaltyPointsTag({
  text,
  loading,
  skeletonLoader,
  isTextOnly,
  iconSize,
  containerStyle,
  ...pressable
}: Props) {
  // `skeletonLoader` has no effect unless `loading` is set as well. `styles.skeleton` comes last,
  // so its height and maximum width win over `containerStyle`.
  if (loading && skeletonLoader)
    return <CommonSkeletonPlaceholder layout={SKELETON} containerStyle={[containerStyle, styles.skeleton]} />;

  return (
    <Pressable
      disabled={!pressable.onPress}
      {...pressable}
      style={[styles.tag, containerStyle, isTextOnly && styles.bare]}
    >
      <LoyaltyPointsIcon size={iconSize} />
      <Text numberOfLines={1} ellipsizeMode="clip" style={styles.text}>
        {loading ? '...' : text}
      </Text>
    </Pressable>
  );
}

/**
 * `bare` is applied after `containerStyle`, so a text-only tag has no border or padding whatever
 * the caller passes. `flexShrink` lets a long text be clipped within the maximum width.
 */
const styles = StyleSheet.create({
  skeleton: { height: 37, maxWidth: POINTS_TAG_WIDTH, alignItems: 'center', justifyContent: 'center' },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: POINTS_TAG_WIDTH,
    padding: spaces.tds_global_space_10,
    borderWidth: 1,
    borderColor: colors.tds_global_color_grey_20,
    borderRadius: radius.tds_global_radius_36,
  },
  bare: { padding: 0, borderWidth: 0 },
  text: { ...fonts.style.tds_ui_font_footnote_semi, flexShrink: 1, marginLeft: spaces.tds_global_space_4 },
});
