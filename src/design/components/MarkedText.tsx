import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '../atoms/Text';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';

/** Some texts end a stretch with a second "<b>". */
const closeMarks = (text: string) => text.replace(/<b>([^<]*)<b>/g, '<b>$1</b>');

/** The pieces to put inside a text, with what stands between `<tag>` and `</tag>` in `style`. */
export const markedPieces = (text: string, tag: string, style: StyleProp<TextStyle>) =>
  closeMarks(text)
    .split(`<${tag}>`)
    .flatMap((piece, position): ReactNode[] => {
      const [marked, rest] = piece.split(`</${tag}>`);
      if (rest === undefined) return [piece];
      return [
        <Text key={position} style={style}>
          {marked}
        </Text>,
        rest,
      ];
    });

type Props = { children: string; tag?: 'b' | 'red'; style?: StyleProp<TextStyle>; testID?: string };

/** A paragraph in which the stretches between `<b>` or `<red>` marks stand out. */
export function MarkedText({ children, tag = 'b', ...paragraph }: Props) {
  return <Text {...paragraph}>{markedPieces(children, tag, styles[tag])}</Text>;
}

const styles = StyleSheet.create({
  b: { fontFamily: fonts.family.notoSans.bold },
  red: { color: colors.tds_global_color_red },
});
