import { MOMENT, SIZE, wordsInPieces } from './cutWords';

const joinedWords = new Map(wordsInPieces.map((pieces) => [pieces.join(''), pieces]));

const endsByFirstLetter = new Map<string, string[]>();
for (const word of joinedWords.keys()) {
  const first = word.charAt(0);
  endsByFirstLetter.set(first, [...(endsByFirstLetter.get(first) ?? []), word.slice(1)]);
}
const words = Array.from(endsByFirstLetter, ([first, ends]) => `${first}(?:${ends.join('|')})`);

/**
 * The words, the size of a pack or a sum in a sentence, whose last digit stays with its unit, dates, times and
 * ranges. Each text that is drawn is searched, so that most letters are passed over at one look.
 */
export const WHOLE_WORDS = new RegExp(
  `(?=[\\da${[...endsByFirstLetter.keys()].join('')}])(${words.join('|')}|${SIZE}|${MOMENT})`,
  'g',
);

// The app's fonts have this joiner, unlike the usual one, so no other font comes in and moves the line.
const JOINER = '\u200D';

/** For where nothing but the characters can tell what belongs together. */
export const withJoiners = (text: string) =>
  text.replace(WHOLE_WORDS, (word) => joinedWords.get(word)?.join(JOINER) ?? word.replaceAll(' ', '\u00A0'));
