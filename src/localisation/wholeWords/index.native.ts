/** The text to draw, where no line ends inside a word. */
export { withJoiners as withWholeWords } from './words';
