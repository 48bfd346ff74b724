import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { GetPoints } from '@/icons';

const ICON = 'pointicon';
const MARKS = /(<\/?red>|<\/?b>|pointicon)/;

type Run = { text: string; look?: 'red' | 'bold' };

/**
 * Splits a text with tags into parts with one style each. The tags are not nested: each one turns a style on or off. Bold
 * overrides red.
 */
export function readMarkup(marked: string) {
  const runs: Run[] = [];
  let isRed = false;
  let isBold = false;
  for (const text of marked.split(MARKS)) {
    if (text === '<red>' || text === '</red>') isRed = text === '<red>';
    else if (text === '<b>' || text === '</b>') isBold = text === '<b>';
    else if (text) runs.push({ text, look: isBold ? 'bold' : isRed ? 'red' : undefined });
  }
  return runs;
}

/** Renders a text with tags. Place it inside a `Text`, which sets the style of the parts without tags. */
export const PromotionRichText = ({ text }: { text: string }) =>
  readMarkup(text).map((run, position) =>
    run.text === ICON ? (
      <View key={position} style={styles.icon}>
        <GetPoints size={spaces.tds_global_space_16} />
      </View>
    ) : (
      <Text key={position} style={run.look && styles[run.look]}>
        {run.text}
      </Text>
    ),
  );

const styles = StyleSheet.create({
  red: { ...fonts.style.tds_ui_font_footnote_bold, color: colors.tds_global_color_red_90 },
  bold: fonts.style.tds_ui_font_footnote_bold,
  icon: { transform: [{ translateY: 3 }] },
});
