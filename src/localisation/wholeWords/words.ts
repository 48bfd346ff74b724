import { MOMENT, SIZE, wordsInPieces } from './cutWords';

const joinedWords = new Map(wordsInPieces.map((pieces) => [pieces.join(''), pieces]));

const endsByFirstLetter = new Map<string, string[]>();
for (const word of joinedWords.keys()) {
  const first = word.charAt(0);
  endsByFirstLetter.set(first, [...(endsByFirstLetter.get(first) ?? []), word.slice(1)]);
}
const words = Array.from(endsByFirstLetter, ([first, ends]) => `${first}(?:${ends.join('|')})`);

/**
 * Finds everything that must stay on one line: words, sizes and prices with their units, dates, times and ranges. Every
 * displayed text is searched, so the expression starts with a quick check that skips most letters.
 */
export const WHOLE_WORDS = new RegExp(
  `(?=[\\da${[...endsByFirstLetter.keys()].join('')}])(${words.join('|')}|${SIZE}|${MOMENT})`,
  'g',
);

// An invisible character that prevents a line break. The app's fonts do not contain the usual word joiner: it would come from
// another font, which would shift the line.
const JOINER = '\u200D';

/**
 * Adds invisible characters that prevent line breaks inside words. Use this function where styles cannot prevent the line
 * breaks.
 */
export const withJoiners = (text: string) =>
  text.replace(WHOLE_WORDS, (word) => joinedWords.get(word)?.join(JOINER) ?? word.replaceAll(' ', '\u00A0'));
