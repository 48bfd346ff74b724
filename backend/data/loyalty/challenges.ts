/*
 * Supplies the texts, pictures and tiers for the monthly challenges. A challenge found by its
 * campaign code is passed to the wording function of the wanted language, which inserts its name
 * and the goods that count into ready sentences. The tiers are the same for both challenges and
 * are kept apart from the sentences, some of which repeat their figures.
 */
import type { Names } from '../catalogue/types';

/**
 * `counts` names the goods whose purchases count. It is placed in the middle of sentences, as in
 * "Buy all Tovak products, climb four tiers", so it needs no capital or full stop.
 */
type Challenge = { name: Names; picture: string; colour: string; counts: Names };

/** The texts and pictures of campaigns, by campaign code. */
export const challenges = new Map<string, Challenge>([
  [
    'PELVAR_MONTHLY_2025',
    {
      name: { en: 'Pelvar', th: 'เพลวาร์' },
      picture: 'Pelvar',
      colour: '#F26233',
      counts: { en: 'all Tovak products', th: 'สินค้าโทวักทุกรายการ' },
    },
  ],
  [
    'OSTELO_CLUB_MONTHLY_2025',
    {
      name: { en: 'Ostelo Club', th: 'ออสเทโล คลับ' },
      picture: 'Ostelo-Club',
      colour: '#509D61',
      counts: { en: 'Tovak fresh food', th: 'อาหารสดของโทวัก' },
    },
  ],
]);

/**
 * Ordered from the lowest to the highest target. The wording below repeats the number of tiers and
 * the top reward of 1,500 points as fixed text, so a change here needs a change there in both
 * languages.
 */
export const challengeTiers = [
  { code: 'BRONZE', title: { en: 'Bronze', th: 'บรอนซ์' }, points: 200, salesTarget: 30_000 },
  { code: 'SILVER', title: { en: 'Silver', th: 'ซิลเวอร์' }, points: 500, salesTarget: 50_000 },
  { code: 'GOLD', title: { en: 'Gold', th: 'โกลด์' }, points: 900, salesTarget: 75_000 },
  { code: 'PLATINUM', title: { en: 'Platinum', th: 'แพลทินัม' }, points: 1500, salesTarget: 100_000 },
];

/**
 * The two functions return the same fields. No declared type enforces this, so add a new text to
 * both.
 */
export const challengeWording = {
  // `highlights` and the result of `spend` contain <b> tags and have to be shown as HTML.
  en: ({ name, counts }: Challenge) => ({
    title: `The new ${name.en} challenge`,
    cardDesc: 'Earn up to 1,500 Qor points every month',
    bannerDesc: `Buy ${counts.en}, climb four tiers and earn up to 1,500 Qor points every month`,
    cta: 'Rejoin program',
    heading: `Get started with the new ${name.en} challenge`,
    news: 'What’s new?',
    highlights: [
      '<b>Four tiers</b>, each with a fixed reward',
      `Your purchases of <b>${counts.en}</b> count, online and in the store`,
      'Your points arrive <b>on the 5th</b> of the next month',
    ],
    label: { point: 'Points Earned', sales: 'Minimum Monthly Sales', points: 'points' },
    rulesTitle: 'How monthly challenges work',
    rules: [
      'Liquor, tobacco, drugs and goods from other sellers do not count.',
      'The tier that you hold at the end of the month sets your reward.',
      'Points stay valid for two calendar years.',
      'Your spending and your tier reset every month.',
    ],
    tax: '* Points are subject to 3% withholding tax',
    // Takes texts that are already formatted: 'Gold' and '900' give "Reach Gold to earn 900
    // points*". The asterisk points to the note in `tax`.
    earn: (tier: string, points: string) => `Reach ${tier} to earn ${points} points*`,
    // `amount` is what is still missing, not the target: with 42,000 spent and a Silver target of
    // 50,000, it is '8,000'.
    spend: (amount: string, tier: string) => `Spend <b>${amount}฿</b> more to reach <b>${tier}</b>`,
  }),
  // Thai is written without spaces between words, so the names are joined directly to the text
  // around them.
  th: ({ name, counts }: Challenge) => ({
    title: `ภารกิจ${name.th}โฉมใหม่`,
    cardDesc: 'รับคอร์พอยท์สูงสุด 1,500 พอยท์ทุกเดือน',
    bannerDesc: `ซื้อ${counts.th} ไต่ระดับทั้ง 4 ขั้น รับคอร์พอยท์สูงสุด 1,500 พอยท์ทุกเดือน`,
    cta: 'เข้าร่วมอีกครั้ง',
    heading: `เริ่มต้นภารกิจ${name.th}โฉมใหม่`,
    news: 'มีอะไรใหม่',
    highlights: [
      '<b>4 ระดับ</b> แต่ละระดับรับพอยท์แน่นอน',
      `นับยอดซื้อ<b>${counts.th}</b> ทั้งออนไลน์และที่สาขา`,
      'รับพอยท์<b>ทุกวันที่ 5</b> ของเดือนถัดไป',
    ],
    label: { point: 'พอยท์ที่ได้รับ', sales: 'ยอดซื้อขั้นต่ำต่อเดือน', points: 'พอยท์' },
    rulesTitle: 'กติกาภารกิจรายเดือน',
    rules: [
      'ไม่นับยอดสุรา ยาสูบ ยา และสินค้าของพาร์ทเนอร์',
      'รางวัลคิดตามระดับของคุณเมื่อสิ้นเดือน',
      'พอยท์มีอายุ 2 ปีปฏิทิน',
      'ยอดซื้อและระดับเริ่มนับใหม่ทุกเดือน',
    ],
    tax: '* พอยท์จะถูกหักภาษี ณ ที่จ่าย 3%',
    // The tier comes first here but second in `spend`. Both parameters are strings, so a mix-up
    // compiles.
    earn: (tier: string, points: string) => `ถึงระดับ${tier} รับ ${points} พอยท์*`,
    spend: (amount: string, tier: string) => `ซื้อเพิ่มอีก <b>${amount}฿</b> เพื่อขึ้นระดับ<b>${tier}</b>`,
  }),
};
