import { ball, box, flat, line, oval, placed, svg, text, tint, WHITE } from './paint';

const YELLOW = '#FFCF00';

const awning = (colour: string) =>
  [0, 1, 2, 3]
    .map((stripe) => flat(`M${48 + stripe * 26} 58h26v26a13 13 0 0 1 -26 0z`, stripe % 2 ? WHITE : colour))
    .join('');

/** The background colour and the drawing of each round shortcut. */
const pictures = {
  deals: [
    '#D81F26',
    placed(flat('M-38 -44h76v66l-38 38l-38 -38z', YELLOW) + text('%', 0, 20, 62, '#B3141A'), 100, 96, 1, -14),
  ],
  business: [
    '#6A3A96',
    flat(box([54, 84, 92, 64], 4), WHITE) +
      flat(box([66, 108, 26, 40]), '#6A3A96') +
      flat(box([102, 108, 32, 22]), '#C9B3E0') +
      awning(YELLOW),
  ],
  market: [
    '#2E8B47',
    flat('M58 140C44 82 88 52 148 54C152 116 118 152 58 140z', '#DFF3C4') +
      line('M50 152L120 84M84 119v-26M100 103h24', '#1F6B3A', 6),
  ],
  points: [
    '#B02552',
    ball(oval(100, 100, 54), YELLOW) +
      line(oval(100, 100, 43), tint(YELLOW, -0.2), 4) +
      flat('M100 70l9 19l21 3l-15 15l4 21l-19 -10l-19 10l4 -21l-15 -15l21 -3z', WHITE),
  ],
  gift: [
    '#E4701E',
    flat(box([58, 100, 84, 50], 5), '#FFF1DF') +
      flat(box([50, 78, 100, 26], 5), WHITE) +
      flat(box([91, 78, 18, 72]), '#D81F26') +
      line('M100 76C84 40 56 66 100 76C116 40 144 66 100 76', YELLOW, 8),
  ],
  list: [
    '#14569E',
    flat(box([60, 48, 80, 104], 9), WHITE) +
      [74, 100, 126].map((y) => line(`M72 ${y}l6 6l10 -12M98 ${y}h30`, '#14569E', 6)).join(''),
  ],
  lifestyle: [
    '#0E8C8C',
    flat(oval(100, 96, 26), YELLOW) +
      line('M100 56v-10M66 68l-7 -7M134 68l7 -7M58 98h-10M142 98h10', YELLOW, 7) +
      line('M52 130q12 -12 24 0t24 0t24 0t24 0M76 150q12 12 24 0t24 0', WHITE, 8),
  ],
} satisfies Record<string, [colour: string, motif: string]>;

export type ShortcutPicture = keyof typeof pictures;

export function drawShortcut(name: string) {
  const picture = Object.entries(pictures).find(([known]) => known === name)?.[1];
  return picture && svg(200, 200, flat(oval(100, 100, 100), picture[0]) + picture[1]);
}

/** A member card with the logo of the partner Ovilo in one corner. */
export const partnerCard = () =>
  svg(
    300,
    190,
    placed(
      flat(box([-105, -64, 210, 128], 14), '#D81F26') +
        text('Tovak', -46, -22, 28, WHITE) +
        flat(box([-86, 8, 112, 38], 5), WHITE) +
        line(
          'M-76 17v20m7 0v-20m4 0v20m9 0v-20m6 0v20m10 0v-20m4 0v20m8 0v-20m9 0v20m4 0v-20m8 0v20m10 0v-20m4 0v20m9 0v-20',
          '#2B2B2E',
          3,
        ),
      138,
      86,
      1,
      -6,
    ) +
      placed(
        flat(oval(100, 100, 104), WHITE) +
          ball(oval(100, 100, 92), pictures.lifestyle[0]) +
          pictures.lifestyle[1],
        186,
        92,
        0.46,
      ),
  );

export const shortcutUrl = (name: ShortcutPicture, origin: string) =>
  `${origin}/pictures/shortcuts/${name}.svg`;
