import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '../atoms/Text';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';

/** Replaces a closing "<b>" with "</b>", because some texts contain this mistake. */
const closeMarks = (text: string) => text.replace(/<b>([^<]*)<b>/g, '<b>$1</b>');

/** Splits a text into pieces to render inside a `Text`. The pieces between `<tag>` and `</tag>` get `style`. */
export const markedPieces = (text: string, tag: string, style: StyleProp<TextStyle>) =>
  closeMarks(text)
    .split(`<${tag}>`)
    .flatMap((piece, position): ReactNode[] => {
      const [marked, rest] = piece.split(`</${tag}>`);
      if (rest === undefined) return [piece];
      return [
        <Text key={position} style={style}>
          {marked?.replace(' ฿', '\u00A0฿')}
        </Text>,
        rest,
      ];
    });

type Props = { children: string; tag?: 'b' | 'red'; style?: StyleProp<TextStyle>; testID?: string };

/** A paragraph that highlights the text between `<b>` or `<red>` tags. */
export function MarkedText({ children, tag = 'b', ...paragraph }: Props) {
  return <Text {...paragraph}>{markedPieces(children, tag, styles[tag])}</Text>;
}

const styles = StyleSheet.create({
  b: { fontFamily: fonts.family.notoSans.bold },
  red: { color: colors.tds_global_color_red },
});
