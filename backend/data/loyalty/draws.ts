/*
 * Builds the lucky draws from a compact table when the module is loaded. A row's key becomes the
 * id of the draw, and its values go partly to `advert`, which supplies the advertising fields, and
 * partly into the ticket fields. The winners are keyed by the same ids, and the claim instructions
 * are shared by all draws.
 */
import { type Advert, advert } from './rewards';

/** A lucky draw. `left` is the number of tickets that were still available when the back end was started. */
export type Draw = Advert & { points: number; perMember: number; left: number };

/**
 * The optional values come last and are filled by position, so a row that sets `perMember` must
 * also give `left`, as `coffee` does with 120 and 1.
 */
type Row = [
  product: string,
  en: string,
  th: string,
  points: number,
  endsIn: number,
  left?: number,
  perMember?: number,
];

const COLOURS = ['#9D2538', '#1D4E9E', '#1F6B3A', '#7A4A21', '#5B3A9E', '#0B7285'];

/**
 * The order matters, because a row's position picks its colour: a row inserted in the middle
 * shifts the colours of those after it.
 */
const rows: Record<string, Row> = {
  oven: ['Convection Oven', 'Convection oven', 'เตาอบลมร้อน', 50, 21],
  rice: ['Jasmine Rice', 'A year of jasmine rice', 'ข้าวหอมมะลิฟรี 1 ปี', 20, 14],
  chiller: ['Glass-door Drinks Chiller', 'Drinks chiller', 'ตู้แช่เครื่องดื่ม', 100, 30, 0],
  freezer: ['Stainless Upright Freezer', 'Upright freezer', 'ตู้แช่แข็งแบบยืน', 3000, 45],
  coffee: ['Espresso Blend Beans', '50 kg of coffee beans', 'เมล็ดกาแฟ 50 กก.', 30, 2, 120, 1],
  cooker: ['Commercial Rice Cooker', 'Large rice cooker', 'หม้อหุงข้าวขนาดใหญ่', 25, 28],
  table: ['Café Table', 'Six café tables', 'โต๊ะคาเฟ่ 6 ตัว', 60, 35],
  wok: ['Carbon Steel Wok', 'A set of woks', 'ชุดกระทะเหล็ก', 10, 10],
  microwave: ['Microwave Oven', 'Microwave oven', 'เตาไมโครเวฟ', 40, 40],
  pot: ['Stainless Stock Pot', 'A set of stock pots', 'ชุดหม้อสเตนเลส', 15, 17],
  oil: ['Palm Oil', 'A year of cooking oil', 'น้ำมันพืชฟรี 1 ปี', 20, 24],
  chairs: ['Dining Chair', 'Twelve dining chairs', 'เก้าอี้ 12 ตัว', 45, 50],
  casserole: ['Enamel Casserole', 'A set of casseroles', 'ชุดหม้อเคลือบ', 20, -9],
};

/**
 * Added after the prize to make a list of three products, such as "Convection Oven, Oyster Sauce,
 * Coconut Milk".
 */
const BESIDE = 'Oyster Sauce, Coconut Milk';

/**
 * The defaults replace only absent values, so the 0 of `chiller` stays 0 and does not become 1840.
 * The remainder makes the six colours repeat: `table`, at place 6, gets the first one again.
 */
export const draws: Record<string, Draw> = Object.fromEntries(
  Object.entries(rows).map(([id, [product, en, th, points, endsIn, left = 1840, perMember = 20]], place) => [
    id,
    {
      ...advert(
        [en, th],
        ['Win it for your business', 'ลุ้นรับฟรีให้ธุรกิจของคุณ'],
        COLOURS[place % COLOURS.length] ?? '',
        `${product}, ${BESIDE}`,
        endsIn,
      ),
      points,
      perMember,
      left,
    },
  ]),
);

/**
 * Keyed by draw id. `casserole` is the one row with a negative `endsIn`. The surnames are already
 * masked here.
 */
export const winners = {
  casserole: [
    { ticketReferenceId: '20481133901842', customerName: 'Pranee S***' },
    { ticketReferenceId: '20481133905517', customerName: 'Kittisak W***' },
  ],
};

/**
 * HTML lists. Keep the deadlines, the 1,000 ฿ limit and the 5% the same in both languages.
 */
export const claimPrizeInstructions = {
  instructionsEn:
    '<ol><li>We call each winner within 7 days of the announcement.</li><li>Bring your member card and ID to your store within 30 days.</li><li>A withholding tax of 5% is due on prizes worth 1,000 ฿ or more.</li></ol>',
  instructionsTh:
    '<ol><li>เราจะโทรแจ้งผู้โชคดีภายใน 7 วันหลังประกาศผล</li><li>นำบัตรสมาชิกและบัตรประชาชนมารับรางวัลที่สาขาภายใน 30 วัน</li><li>รางวัลมูลค่าตั้งแต่ 1,000 ฿ มีภาษีหัก ณ ที่จ่าย 5%</li></ol>',
};
