import { readFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import UPNG from 'upng-js';
import { fontOptions } from '../lib/fonts';
import { sourceHash } from '../lib/hash';
import { inRepo } from '../lib/paths';
import { circleLoaderAnimation, expressAnimation, loaderAnimation } from './animations';
import { type Picture, readPictures } from './sheets';

/** A file in `src/core/assets`, with the hash of its sources and a function that creates it. */
export type Output = { file: string; hash: string; make: () => string | Buffer };

export const ASSETS = inRepo('src/core/assets');
export const HASHES = inRepo('art/pictures/hashes.generated.json');

const PIXELS_PER_UNIT = 3;
const PALETTE_SIZE = 256;

function renderPng(svg: string, pixelsWide: number): Buffer {
  const image = new Resvg(svg, { font: fontOptions, fitTo: { mode: 'width', value: pixelsWide } }).render();
  // Decodes the renderer's PNG, because the pixels that the renderer returns directly have premultiplied alpha.
  const pixels = UPNG.toRGBA8(UPNG.decode(new Uint8Array(image.asPng()).buffer));
  return Buffer.from(UPNG.encode(pixels, image.width, image.height, PALETTE_SIZE));
}

function animation(name: string, data: object): Output {
  const json = `${JSON.stringify(data)}\n`;
  return { file: `animations/${name}.json`, hash: sourceHash(json), make: () => json };
}

function toOutput({ name, sheet, width, svg }: Picture): Output {
  if (name === 'loader') {
    // The hash uses the source of the drawing instead of its pixels, because the pixels may differ between machines.
    const output = animation(name, loaderAnimation(Buffer.from(sourceHash(svg))));
    return { ...output, make: () => animation(name, loaderAnimation(renderPng(svg, width))).make() };
  }
  const [folder, pixelsWide] = sheet === 'app' ? ['app', width] : ['img', width * PIXELS_PER_UNIT];
  return {
    file: `${folder}/${name}.png`,
    hash: sourceHash(svg, String(pixelsWide)),
    make: () => renderPng(svg, pixelsWide),
  };
}

export const listOutputs = (): Output[] => [
  ...readPictures().map(toOutput),
  animation('circleLoader', circleLoaderAnimation()),
  animation('express', expressAnimation()),
];

export const readHashes = (): Record<string, string> => JSON.parse(readFileSync(HASHES, 'utf8'));
