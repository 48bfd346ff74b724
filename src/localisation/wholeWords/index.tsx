import type { ReactNode } from 'react';
import { WHOLE_WORDS } from './words';

/** The text to draw, where no line ends inside a word. What is searched for, copied or read out stays as it is. */
export function withWholeWords(text: string): ReactNode {
  const pieces = text.split(WHOLE_WORDS);
  if (pieces.length === 1) return text;
  // Every other piece is a word.
  return pieces.map((piece, index) =>
    index % 2 === 0 ? (
      piece
    ) : (
      <span key={index} style={{ whiteSpace: 'nowrap' }}>
        {piece}
      </span>
    ),
  );
}
