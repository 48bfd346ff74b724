import { Text } from '@/design/atoms/Text';
import { markedPieces } from '@/design/components/MarkedText';
import { Trans } from '@/localisation/Trans';
import type { TextKey, TextValues } from '@/localisation/translator';
import { texts } from './textStyles';

// Both go inside a `Text`.

/** For a text whose bold parts both open and close with "<b>". */
export const BoldMarked = ({ text }: { text: string }) => markedPieces(text, 'b', texts.bold);

/** For a text with "<strong>" tags. */
export const StrongMarked = (props: { i18nKey: TextKey; values?: TextValues }) => (
  <Trans {...props} components={{ strong: <Text style={texts.bold} /> }} />
);
