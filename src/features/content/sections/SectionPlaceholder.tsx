import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SCREEN_WIDTH } from '@/configuration/constants/layout';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';

const GAP = spaces.tds_global_space_12;
const INSET = spaces.tds_global_space_16;

const numbered = (count: number) => Array.from({ length: count }, (_, index) => index);

type BonesProps = {
  card: { width: number; height: number };
  lines?: number;
};

/**
 * Renders grey boxes with the size of a carousel's cards, enough to fill the screen's width. The boxes are not animated, so
 * they render fast.
 */
export const CardBones = ({ card, lines = 1 }: BonesProps) => (
  <View aria-busy style={styles.lines}>
    {numbered(lines).map((line) => (
      <View key={line} style={styles.cards}>
        {numbered(Math.ceil((SCREEN_WIDTH - INSET) / (card.width + GAP))).map((place) => (
          <View key={place} style={[styles.bone, card]} />
        ))}
      </View>
    ))}
  </View>
);

type Props = BonesProps & {
  title?: string | null;
  /** The height of a picture above the cards. */
  picture?: number;
  style?: StyleProp<ViewStyle>;
};

/** Reserves the space of a section until the section is rendered. */
export const SectionPlaceholder = ({ title, picture, style, ...cards }: Props) => (
  <View style={[styles.section, style]}>
    {!!picture && <View style={[styles.bone, { height: picture }]} />}
    {!!title && (
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    )}
    <CardBones {...cards} />
  </View>
);

const styles = StyleSheet.create({
  lines: { gap: GAP },
  cards: { flexDirection: 'row', gap: GAP, paddingLeft: INSET, overflow: 'hidden' },
  bone: {
    flexShrink: 0,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_grey_20,
  },
  section: { gap: GAP, paddingVertical: GAP },
  title: { ...fonts.style.tds_ui_font_body_semi, lineHeight: 24, marginHorizontal: INSET },
});
