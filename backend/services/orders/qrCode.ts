import { toQR } from 'toqr';
import { encode } from 'upng-js';

const MODULE_PIXELS = 10;
const QUIET_MODULES = 2;

/** A QR code for the text, as the data URL of a PNG picture. */
export function qrCodeOf(text: string) {
  const modules = toQR(text);
  const count = Math.sqrt(modules.length);
  const side = (count + 2 * QUIET_MODULES) * MODULE_PIXELS;
  const pixels = new Uint8Array(side * side * 4).fill(255);
  const moduleAt = (pixel: number) => Math.floor(pixel / MODULE_PIXELS) - QUIET_MODULES;

  for (let place = 0; place < side * side; place += 1) {
    const [column, row] = [moduleAt(place % side), moduleAt(Math.floor(place / side))];
    if (column >= 0 && column < count && modules[row * count + column])
      pixels.fill(0, place * 4, place * 4 + 3);
  }
  return `data:image/png;base64,${Buffer.from(encode([pixels.buffer], side, side, 0)).toString('base64')}`;
}
