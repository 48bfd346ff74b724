/*
 * Draws overviews of the rendered pictures, one PNG for each sheet. The list of pictures comes
 * from the SVG sources, but the images come from the PNG files in `ASSETS`, so these must be
 * rendered first. Each picture becomes an SVG cell, and the cells form a grid that is rendered in
 * one go.
 */
import { readFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import { fontOptions } from '../lib/fonts';
import { inRepo, writeIfChanged } from '../lib/paths';
import { ASSETS } from './outputs';
import { type Picture, readPictures } from './sheets';

/**
 * Must be a multiple of both cell widths, 2 × 96 and 2 × 192, so that the number of columns is
 * whole: 10 or 5.
 */
const SHEET_WIDTH = 1920;
const GROUNDS = ['#FFFFFF', '#3A3A40'];
const CAPTION_HEIGHT = 24;

/**
 * Returns the SVG code that shows one picture on a light and on a dark background, scaled to `side`. A small picture is also
 * shown at its own size.
 */
function cell({ name, sheet, width }: Picture, side: number): string {
  const png = readFileSync(`${ASSETS}/${sheet === 'app' ? 'app' : 'img'}/${name}.png`).toString('base64');
  const image = (x: number, y: number, size: number) =>
    `<image x="${x}" y="${y}" width="${size}" height="${size}" href="data:image/png;base64,${png}"/>`;
  const tiles = GROUNDS.map(
    (ground, at) =>
      `<rect x="${at * side}" width="${side}" height="${side}" fill="${ground}"/>${image(at * side + 8, 8, side - 16)}`,
  );
  // Only a picture that fits into the caption's strip gets this copy. It ends 4 pixels before the
  // cell's right edge.
  const ownSize = width <= CAPTION_HEIGHT ? image(2 * side - width - 4, side, width) : '';
  return `${tiles.join('')}${ownSize}<text x="4" y="${side + 16}" font-size="12">${name}</text>`;
}

function contactSheet(pictures: Picture[]): Buffer {
  const side = pictures.every(({ width }) => width < 100) ? 96 : 192;
  const columns = SHEET_WIDTH / (2 * side);
  const rowTop = (row: number) => row * (side + CAPTION_HEIGHT);
  const cells = pictures.map((picture, at) => {
    // With a `side` of 96, the picture at index 12 is in column 2 of row 1, so it moves to 384,
    // 120.
    const place = `${(at % columns) * 2 * side} ${rowTop(Math.floor(at / columns))}`;
    return `<g transform="translate(${place})">${cell(picture, side)}</g>`;
  });
  const height = rowTop(Math.ceil(pictures.length / columns));
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${SHEET_WIDTH}" height="${height}">${cells.join('')}</svg>`;
  return new Resvg(svg, { font: fontOptions, background: '#E8E8E8' }).render().asPng();
}

export function writeContactSheets() {
  // `loader` is written as an animation and has no PNG file to read.
  const pictures = readPictures().filter(({ name }) => name !== 'loader');
  for (const name of new Set(pictures.map(({ sheet }) => sheet))) {
    const onSheet = pictures.filter(({ sheet }) => sheet === name);
    writeIfChanged(inRepo(`shots/art/pictures-${name}.png`), contactSheet(onSheet));
  }
}
