export type Box = [x: number, y: number, width: number, height: number];

export const WHITE = '#FFFFFF';
export const INK = '#2B2B2E';
export const STEEL = '#C9CFD4';

const FONT = 'font-family="Helvetica, Arial, Roboto, sans-serif" font-weight="700"';
/** The greatest width of a letter, relative to the font size. */
const LETTER_WIDTH = 0.6;

// Gradients that make a flat shape look round. The light comes from the left.
const LIGHTS = `<defs>
  <linearGradient id="barrel"><stop stop-opacity=".16"/><stop offset=".1" stop-opacity="0"/>
    <stop offset=".1" stop-color="#fff" stop-opacity="0"/><stop offset=".24" stop-color="#fff" stop-opacity=".34"/>
    <stop offset=".5" stop-color="#fff" stop-opacity="0"/><stop offset=".5" stop-opacity="0"/><stop offset="1" stop-opacity=".22"/></linearGradient>
  <radialGradient id="ball" cx=".34" cy=".3" r=".8"><stop stop-color="#fff" stop-opacity=".45"/>
    <stop offset=".45" stop-color="#fff" stop-opacity="0"/><stop offset=".45" stop-opacity="0"/><stop offset="1" stop-opacity=".28"/></radialGradient>
  <radialGradient id="shadow"><stop stop-opacity=".26"/><stop offset="1" stop-opacity="0"/></radialGradient>
</defs>`;

export const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${LIGHTS}${content}</svg>`;

/** Mixes the colour with white if `share` is positive, or with black if it is negative. */
export function tint(colour: string, share: number) {
  const target = share > 0 ? 255 : 0;
  return colour.replace(/\w\w/g, (hex) => {
    const channel = Number.parseInt(hex, 16);
    return Math.round(channel + (target - channel) * Math.abs(share))
      .toString(16)
      .padStart(2, '0');
  });
}

/** Whether white text on this colour would be hard to read. */
export function isPale(colour: string) {
  const [red = 0, green = 0, blue = 0] = (colour.match(/\w\w/g) ?? []).map((hex) => Number.parseInt(hex, 16));
  return 0.3 * red + 0.59 * green + 0.11 * blue > 170;
}

export function box([x, y, width, height]: Box, radius = 0) {
  if (radius === 0) return `M${x} ${y}h${width}v${height}h${-width}z`;
  const corner = (across: number, down: number) => `a${radius} ${radius} 0 0 1 ${across} ${down}`;
  const [straight, upright] = [width - 2 * radius, height - 2 * radius];
  return (
    `M${x + radius} ${y}h${straight}${corner(radius, radius)}v${upright}${corner(-radius, radius)}` +
    `h${-straight}${corner(-radius, -radius)}v${-upright}${corner(radius, -radius)}z`
  );
}

export const oval = (x: number, y: number, across: number, down = across) =>
  `M${x - across} ${y}a${across} ${down} 0 1 0 ${2 * across} 0a${across} ${down} 0 1 0 ${-2 * across} 0z`;

export const flat = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`;
export const barrel = (path: string, colour: string) => flat(path, colour) + flat(path, 'url(#barrel)');
export const ball = (path: string, colour: string) => flat(path, colour) + flat(path, 'url(#ball)');
export const shadow = (halfWidth: number) => flat(oval(200, 352, halfWidth, 16), 'url(#shadow)');

export const line = (path: string, colour: string, width = 3) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const placed = (content: string, x: number, y: number, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${content}</g>`;

/** A line of text that begins at `x`. If the text is wider than `width`, the font gets smaller. */
export function wording(words: string, x: number, y: number, size: number, colour: string, width = Infinity) {
  const fitted = Math.min(size, width / (words.replace(/\p{Mark}/gu, '').length * LETTER_WIDTH)).toFixed(1);
  const escaped = words.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
  return `<text x="${x}" y="${y}" font-size="${fitted}" fill="${colour}" ${FONT}>${escaped}</text>`;
}

/** Like `wording`, but centred on `x`. */
export const text = (...line: Parameters<typeof wording>) =>
  wording(...line).replace('<text', '<text text-anchor="middle"');

export const longestOf = (lines: string[]) => Math.max(...lines.map(({ length }) => length));

/** Splits a long text into two lines of similar length. A short text stays on one line. */
export function linesOf(words: string, longest = 12) {
  if (words.length <= longest) return [words];
  const blanks = [...words.matchAll(/ (?!฿)/g)].map(({ index }) => index);
  const pairs = blanks.map((at) => [words.slice(0, at), words.slice(at + 1)]);
  return pairs.sort((one, other) => longestOf(one) - longestOf(other))[0] ?? [words];
}
