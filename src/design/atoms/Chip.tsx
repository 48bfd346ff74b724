import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { radius } from '../tokens/radius';
import { spaces } from '../tokens/spaces';
import { Text } from './Text';

export function Chip({ children }: PropsWithChildren) {
  return (
    <View style={styles.pill}>
      <Text numberOfLines={1} style={styles.text}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexShrink: 1,
    paddingVertical: spaces.tds_global_space_2,
    paddingHorizontal: spaces.tds_global_space_8,
    borderRadius: radius.tds_global_radius_30,
    backgroundColor: colors.withOpacity(colors.tds_global_color_brown_80, 0.5),
  },
  text: { ...fonts.style.tds_ui_font_caption_semi, lineHeight: 16, color: colors.tds_global_color_white },
});
