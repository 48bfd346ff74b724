import { Fragment } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';

type Props = { text: string; tag: 'b' | 'red'; style?: StyleProp<TextStyle>; testID?: string };

/** A paragraph in which the spans between `<b>` or `<red>` marks stand out. */
export function MarkedText({ text, tag, ...paragraph }: Props) {
  const pieces = text.split(`<${tag}>`).map((piece, place) => {
    const [marked, rest] = piece.split(`</${tag}>`);
    if (rest === undefined) return piece;
    return (
      <Fragment key={place}>
        <Text style={styles[tag]}>{marked}</Text>
        {rest}
      </Fragment>
    );
  });
  return <Text {...paragraph}>{pieces}</Text>;
}

const styles = StyleSheet.create({
  b: { fontFamily: fonts.family.notoSans.bold },
  red: { color: colors.tds_global_color_red },
});
