import { ball, box, flat, line, oval, placed, tint, WHITE } from './paint';

const LEAF = '#3F8F3A';
const CREAM = '#FFF6E0';

/** The drawings on the labels of packs, which show what is inside. Each one is centred on the origin and at most 100 wide. */
export const motifs = {
  fruit: (colour) =>
    ball(oval(0, 6, 38, 36), colour) +
    line('M0-26q0-10 6-18', '#6B4A2B', 5) +
    flat('M4-32q16-24 38-12-12 22-38 12z', LEAF),
  tomato: (colour) =>
    ball(oval(0, 6, 42, 36), colour) + flat('M0-20l-26 2 12-10-8-12 16 6 6-14 6 14 16-6-8 12 12 10z', LEAF),
  slice: (colour) =>
    flat(oval(0, 0, 42), colour) +
    flat(oval(0, 0, 36), CREAM) +
    [0, 60, 120, 180, 240, 300]
      .map((turn) => placed(flat('M0-5L-14-30Q0-38 14-30z', tint(colour, 0.15)), 0, 0, 1, turn))
      .join(''),
  chilli: (colour) =>
    placed(
      ball('M-6-34q22-6 26 14 4 34-40 58 14-30 4-50-4-14 10-22z', colour) + line('M4-36q0-12 12-14', LEAF, 7),
      -2,
      2,
      1.1,
      14,
    ),
  coconut: () =>
    ball(oval(0, 0, 42), '#7A4E2D') + flat(oval(3, 2, 33), WHITE) + flat(oval(6, 5, 22), '#DDEFF0'),
  drop: (colour) => ball('M0-46C10-22 32-8 32 14a32 32 0 0 1-64 0C-32-8-10-22 0-46z', colour),
  glass: (colour) =>
    flat('M-30-42h60l-8 84q-1 4-5 4h-34q-4 0-5-4z', tint(colour, -0.1)) +
    flat('M-25-18q12-8 25 0t25 0l-6 56h-38z', WHITE),
  fish: (colour) =>
    flat('M24 0l24-22q-6 22 0 44z', tint(colour, -0.15)) +
    ball('M-46 2q30-40 74-4v6q-44 36-74-2z', colour) +
    flat(oval(-28, -5, 4), '#222222'),
  prawn: (colour) =>
    ball('M38-22C10-46-40-36-40 6c0 34 36 44 58 32V26C2 30-10 22-10 8c0-20 30-10 48-30z', colour) +
    line('M-8-34l2 20M-32-20l16 14M-38 12l24-2M-20 36l10-14', tint(colour, 0.6)),
  rings: (colour) => line(`${oval(-14, -10, 22)}${oval(18, 14, 22)}`, colour, 13),
  cheese: (colour) =>
    flat('M-44 4L30-30q14 8 14 34z', tint(colour, 0.35)) +
    flat('M-44 4h88v30h-88z', colour) +
    flat(oval(-20, 20, 8) + oval(14, 16, 6) + oval(32, 26, 5) + oval(14, -8, 7, 4), tint(colour, -0.2)),
  butter: (colour) =>
    flat('M-40-6l16-16h64l-16 16z', tint(colour, 0.5)) +
    flat('M24-6l16-16v28L24 24z', tint(colour, -0.12)) +
    flat(box([-40, -6, 64, 30]), colour),
  bowl: (colour) =>
    line('M14-44L-6 0M28-42L4 0', '#8A5A33', 5) +
    ball('M-36 2q-2-26 36-28t36 28z', colour) +
    flat('M-46 0h92q-4 36-30 42h-32q-26-6-30-42z', '#C7372F') +
    line('M-38 12h76', WHITE, 3),
  wheat: (colour) =>
    placed(
      line('M0 48V-20', tint(colour, -0.15), 5) +
        [26, 8, -10]
          .map((y) => placed(ball('M0 0q-24-2-24-30 22 4 24 30zM0 0q24-2 24-30-22 4-24 30z', colour), 0, y))
          .join('') +
        ball('M0-16q-16-16 0-36 16 20 0 36z', colour),
      0,
      0,
      1,
      14,
    ),
  beans: (colour) =>
    [
      [-17, 8, -24],
      [18, -6, 30],
    ]
      .map(([x, y, turn]) =>
        placed(
          ball(oval(0, 0, 20, 28), colour) + line('M0-24q-12 14 0 24t0 24', tint(colour, 0.55), 3),
          x ?? 0,
          y ?? 0,
          1,
          turn,
        ),
      )
      .join(''),
  leaf: (colour) =>
    placed(
      ball('M0 44C-44 14-34-26 0-46 34-26 44 14 0 44z', colour) +
        line('M0 46V-26M0 14l18-14M0 14l-18-14M0-6l12-10M0-6l-12-10', tint(colour, 0.55)),
      0,
      0,
      1,
      24,
    ),
  nuts: (colour) =>
    [
      [-18, 4, -30],
      [18, 4, 26],
    ]
      .map(([x, y, turn]) =>
        placed(
          ball('M0-34c22 0 22 22 14 32 10 12 10 36-14 36s-24-24-14-36c-8-10-8-32 14-32z', colour),
          x ?? 0,
          y ?? 0,
          1,
          turn,
        ),
      )
      .join(''),
  crisps: (colour) =>
    placed(ball(oval(0, 0, 32, 24), tint(colour, -0.08)), -14, -10, 1, -24) +
    placed(
      ball(oval(0, 0, 32, 24), colour) + line('M-20-4q20-14 40 0M-18 8q18-10 36 0', tint(colour, -0.15)),
      12,
      12,
      1,
      16,
    ),
  fries: (colour) =>
    [-24, -10, 4, 18]
      .map((x, index) => flat(box([x, index % 2 ? -46 : -38, 10, 60]), tint(colour, index % 2 ? 0 : 0.2)))
      .join('') + flat('M-32-4q32 18 64 0l-8 48h-48z', '#C7372F'),
  cookie: (colour) =>
    ball(oval(0, 0, 40), colour) +
    flat(
      [
        [-16, -14],
        [12, -20],
        [20, 8],
        [-6, 6],
        [-22, 16],
        [4, 26],
      ]
        .map(([x = 0, y = 0]) => oval(x, y, 5))
        .join(''),
      tint(colour, -0.55),
    ),
  egg: (colour) => ball('M0-42c20 0 34 32 34 50a34 34 0 0 1-68 0c0-18 14-50 34-50z', colour),
  drumstick: (colour) =>
    line('M14 14l22 22', CREAM, 12) +
    flat(oval(34, 42, 8) + oval(42, 34, 8), CREAM) +
    ball('M24 24C-4 36-46 14-42-18s46-30 58-10 18 36 8 52z', colour),
  balls: (colour) =>
    line('M-42 42L44-44', '#B98A57', 5) + [-24, 2, 28].map((at) => ball(oval(at, -at, 19), colour)).join(''),
  corn: (colour) =>
    ball(oval(0, -6, 22, 40), colour) +
    line('M-8-40v66M8-40v66M-20-20h40M-21-4h42M-20 12h40', tint(colour, -0.14), 2) +
    flat('M0 46q-36-10-34-50 26 10 34 50zM0 46q36-10 34-50-26 10-34 50z', LEAF),
  grapes: (colour) =>
    line('M0-30v-14', '#6B4A2B', 5) +
    [
      [-22, -18],
      [0, -20],
      [22, -18],
      [-12, 2],
      [12, 2],
      [0, 24],
    ]
      .map(([x = 0, y = 0]) => ball(oval(x, y, 14), colour))
      .join(''),
  sparkle: (colour) =>
    flat(
      'M-8-40q4 36 38 40-34 4-38 40-4-36-38-40 34-4 38-40zM32-46q2 16 16 18-14 2-16 18-2-16-16-18 14-2 16-18z',
      colour,
    ),
  bubbles: (colour) =>
    [
      [-14, 8, 26],
      [22, -18, 18],
      [24, 24, 12],
    ]
      .map(
        ([x = 0, y = 0, size = 0]) =>
          flat(oval(x, y, size), tint(colour, 0.35)) +
          flat(oval(x - size / 3, y - size / 3, size / 4), WHITE),
      )
      .join(''),
  flower: (colour) =>
    [0, 72, 144, 216, 288].map((turn) => placed(ball(oval(0, -24, 16, 21), colour), 0, 2, 1, turn)).join('') +
    flat(oval(0, 2, 11), '#F7C331'),
  scoops: (colour) =>
    flat('M-26 4h52L0 48z', '#D59A3F') +
    ball(oval(-14, -8, 20), colour) +
    ball(oval(14, -8, 20), tint(colour, 0.2)) +
    ball(oval(0, -26, 20), tint(colour, 0.1)),
  cubes: (colour) =>
    [
      [-18, 8],
      [18, 8],
      [0, -24],
    ]
      .map(
        ([x = 0, y = 0]) =>
          flat(box([x - 16, y - 8, 32, 30], 4), tint(colour, 0.55)) +
          flat(box([x - 16, y - 8, 32, 10], 4), tint(colour, 0.8)),
      )
      .join(''),
  cup: (colour) =>
    flat('M-28-26h56l-8 70h-40z', WHITE) +
    flat('M-25 0h50l-4 26h-42z', colour) +
    flat(box([-32, -38, 64, 13], 5), tint(colour, -0.2)),
  letter: (colour) =>
    flat('M-42-38h84v28h-13q-2-10-12-10h-6v44q0 8 10 8v8h-42v-8q10 0 10-8v-44h-6q-10 0-12 10h-13z', colour),
  mountain: (colour) => flat(`M-50 34L-14-26 4 4l12-16 34 46z${oval(26, -28, 11)}`, colour),
  field: (colour) =>
    flat(`M-48 2q48-32 96 0v10q-48-28-96 0z${oval(0, -30, 13)}`, colour) +
    flat('M-48 22q48-28 96 0v16h-96z', colour),
  wave: (colour) =>
    line('M-46-14q15-20 31 0t31 0 30 0M-46 8q15-20 31 0t31 0 30 0M-46 30q15-20 31 0t31 0 30 0', colour, 11),
  sunrise: (colour) =>
    flat('M-28 10a28 28 0 0 1 56 0z', colour) +
    line('M0-32v-12M-26-22l-8-9M26-22l8-9M-40 2h-8M40 2h8M-44 24h88M-28 40h56', colour, 8),
  vane: (colour) =>
    [0, 90, 180, 270]
      .map((turn) => placed(flat('M2-2q4-42 40-42 2 30-40 42z', colour), 0, 0, 1, turn))
      .join(''),
  bolt: (colour) => flat('M12-48L-30 8h24l-10 40L30-12H6z', colour),
} satisfies Record<string, (colour: string) => string>;

