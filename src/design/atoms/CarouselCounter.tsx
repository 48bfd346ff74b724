import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { radius } from '../tokens/radius';
import { spaces } from '../tokens/spaces';
import { Text } from './Text';

type Props = { currentIndex: number; total: number; style?: StyleProp<ViewStyle>; dark?: boolean };

/** Shows the number of the current slide, such as "2/5", in the top right corner of its parent. */
export function CarouselCounter({ currentIndex, total, style, dark }: Props) {
  return (
    <View style={[styles.pill, dark && styles.darkPill, style]}>
      <Text
        numberOfLines={1}
        style={[styles.text, dark && styles.darkText]}
      >{`${currentIndex + 1}/${total}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    top: spaces.tds_global_space_8,
    right: spaces.tds_global_space_8,
    flexShrink: 1,
    paddingVertical: spaces.tds_global_space_4,
    paddingHorizontal: spaces.tds_global_space_8,
    borderRadius: radius.tds_global_radius_30,
    backgroundColor: colors.withOpacity(colors.tds_global_color_white, 0.5),
  },
  darkPill: { backgroundColor: colors.withOpacity(colors.tds_global_color_black, 0.5) },
  text: { ...fonts.style.tds_ui_font_caption_regular, lineHeight: 15 },
  darkText: { color: colors.tds_global_color_white },
});
