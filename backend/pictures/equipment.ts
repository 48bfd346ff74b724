import type { Drawing } from './packs';
import { ball, barrel, box, flat, INK, line, oval, STEEL, shadow, tint } from './paint';

const GLASS = '#DCEEF6';
const DRINK_COLOURS = ['#D9392F', '#F7921E', '#3FA846', '#3D8EDB'];

const shelf = (y: number) =>
  DRINK_COLOURS.map((colour, index) => barrel(box([148 + index * 28, y - 36, 20, 36], 5), colour)).join('') +
  line(`M138 ${y}h124`, STEEL, 4);

export const equipment: Record<string, Drawing> = {
  pot: ({ colour }) =>
    shadow(150) +
    line('M96 204H62v26h34M304 204h34v26h-34M178 136v-22h44v22', INK, 11) +
    barrel('M92 176h216v146q0 28-30 28H122q-30 0-30-28z', colour) +
    ball('M92 168c20-48 196-48 216 0z', tint(colour, 0.12)) +
    barrel(box([82, 166, 236, 13], 6), STEEL),

  pan: ({ colour }) =>
    shadow(150) +
    line('M250 206l26-26', STEEL, 16) +
    line('M276 180l76-76', '#8A5A33', 26) +
    barrel('M42 246c8 130 240 130 248 0z', tint(colour, -0.2)) +
    flat(oval(166, 246, 124, 66), STEEL) +
    ball(oval(166, 246, 118, 61), colour) +
    line(oval(166, 258, 80, 36), tint(colour, 0.14), 2),

  oven: ({ colour }) =>
    shadow(190) +
    flat(box([70, 336, 30, 14], 4) + box([300, 336, 30, 14], 4), INK) +
    barrel(box([44, 140, 312, 200], 14), colour) +
    flat(box([62, 160, 208, 160], 8) + box([286, 162, 54, 26], 4), INK) +
    ball(box([80, 180, 156, 120], 6), '#6B5638') +
    line('M254 184v112M92 268h132', STEEL, 6) +
    ball(oval(313, 230, 19), STEEL) +
    ball(oval(313, 288, 19), STEEL),

  fridge: ({ colour }) =>
    shadow(116) +
    barrel(box([120, 34, 160, 316], 10), colour) +
    flat(box([134, 76, 132, 226], 4), GLASS) +
    [128, 182, 236, 290].map(shelf).join('') +
    line('M273 160v60M160 55h80', '#F4F6F7', 6) +
    line('M140 318h120M140 328h120M140 338h120', tint(colour, -0.4)),

  table: ({ colour }) =>
    shadow(150) +
    line('M176 170l-16 156M224 170l16 156', tint(colour, -0.4), 12) +
    line('M132 170l-34 174M268 170l34 174', tint(colour, -0.2), 15) +
    barrel('M52 138v16c0 48 296 48 296 0v-16z', tint(colour, -0.15)) +
    ball(oval(200, 138, 148, 36), colour),

  chair: ({ colour }) =>
    shadow(126) +
    line('M148 70v256M252 70v256', tint(colour, -0.3), 13) +
    line('M128 250l-8 96M272 250l8 96M126 300h148', tint(colour, -0.15), 13) +
    barrel(box([134, 56, 132, 46], 14), colour) +
    barrel(box([142, 124, 116, 24], 6), colour) +
    flat('M142 206h116l30 34H112z', tint(colour, 0.2)) +
    barrel(box([110, 238, 180, 18], 7), colour),
};