export type Motif = keyof typeof motifs;

const RED = '#DB3A2B';
const GOLD = '#EDB12A';
const MILK = '#8CC3EE';
const COFFEE = '#6B3F26';

/** The drawing for each product, chosen by words in the product's name. The first match is used. */
const contents: [words: RegExp, motif: Motif, colour: string][] = [
  [/Ice Cream/, 'scoops', '#F3DDB0'],
  [/Sponges|Degreaser|Glass Cleaner|Sanitiser|Toilet Cleaner|Foil|Film/, 'sparkle', '#3AA6DD'],
  [/Soap|Shampoo|Laundry|Soda Water|Cola|Tonic/, 'bubbles', '#58B4DC'],
  [/Softener|Tissue|Napkins|Towels|Floor|Jasmine Tea|Vanilla/, 'flower', '#E58FBE'],
  [/Cups/, 'cup', '#B98A57'],
  [/Tom Yum Inst|Noodles|Vermicelli/, 'bowl', GOLD],
  [/Rice Bran/, 'drop', GOLD],
  [/Rice$|Rice /, 'bowl', '#FBF7EC'],
  [/Riceberry/, 'bowl', '#6B3F7A'],
  [/Olive/, 'fruit', '#7C8F2A'],
  [/Sunflower/, 'flower', GOLD],
  [/Palm Oil|Soybean|Sesame Oil/, 'drop', GOLD],
  [/Tomato|Ketchup/, 'tomato', RED],
  [/Green Curry/, 'chilli', '#4C9A2E'],
  [/Chilli|Curry|Tom Yum|Sukiyaki/, 'chilli', RED],
  [/Tuna|Sardines|Fish|Dory/, 'fish', '#5F9CC4'],
  [/Prawn|Shrimp/, 'prawn', '#EE8B66'],
  [/Squid/, 'rings', '#E9C9B0'],
  [/Pork Balls/, 'balls', '#D99578'],
  [/Chicken/, 'drumstick', '#D98A3A'],
  [/Coconut/, 'coconut', WHITE],
  [/Lemon|Lime/, 'slice', '#D9CC27'],
  [/Orange/, 'slice', '#F7921E'],
  [/Pineapple/, 'slice', '#E5B520'],
  [/Mango/, 'fruit', '#F7B52A'],
  [/Apple/, 'fruit', '#CE3A3A'],
  [/Lychee|Strawberry/, 'fruit', '#E0527A'],
  [/Corn/, 'corn', '#F3C431'],
  [/Vegetables/, 'tomato', '#66A83E'],
  [/Mozzarella|Cheddar|Cream Cheese/, 'cheese', '#F2B233'],
  [/Cookies|Wafers|Crackers/, 'cookie', '#D59A4A'],
  [/Croissants|Flour|Yeast|Breadcrumbs|Spaghetti|Penne|Oat|Beer|Lager|Whisky/, 'wheat', '#D39A2C'],
  [/Butter/, 'butter', '#F5CF4A'],
  [/Coffee|Espresso|Beans|Cocoa|Pearls|Caramel|Pepper/, 'beans', COFFEE],
  [/Milk|Cream|Yoghurt/, 'glass', MILK],
  [/Tea|Matcha|Mint|Seaweed|Soy|Bagasse|Straws|Bags|Sacks/, 'leaf', '#5BA646'],
  [/Peanuts|Cashews/, 'nuts', '#D9A760'],
  [/Crisps/, 'crisps', '#F3C84B'],
  [/Fries/, 'fries', GOLD],
  [/Mayonnaise/, 'egg', '#F3DDB0'],
  [/Shiraz/, 'grapes', '#6B2447'],
  [/Sauvignon/, 'grapes', '#A9B84A'],
  [/Sugar|Salt|Starch|Rum/, 'cubes', '#8FC1DD'],
  [/Water|Vinegar|Sauce/, 'drop', '#4FB0E0'],
];

/** The drawing for a product's label. Empty if the product itself is visible, such as meat on a tray. */
export function motifOf(name: string) {
  const [, motif, colour = ''] = contents.find(([words]) => words.test(name)) ?? [];
  return motif ? motifs[motif](colour) : '';
}
