import type { Drawing } from './packs';
import { ball, barrel, box, flat, line, oval, placed, shadow, tint, WHITE } from './paint';

const LEAF = '#3F8F3A';
const STALK = '#6B4A2B';

/** Draws a piece three times as a small heap: two behind and one in front. `piece` must be drawn around the origin. */
const heap = (piece: string) =>
  shadow(170) +
  placed(piece, 128, 236, 0.92, -16) +
  placed(piece, 274, 230, 0.92, 18) +
  placed(piece, 200, 274, 1.04, 4);

const leaf = (colour: string) =>
  line('M0 0V-150', tint(colour, 0.4), 8) +
  ball('M0-120c-52-26-44-100 0-146 44 46 52 120 0 146z', colour) +
  line('M0-120v-116M0-156l-18-22M0-156l18-22M0-190l-14-20M0-190l14-20', tint(colour, 0.35), 2);

const tray = (colour: string) =>
  shadow(180) +
  flat(box([40, 116, 320, 230], 30), colour) +
  flat(box([56, 132, 288, 198], 20), tint(colour, 0.1));

const cut = (colour: string) =>
  flat('M-92-8c0-46 62-58 112-48s80 30 70 68-62 46-102 40-80-18-80-60z', '#FBEDE2') +
  ball('M-86-4c0-38 58-46 104-38s72 24 64 54-56 40-94 34-74-14-74-50z', colour) +
  line('M-52-14q24 6 30 32M-4-28q4 30 36 40M34-20l24 14', tint(colour, 0.55), 3);

const prawn = (colour: string) =>
  line('M52-36q50-30 20-62M52-32q66-6 62-46', tint(colour, -0.2), 2) +
  flat('M14 52l44-12-8 22 10 20z', tint(colour, -0.18)) +
  ball('M66-34C20-78-66-58-66 8c0 48 50 66 86 52V44c-26 2-44-14-42-36 4-32 56-18 88-42z', colour) +
  line('M-6-54l6 40M-42-38l26 34M-64 6h40M-46 48l28-22', tint(colour, 0.55)) +
  flat(oval(38, -38, 4), '#222222');

export const produce: Record<string, Drawing> = {
  round: ({ colour }) =>
    heap(
      ball(oval(0, 0, 76, 72), colour) +
        line('M0-58q0-14 6-24', STALK, 5) +
        ball('M4-68q20-34 54-18-18 30-54 18z', LEAF),
    ),

  oval: ({ colour }) =>
    heap(
      placed(ball('M-92 6c0-46 52-68 100-64s84 30 84 62-44 58-96 58-88-20-88-56z', colour), 0, 8, 0.98, -18),
    ),

  bulb: ({ colour }) =>
    heap(
      ball('M-8-94H8c4 44 66 40 66 104 0 42-36 62-74 62s-74-20-74-62c0-64 62-60 66-104z', colour) +
        line('M-4-66C-56 0-46 44-18 68M4-66C56 0 46 44 18 68M0-60V70', tint(colour, -0.16), 2),
    ),

  taper: ({ colour }) => {
    const root =
      line('M0 0l-14-44M0 0v-52M0 0l14-44', LEAF, 8) +
      barrel('M-28 18c0-30 56-30 56 0 0 70-10 150-34 216-16-66-22-146-22-216z', colour);
    return (
      shadow(150) +
      placed(root, 186, 108, 1, 26) +
      placed(root, 306, 150, 0.96, 30) +
      placed(root, 250, 120, 1.08, 27)
    );
  },

  leaves: ({ colour, accent }) =>
    shadow(90) +
    [-32, 32, -17, 17, 0]
      .map((turn, index) => placed(leaf(tint(colour, index * 0.05 - 0.15)), 200 - turn / 2, 346, 1.1, turn))
      .join('') +
    barrel(box([174, 286, 52, 16], 4), accent),

  head: ({ colour }) =>
    shadow(150) +
    ball(oval(200, 218, 122, 120), tint(colour, 0.3)) +
    ball('M232 348C90 366 40 250 84 146c80 14 150 90 148 202z', colour) +
    ball('M180 348c130 16 180-88 142-190-80 14-140 84-142 190z', tint(colour, -0.1)) +
    line(
      'M206 336q40-90 96-150M250 254l52-10M250 254l-4-34M170 316q-30-80-70-142M142 246l-50-6M150 124q60 0 96 50',
      tint(colour, 0.6),
      4,
    ),

  mushroom: ({ colour }) =>
    heap(
      barrel('M-18 0h36l8 62q-26 16-52 0z', '#EFE3CE') +
        ball('M-80 4c0-92 160-92 160 0 0 24-160 24-160 0z', colour) +
        line('M-22-44l40 22M16-46l-34 26', '#EFE3CE', 5),
    ),

  meat: ({ colour, label }) =>
    tray('#2E3134') +
    placed(cut(colour), 160, 192, 1, -12) +
    placed(cut(colour), 236, 262, 1, -8) +
    label([48, 236, 120, 100], true),

  mince: ({ colour, label }) => {
    const strand = (y: number) => `M84 ${y}q14.5-14 29 0${'t29 0'.repeat(7)}`;
    const strands = Array.from({ length: 12 }, (_, index) => strand(166 + index * 12));
    return (
      tray('#2E3134') +
      strands
        .map(
          (path) =>
            line(path, tint(colour, -0.2), 17) + line(path, colour, 12) + line(path, tint(colour, 0.4), 2),
        )
        .join('') +
      label([48, 236, 120, 100], true)
    );
  },

  fish: ({ colour }) =>
    tray('#D5EAF5') +
    placed(
      flat('M96 0l66-50q-16 50 0 100zM-50-52q50-50 110 14zM-10 52l40 30 16-42z', tint(colour, -0.22)) +
        ball('M-150 4C-100-80 40-76 116-8v16C40 74-100 80-150 4z', colour) +
        line('M-84-40q24 42 0 84M-60-4q80-20 166 4', tint(colour, -0.25)) +
        flat('M-62 12l52 2-20 24z', tint(colour, -0.2)) +
        flat(oval(-112, -8, 10), WHITE) +
        flat(oval(-112, -8, 5), '#222222'),
      196,
      228,
      1,
      -10,
    ),

  prawn: ({ colour }) => tray('#D5EAF5') + placed(prawn(colour), 136, 226) + placed(prawn(colour), 254, 244),

  eggs: ({ colour, label }) => {
    const row = (y: number, xs: number[]) => xs.map((x) => ball(oval(x, y, 30, 40), colour)).join('');
    return (
      shadow(180) +
      row(186, [110, 170, 230, 290]) +
      row(226, [80, 140, 200, 260, 320]) +
      barrel('M40 240h320l-18 98q-2 12-16 12H74q-14 0-16-12z', '#CFC6B4') +
      label([132, 246, 136, 94], true)
    );
  },
};
