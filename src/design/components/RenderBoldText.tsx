import type { ReactNode } from 'react';
import { Text } from '../atoms/Text';
import { fonts } from '../tokens/fonts';

/** The pieces to put inside a text, with what stands between "<b>" and "</b>" semi-bold. Call it: it is no element. */
export function RenderBoldText(text: string): ReactNode[] {
  return text.split('<b>').flatMap((piece, position): ReactNode[] => {
    const [marked, rest] = piece.split('</b>');
    if (rest === undefined) return [piece];
    return [
      <Text key={position} style={fonts.style.tds_ui_font_body_semi}>
        {marked}
      </Text>,
      rest,
    ];
  });
}
