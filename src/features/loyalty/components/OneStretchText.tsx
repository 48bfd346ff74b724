import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { MarkedText } from '@/design/components/MarkedText';
import { BOLD_TAG_IN_TRANSLATION, TARGET_LENGTH_OF_SPLITTED_TRANSLATION } from '../constants';

/** Renders a text with one bold part. A text with no or several bold parts is rendered unchanged, with its tags. */
export function OneStretchText(props: { children: string; style?: StyleProp<TextStyle> }) {
  const pieces = props.children.split(BOLD_TAG_IN_TRANSLATION);
  return pieces.length === TARGET_LENGTH_OF_SPLITTED_TRANSLATION ? (
    <MarkedText {...props} />
  ) : (
    <Text {...props} />
  );
}
