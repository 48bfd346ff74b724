import { Text } from '@/design/atoms/Text';
import { markedPieces } from '@/design/components/MarkedText';
import { Trans } from '@/localisation/Trans';
import type { TextKey, TextValues } from '@/localisation/translator';
import { texts } from './textStyles';

// Render the components of this file inside a `Text`.

/** Renders a text in which "<b>" marks both the start and the end of a bold part. */
export const BoldMarked = ({ text }: { text: string }) => markedPieces(text, 'b', texts.bold);

export const StrongMarked = (props: { i18nKey: TextKey; values?: TextValues }) => (
  <Trans {...props} components={{ strong: <Text style={texts.bold} /> }} />
);
