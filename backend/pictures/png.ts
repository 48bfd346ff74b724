import { promisify } from 'node:util';
import { crc32, deflate } from 'node:zlib';

const SIGNATURE = Buffer.from('\x89PNG\r\n\x1a\n', 'latin1');
const COLOUR = { 3: 2, 4: 6 } as const;

type Picture = {
  width: number;
  height: number;
  /** Four bytes for each pixel: red, green, blue and opacity. The colours are already multiplied by the opacity. */
  pixels: Buffer;
};

function chunk(name: string, data: Buffer) {
  const body = Buffer.concat([Buffer.from(name), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length);
  frame.writeUInt32BE(crc32(body), 4);
  return [frame.subarray(0, 4), body, frame.subarray(4)];
}

function isOpaque(pixels: Buffer) {
  for (let at = 3; at < pixels.length; at += 4) if (pixels[at] !== 255) return false;
  return true;
}

/**
 * The pixels in rows, as the PNG format needs them. Each row begins with the byte 0, which means "no filter". Pictures with
 * flat colours need no filter.
 */
function rowsOf({ width, height, pixels }: Picture, channels: 3 | 4) {
  const rows = Buffer.alloc(height * (1 + width * channels));
  let to = 0;
  for (let from = 0; from < pixels.length; from += 4) {
    if (from % (width * 4) === 0) to += 1;
    const alpha = pixels[from + 3] ?? 0;
    for (let colour = from; colour < from + 3; colour += 1)
      rows[to++] = alpha && Math.round(((pixels[colour] ?? 0) * 255) / alpha);
    if (channels === 4) rows[to++] = alpha;
  }
  return rows;
}

/** Encodes a picture as PNG without blocking the event loop. The file is much smaller than the PNG from `@resvg/resvg-js`. */
export async function encodePng({ width, height, pixels }: Picture) {
  const channels = isOpaque(pixels) ? 3 : 4;
  const rows = rowsOf({ width, height, pixels }, channels);
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width);
  header.writeUInt32BE(height, 4);
  header.set([8, COLOUR[channels]], 8);
  return Buffer.concat([
    SIGNATURE,
    ...chunk('IHDR', header),
    ...chunk('IDAT', await promisify(deflate)(rows, { level: 9 })),
    ...chunk('IEND', Buffer.alloc(0)),
  ]);
}
