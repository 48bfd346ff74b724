import type { ReactNode } from 'react';
import { WHOLE_WORDS } from './words';

/**
 * Uses styles to prevent line breaks inside words. The text itself does not change, so it can still be searched, copied and
 * read aloud.
 */
export function withWholeWords(text: string): ReactNode {
  const pieces = text.split(WHOLE_WORDS);
  if (pieces.length === 1) return text;
  // Every second piece is a word that must not be split.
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
