import { Resvg } from '@resvg/resvg-js';
import { expandMotifs } from './motifs';
import { outlineText } from './outlineText';

const drawing = (body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="48" height="24">${body}</svg>`;

function pixelAt(svg: string, x: number, y: number) {
  const { pixels, width } = new Resvg(svg, { font: { loadSystemFonts: false } }).render();
  const start = (y * width + x) * 4;
  return pixels.subarray(start, start + 4).toString('hex');
}

test('a drawing inside another drawing gets the position, the size and the colours that the outer drawing sets', () => {
  const svg = expandMotifs(
    drawing(`
    <use href="icon:status/dot" width="24" height="24" color="#ff0000"/>
    <use href="icon:feedback/heart" x="24" width="24" height="24" color="#000" style="--inside: #0000ff"/>`),
  );
  expect([pixelAt(svg, 12, 22), pixelAt(svg, 1, 1), pixelAt(svg, 36, 12)]).toEqual([
    'ff0000ff',
    '00000000',
    '0000ffff',
  ]);
});

test('two copies of one drawing have different ids', () => {
  const svg = expandMotifs(drawing('<use href="icon:commerce/promotionTag"/>'.repeat(2)));
  const ids = [...svg.matchAll(/ id="([^"]+)"/g)].map(([, id]) => id);
  expect(new Set(ids).size).toBe(2);
  expect([...svg.matchAll(/url\(#([^)]+)\)/g)].map(([, id]) => id)).toEqual(ids);
});

test.each(['font-weight="700">I', 'font-family="Noto Sans Thai">น้ำ'])(
  'a text that was converted to outlines needs no font: %s',
  (text) => {
    const svg = outlineText(drawing(`<text y="20" font-size="20" fill="#00ff00" ${text}</text>`));
    const row = Array.from({ length: 24 }, (_, x) => pixelAt(svg, x, 15));
    expect(row).toContain('00ff00ff');
  },
);
