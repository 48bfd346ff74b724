import { fonts } from '../tokens/fonts';
import { markedPieces } from './MarkedText';

/** The pieces to put inside a text, with what stands between "<b>" and "</b>" semi-bold. Call it: it is no element. */
export const RenderBoldText = (text: string) => markedPieces(text, 'b', fonts.style.tds_ui_font_body_semi);
