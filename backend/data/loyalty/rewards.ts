import type { Names } from '../catalogue/types';

const DAY_MS = 24 * 60 * 60 * 1000;

export const inDays = (days: number) => new Date(Date.now() + days * DAY_MS).toISOString();

/** The texts and the picture that advertise a reward, a voucher or a lucky draw. */
export type Advert = {
  name: Names;
  line: Names;
  colour: string;
  /** The English names of the products in the picture. The first one is in front. */
  shown: string[];
  /** The number of days until the offer ends. Negative if the offer is over, `Infinity` if it has no end. */
  endsIn: number;
};

const names = ([en, th]: [string, string]): Names => ({ en, th });

export const advert = (
  name: [string, string],
  line: [string, string],
  colour: string,
  shown: string,
  endsIn: number,
): Advert => ({ name: names(name), line: names(line), colour, shown: shown.split(', '), endsIn });

const PANTRY = 'Jasmine Rice, Palm Oil, Fish Sauce';
const CAFE = 'Espresso Blend Beans, Barista Oat Drink, Vanilla Syrup';
const GREENS = 'Tomato, Cabbage, Carrot';
const DRINKS = 'Cola, Drinking Water, Orange Juice';

/** The rewards that a customer unlocks with a code, by slug. */
export const rewardPacks = {
  welcome: {
    ...advert(
      ['Welcome pack', 'แพ็กต้อนรับ'],
      ['100 points and member deals', 'รับ 100 พอยท์และดีลสมาชิก'],
      '#C7171E',
      PANTRY,
      60,
    ),
    channels: ['INSTORE', 'ONLINE'],
  },
  bonus: {
    ...advert(
      ['Basket bonus', 'โบนัสตะกร้า'],
      ['Spend 500 ฿, get 50 points', 'ซื้อครบ 500 ฿ รับ 50 พอยท์'],
      '#1D4E9E',
      DRINKS,
      30,
    ),
    channels: ['ONLINE'],
  },
  fresh: {
    ...advert(
      ['Fresh market week', 'สัปดาห์ตลาดสด'],
      ['Double points on vegetables', 'ซื้อผักรับพอยท์ 2 เท่า'],
      '#1F6B3A',
      GREENS,
      12,
    ),
    channels: ['INSTORE'],
  },
  cafe: {
    ...advert(
      ['Café starter kit', 'ชุดเปิดร้านกาแฟ'],
      ['Bonus points on beans and milk', 'รับพอยท์พิเศษเมื่อซื้อกาแฟและนม'],
      '#7A4A21',
      CAFE,
      -20,
    ),
    channels: ['INSTORE'],
  },
};

export type PackSlug = keyof typeof rewardPacks;

/**
 * A voucher that members get for their points. `perMember` and `inAll` limit the number of vouchers. `taken` is the number that
 * other members already have.
 */
export type Deal = Advert & { points: number; perMember: number; inAll: number; taken: number };

const deal = (shown: Advert, points: number, perMember: number, left = 400): Deal => ({
  ...shown,
  points,
  perMember,
  inAll: 500,
  taken: 500 - left,
});

export const deals: Record<string, Deal> = {
  pantry: deal(
    advert(
      ['350 ฿ off dry food', 'ลด 350 ฿ อาหารแห้ง'],
      ['When you spend 3,000 ฿', 'เมื่อซื้อครบ 3,000 ฿'],
      '#C7171E',
      PANTRY,
      40,
    ),
    300,
    3,
  ),
  greens: deal(
    advert(
      ['120 ฿ off vegetables', 'ลด 120 ฿ ผักสด'],
      ['When you spend 800 ฿', 'เมื่อซื้อครบ 800 ฿'],
      '#1F6B3A',
      GREENS,
      2,
    ),
    100,
    2,
  ),
  cafe: deal(
    advert(
      ['250 ฿ off café supplies', 'ลด 250 ฿ สินค้าร้านกาแฟ'],
      ['When you spend 2,000 ฿', 'เมื่อซื้อครบ 2,000 ฿'],
      '#7A4A21',
      CAFE,
      25,
    ),
    200,
    1,
  ),
  oven: deal(
    advert(
      ['6,000 ฿ off appliances', 'ลด 6,000 ฿ เครื่องใช้ไฟฟ้า'],
      ['Ovens, chillers and freezers', 'เตาอบ ตู้แช่เย็น และตู้แช่แข็ง'],
      '#37474F',
      'Convection Oven, Glass-door Drinks Chiller, Stainless Stock Pot',
      55,
    ),
    5000,
    1,
  ),
  drinks: deal(
    advert(
      ['80 ฿ off soft drinks', 'ลด 80 ฿ เครื่องดื่ม'],
      ['When you spend 500 ฿', 'เมื่อซื้อครบ 500 ฿'],
      '#1D4E9E',
      DRINKS,
      18,
    ),
    50,
    2,
    0,
  ),
  cleaning: deal(
    advert(
      ['180 ฿ off cleaning', 'ลด 180 ฿ สินค้าทำความสะอาด'],
      ['When you spend 1,500 ฿', 'เมื่อซื้อครบ 1,500 ฿'],
      '#0B7285',
      'Toilet Tissue, Floor Cleaner, Glass Cleaner',
      Number.POSITIVE_INFINITY,
    ),
    150,
    5,
  ),
  curry: deal(
    advert(
      ['60 ฿ off curry pastes', 'ลด 60 ฿ เครื่องแกง'],
      ['When you spend 400 ฿', 'เมื่อซื้อครบ 400 ฿'],
      '#9A4B0B',
      'Green Curry Paste, Coconut Milk, Oyster Sauce',
      -6,
    ),
    50,
    2,
  ),
};
