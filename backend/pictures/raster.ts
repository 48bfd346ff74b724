import { createHash, randomUUID } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { encodePng } from './png';

/** The wanted size of a picture in pixels. If `width` or `height` is 0, it is calculated from the other value. */
export type Frame = { width: number; height: number; isFilled: boolean };

const FOLDER = path.join(__dirname, '../../.build/pictures');
const LONGEST_SIDE = 2400;
const FONTS = [
  '@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf',
  '@expo-google-fonts/noto-sans-thai/700Bold/NotoSansThai_700Bold.ttf',
];

/** The width at which the drawing fits into the frame, or covers the frame if `isFilled` is true. */
function widthIn(drawing: string, { width, height, isFilled }: Frame) {
  const [, across, down] = drawing.match(/^<svg[^>]* width="([\d.]+)" height="([\d.]+)"/) ?? [];
  const ratio = Number(across) / Number(down);
  const widths = [width, height * ratio].filter((each) => each > 0);
  const wanted = isFilled ? Math.max(...widths) : Math.min(...widths);
  return Math.ceil(Math.min(wanted, LONGEST_SIDE, LONGEST_SIDE * ratio));
}

/** Splits the Thai vowel "am" into its two signs, because the renderer gives the combined character no width. */
const withSplitVowels = (drawing: string) => drawing.replace(/([\u0E48-\u0E4B]?)\u0E33/g, '\u0E4D$1\u0E32');

async function render(drawing: string, width: number) {
  // Imported only when needed, because most users of the back end never resize a picture.
  const { renderAsync } = await import('@resvg/resvg-js');
  const fontFiles = FONTS.map((font) => require.resolve(font));
  const font = { loadSystemFonts: false, fontFiles, defaultFontFamily: 'Roboto', sansSerifFamily: 'Roboto' };
  const picture = await renderAsync(withSplitVowels(drawing), {
    font,
    fitTo: { mode: 'width', value: width },
  });
  return encodePng(picture);
}

/**
 * Writes the file under a temporary name first and then renames it. Several back ends share the folder, and could otherwise
 * read an incomplete file.
 */
async function keep(file: string, png: Uint8Array) {
  const draft = `${file}.${randomUUID()}`;
  await mkdir(FOLDER, { recursive: true });
  await writeFile(draft, png);
  await rename(draft, file);
}

/** Converts a drawing to PNG without blocking the event loop. The result is cached on disk. */
export async function rasterise(drawing: string, frame: Frame): Promise<Uint8Array> {
  const width = widthIn(drawing, frame);
  const file = path.join(FOLDER, `${createHash('sha1').update(drawing).digest('hex')}-${width}.png`);
  return readFile(file).catch(async () => {
    const png = await render(drawing, width);
    await keep(file, png).catch(() => undefined);
    return png;
  });
}
