import type { Brand } from '../data/catalogue/types';
import { type Motif, motifs } from './motifs';
import { box, flat, linesOf, longestOf, oval, placed, svg, text, tint, WHITE } from './paint';

const emblems: Record<string, Motif> = {
  'Tovak Select': 'letter',
  'Doi Lamun': 'mountain',
  'Thung Sabai': 'field',
  'Khluen Khram': 'wave',
  Meadowmere: 'flower',
  'Ruang Arun': 'sunrise',
  'Pa Lamai': 'chilli',
  Solvira: 'fruit',
  Ovenwick: 'wheat',
  'Sen Sanuk': 'bowl',
  'Krob Kreng': 'crisps',
  'Mok Chao': 'beans',
  'Tharn Sai': 'drop',
  Fizzaro: 'bubbles',
  'Copper Heron': 'leaf',
  Valdorenne: 'grapes',
  'Wao Wap': 'sparkle',
  'Nuan Num': 'flower',
  'Packwell Siam': 'cubes',
  Ferrovane: 'vane',
  Kelvora: 'bolt',
  Teakhaven: 'leaf',
};

/**
 * Draws a brand's logo in a circle. If `isTile` is true, draws it on a white square instead, because the app frames tiles
 * itself.
 */
export function brandLogo({ name, colour }: Brand, isTile = false) {
  const lines = linesOf(name.en, 8);
  const size = Math.min(34, 138 / (longestOf(lines) * 0.56));
  const emblem = motifs[emblems[name.en] ?? 'sparkle'](colour);
  const ground = isTile
    ? flat(box([0, 0, 200, 200]), WHITE)
    : flat(oval(100, 100, 100), tint(colour, 0.7)) + flat(oval(100, 100, 96), WHITE);
  return svg(
    200,
    200,
    ground +
      placed(emblem, 100, lines.length > 1 ? 60 : 72, 0.82) +
      lines
        .map((words, at) =>
          text(
            words,
            100,
            160 - (lines.length - 1 - at * 2) * size * 0.5 - (lines.length > 1 ? 6 : 0),
            size,
            colour,
          ),
        )
        .join(''),
  );
}
