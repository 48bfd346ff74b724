import { piecesOfWords, WHOLE_WORDS } from './words';

// The app's fonts have this joiner, unlike the usual one, so no other font comes in and moves the line.
const JOINER = '\u200D';

/** The text to draw, where no line ends inside a word. */
export const withWholeWords = (text: string) =>
  text.replace(WHOLE_WORDS, (word) => piecesOfWords.get(word)?.join(JOINER) ?? word);
