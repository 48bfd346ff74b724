import { Resvg } from '@resvg/resvg-js';
import { fontOptions } from './fonts';
import { parseAttributes, writeAttributes } from './markup';

const LAYOUT =
  /^(d?[xy]|font-.*|text-anchor|(letter|word)-spacing|dominant-baseline|textLength|lengthAdjust)$/;

/** Converts each `text` element to one path. The font attributes must be on the `text` element itself. */
export function outlineText(svg: string): string {
  return svg.replace(/<text\b([^>]*)>([\s\S]*?)<\/text>/g, (_, tag: string, words: string) => {
    const attributes = Object.entries(parseAttributes(tag));
    const layout = Object.fromEntries(attributes.filter(([name]) => LAYOUT.test(name)));
    const paint = Object.fromEntries(attributes.filter(([name]) => !LAYOUT.test(name)));

    const line = `<svg xmlns="http://www.w3.org/2000/svg" width="1" height="1"><text${writeAttributes(layout)}>${words}</text></svg>`;
    const shaped = new Resvg(line, { font: fontOptions }).toString();
    const d = [...shaped.matchAll(/\sd="([^"]+)"/g)].map(([, outline]) => outline).join(' ');
    if (!d) throw new Error(`No font draws "${words}"`);
    return `<path${writeAttributes({ ...paint, d })}/>`;
  });
}
