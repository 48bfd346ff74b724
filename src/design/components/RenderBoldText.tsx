import { fonts } from '../tokens/fonts';
import { markedPieces } from './MarkedText';

/**
 * Returns the pieces of a text, with the text between "<b>" and "</b>" in semi-bold. Call it as a function inside a `Text`: it
 * is not a component.
 */
export const RenderBoldText = (text: string) => markedPieces(text, 'b', fonts.style.tds_ui_font_body_semi);
