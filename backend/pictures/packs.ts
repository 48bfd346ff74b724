import { type Box, barrel, box, flat, line, oval, placed, STEEL, shadow, tint, WHITE } from './paint';

type Look = {
  colour: string;
  accent: string;
  /** Draws the label. If `isSticker` is true, the label is a white sticker, for packs without a colour of their own. */
  label: (area: Box, isSticker?: boolean) => string;
};

/** Draws a pack in an area of 400 by 400. The pack stands on the line y = 350. */
export type Drawing = (look: Look) => string;

const PAPER = '#F6F1E6';

const roll = (x: number, y: number) => barrel(box([x, y, 76, 112], 14), '#FAFAF8');

export const packs: Record<string, Drawing> = {
  bottle: ({ colour, accent, label }) =>
    shadow(84) +
    barrel('M182 66h36v14c4 24 42 34 42 76v176q0 18-18 18h-84q-18 0-18-18V156c0-42 38-52 42-76z', colour) +
    line('M144 322h112M144 334h112', tint(colour, 0.4)) +
    barrel(box([177, 42, 46, 28], 5), accent) +
    label([140, 162, 120, 146]),

  flask: ({ colour, accent, label }) =>
    shadow(76) +
    barrel('M185 44h30v62c2 34 38 36 38 80v150q0 14-14 14h-78q-14 0-14-14V186c0-44 36-46 38-80z', colour) +
    barrel(box([182, 32, 36, 58], 4), accent) +
    label([147, 198, 106, 134]),

  can: ({ colour, label }) =>
    shadow(96) +
    barrel(box([140, 330, 120, 20], 8), STEEL) +
    barrel('M140 88h120l12 26v206l-10 18H138l-10-18V114z', colour) +
    barrel(box([136, 76, 128, 14], 5), STEEL) +
    label([128, 124, 144, 176]),

  tin: ({ colour, label }) =>
    shadow(130) +
    barrel('M100 140h200v192c0 26-200 26-200 0z', STEEL) +
    barrel('M102 150h196v172c0 26-196 26-196 0z', colour) +
    barrel(oval(200, 140, 100, 20), STEEL) +
    line(oval(200, 140, 82, 13), tint(STEEL, -0.2), 2) +
    label([102, 170, 196, 144]),

  jar: ({ colour, accent, label }) =>
    shadow(116) +
    barrel('M138 120h124v12q26 12 26 44v148q0 26-26 26H138q-26 0-26-26V176q0-32 26-44z', colour) +
    barrel(box([126, 84, 148, 40], 8), accent) +
    label([112, 180, 176, 144]),

  tub: ({ colour, label }) =>
    shadow(124) +
    barrel('M84 162h232l-22 174q-2 14-18 14H124q-16 0-18-14z', colour) +
    barrel(box([74, 134, 252, 32], 9), PAPER) +
    label([118, 178, 164, 146]),

  jug: ({ colour, accent, label }) =>
    shadow(120) +
    line('M222 104h34q22 0 22 24v50', tint(colour, -0.12), 22) +
    barrel('M146 80h56l24 20q6 62 66 70v158q0 22-22 22H130q-22 0-22-22V148q0-30 38-56z', colour) +
    barrel(box([142, 54, 64, 30], 5), accent) +
    label([116, 182, 168, 148]),

  spray: ({ colour, accent, label }) =>
    shadow(90) +
    barrel('M188 112h34c0 50 42 66 42 110v110q0 18-18 18h-92q-18 0-18-18V222c0-44 52-60 52-110z', colour) +
    line('M176 78q0 26-16 44', accent, 11) +
    barrel('M146 50h76q30 4 34 36h-34v12h-36V80h-40z', '#ECEFF1') +
    barrel(box([132, 54, 16, 22], 3) + box([182, 96, 46, 20], 3), accent) +
    label([148, 212, 104, 122]),

  carton: ({ colour, label }) =>
    shadow(112) +
    flat('M246 116l20-44 24 32v232l-44 14z', tint(colour, -0.24)) +
    flat('M118 116l22-44h126l-20 44z', tint(colour, 0.3)) +
    flat(box([140, 56, 126, 17]), tint(colour, -0.08)) +
    flat(box([118, 116, 128, 234]), colour) +
    flat('M118 326q32-18 64 0t64 0v24H118z', tint(colour, 0.75)) +
    barrel(oval(194, 94, 17, 11), WHITE) +
    label([118, 130, 128, 168]),

  box: ({ colour, label }) =>
    shadow(150) +
    flat('M274 124l40-24v228l-40 22z', tint(colour, -0.26)) +
    flat('M88 124l44-24h182l-40 24z', tint(colour, 0.3)) +
    flat(box([88, 124, 186, 226]), colour) +
    label([88, 146, 186, 176]),

  pouch: ({ colour, label }) =>
    shadow(132) +
    barrel('M104 64h192v26q-12 110 6 238 2 22-22 22H120q-24 0-22-22 18-128 6-238z', colour) +
    flat(box([104, 64, 192, 22]), tint(colour, -0.2)) +
    line('M112 100h176', tint(colour, 0.35), 2) +
    label([116, 112, 168, 196]),

  sack: ({ colour, label }) =>
    shadow(140) +
    barrel('M94 62q106 16 212 0-12 22-8 44 18 120 4 214l10 30H88l10-30q-14-94 4-214 4-22-8-44z', PAPER) +
    barrel('M101 108h198q12 104 8 204H93q-4-100 8-204z', colour) +
    line('M108 86q92 12 184 0M104 328h192', colour, 3) +
    label([118, 112, 164, 196]),

  rolls: ({ colour, label }) =>
    shadow(150) +
    [86, 162, 238]
      .map((x) => roll(x, 126) + roll(x, 238) + flat(oval(x + 38, 134, 11, 4), '#B79B77'))
      .join('') +
    barrel(box([84, 168, 232, 150], 4), colour) +
    label([112, 172, 176, 142]),

  cups: ({ colour, label }) =>
    shadow(110) +
    [0, 1, 2, 3]
      .map((level) =>
        placed(
          barrel('M-92 0H92L66 200H-66z', colour) + barrel(box([-98, -8, 196, 14], 7), '#FAFAF8'),
          200,
          84 + level * 22,
        ),
      )
      .join('') +
    label([142, 192, 116, 112]),
};
