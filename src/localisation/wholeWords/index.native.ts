/** Adds invisible characters to a text, so that no line breaks inside a word. */
export { withJoiners as withWholeWords } from './words';
