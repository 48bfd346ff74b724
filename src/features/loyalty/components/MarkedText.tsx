import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { fonts } from '@/design/tokens/fonts';
import { BOLD_TAG_IN_TRANSLATION, TARGET_LENGTH_OF_SPLITTED_TRANSLATION } from '../constants';

type Props = {
  /** Each "<b>" opens or closes a bold stretch. */
  children: string;
  style?: StyleProp<TextStyle>;
  /** Any other number of stretches leaves the text as it is, marks included. */
  hasOneStretch?: boolean;
};

export function MarkedText({ children, style, hasOneStretch }: Props) {
  const pieces = children.split(BOLD_TAG_IN_TRANSLATION);
  if (hasOneStretch && pieces.length !== TARGET_LENGTH_OF_SPLITTED_TRANSLATION)
    return <Text style={style}>{children}</Text>;
  return (
    <Text style={style}>
      {pieces.map((piece, position) =>
        position % 2 ? (
          <Text key={position} style={styles.bold}>
            {piece}
          </Text>
        ) : (
          piece
        ),
      )}
    </Text>
  );
}

const styles = StyleSheet.create({ bold: { fontFamily: fonts.family.notoSans.bold } });
