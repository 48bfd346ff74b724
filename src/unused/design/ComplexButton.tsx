// Unused. Instead, the home page uses `EntryPointsButton`.
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { PressableCustom } from '@/design/components/PressableCustom';
import { CommonSkeletonPlaceholder } from '@/design/molecules/CommonSkeletonPlaceholder';
import { colors } from '@/design/tokens/colors';
import { fontSizeGlobal, fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';

export const BUTTON_HEIGHT = 53;

type Props = {
  title: string;
  subtitle: string;
  icon?: ReactNode;
  iconSize?: number;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  loading?: boolean;
};

const Skeleton = () => (
  <CommonSkeletonPlaceholder
    containerStyle={styles.skeleton}
    layout={[{ key: 'first', width: '100%', height: '100%', borderRadius: radius.tds_global_radius_8 }]}
  />
);

export function ComplexButton({
  title,
  subtitle,
  icon,
  iconSize = 24,
  onPress,
  containerStyle,
  loading,
}: Props) {
  if (loading) return <Skeleton />;

  return (
    <PressableCustom role="button" onPress={onPress} style={[styles.button, containerStyle]}>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={1} style={styles.subtitle}>
          {subtitle}
        </Text>
      </View>
      <View style={[styles.icon, { width: iconSize, height: iconSize }]}>{icon}</View>
    </PressableCustom>
  );
}

const styles = StyleSheet.create({
  skeleton: { width: '100%', height: BUTTON_HEIGHT, flexShrink: 1 },
  button: {
    flex: 1,
    height: BUTTON_HEIGHT,
    minHeight: BUTTON_HEIGHT,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: spaces.tds_global_space_4,
    paddingVertical: spaces.tds_global_space_8,
    paddingLeft: spaces.tds_global_space_10,
    paddingRight: spaces.tds_global_space_4,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_grey_10,
  },
  texts: { flexShrink: 1 },
  title: { ...fonts.style.tds_ui_font_footnote_bold, color: colors.tds_global_color_grey_50 },
  subtitle: {
    ...fonts.style.tds_ui_font_body_semi,
    fontSize: fontSizeGlobal.tds_global_font_size_14,
    lineHeight: 21,
  },
  icon: { alignItems: 'center', justifyContent: 'center' },
});
