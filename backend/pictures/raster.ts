import { createHash, randomUUID } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { encodePng } from './png';

/** In pixels. A side that is 0 follows from the other. */
export type Frame = { width: number; height: number; isFilled: boolean };

const FOLDER = path.join(__dirname, '../../.build/pictures');
const LONGEST_SIDE = 2400;
const FONTS = [
  '@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf',
  '@expo-google-fonts/noto-sans-thai/700Bold/NotoSansThai_700Bold.ttf',
];

/** The width at which a drawing fits into the frame, or covers it. */
function widthIn(drawing: string, { width, height, isFilled }: Frame) {
  const [, across, down] = drawing.match(/^<svg[^>]* width="([\d.]+)" height="([\d.]+)"/) ?? [];
  const ratio = Number(across) / Number(down);
  const widths = [width, height * ratio].filter((each) => each > 0);
  const wanted = isFilled ? Math.max(...widths) : Math.min(...widths);
  return Math.ceil(Math.min(wanted, LONGEST_SIDE, LONGEST_SIDE * ratio));
}

/** The renderer gives the Thai vowel "am" no room, unless it comes as its ring and its stroke. */
const withSplitVowels = (drawing: string) => drawing.replace(/([\u0E48-\u0E4B]?)\u0E33/g, '\u0E4D$1\u0E32');

async function render(drawing: string, width: number) {
  // Most who start the back end never ask for a picture.
  const { renderAsync } = await import('@resvg/resvg-js');
  const fontFiles = FONTS.map((font) => require.resolve(font));
  const font = { loadSystemFonts: false, fontFiles, defaultFontFamily: 'Roboto', sansSerifFamily: 'Roboto' };
  const picture = await renderAsync(withSplitVowels(drawing), {
    font,
    fitTo: { mode: 'width', value: width },
  });
  return encodePng(picture);
}

/** Several back ends share the folder, so a file takes its name only when it is whole. */
async function keep(file: string, png: Uint8Array) {
  const draft = `${file}.${randomUUID()}`;
  await mkdir(FOLDER, { recursive: true });
  await writeFile(draft, png);
  await rename(draft, file);
}

/** A drawing as a PNG, rendered off the event loop and then kept on disk. */
export async function rasterise(drawing: string, frame: Frame): Promise<Uint8Array> {
  const width = widthIn(drawing, frame);
  const file = path.join(FOLDER, `${createHash('sha1').update(drawing).digest('hex')}-${width}.png`);
  return readFile(file).catch(async () => {
    const png = await render(drawing, width);
    await keep(file, png).catch(() => undefined);
    return png;
  });
}
