/*
 * Defines the advertising banners of the shop as one constant object, keyed by campaign name. An
 * entry combines bilingual texts, a colour, the products to picture and a target that says which
 * kind of page opens. The object is checked against `Campaign` but keeps its own exact type, and
 * the union of valid names is derived from its keys. Products and pages are referred to by plain
 * strings, so the compiler does not notice when a name, handle or id stops matching the data it
 * points to.
 */
import type { Names } from '../catalogue/types';

/** The content of an advertising banner, and the page that it opens. */
export type Campaign = {
  /**
   * `Names` requires both languages. The two need not match word for word: the Thai line of `cafe`
   * also mentions cups, which the English one leaves out.
   */
  headline: Names;
  /**
   * A short second text that supports the headline. The English ones here stay below 30
   * characters, a useful guide for a new banner.
   */
  line: Names;
  /** The banner's dark main colour. On most banners it is the background, with white text. */
  colour: string;
  /** The English names of the three products in the picture. The first one is in front. */
  shown: string[];
  /** The page that the banner opens, by handle, slug or id. `link` is a path on the retailer's website. */
  leadsTo:
    | { collection: string }
    | { category: string }
    | { page: string }
    | { product: string }
    | { article: string }
    | { link: string }
    | { rewards: true };
  /** The text of the button, if it is not "Shop now". */
  button?: Names;
};

/**
 * Shared by `payLater`, `academy` and `rewards`, which lead to an article, a website path and the
 * rewards rather than to goods, so "Shop now" would not fit. The three entries refer to the same
 * object, so changing it at run time would change all three buttons.
 */
const LEARN_MORE = { en: 'Learn more', th: 'ดูรายละเอียด' };

/**
 * `satisfies` checks the entries without widening the type. An annotation as `Record<string,
 * Campaign>` would turn the keys into plain `string`, and `CampaignName` would then accept any
 * text. The price is that an optional field such as `button` exists only in the types of the
 * entries that set it, so code that looks up an entry by a variable name should treat it as a
 * `Campaign` before reading that field.
 */
export const campaigns = {
  deals: {
    headline: { en: 'Deals of the week', th: 'ดีลเด็ด สัปดาห์นี้' },
    line: { en: 'Kitchen staples for less', th: 'ของคู่ครัว ราคาพิเศษ' },
    colour: '#C7171E',
    shown: ['Jasmine Rice', 'Palm Oil', 'Fish Sauce'],
    leadsTo: { collection: 'weekly-deals' },
  },
  fresh: {
    headline: { en: 'Fresh every day', th: 'สดใหม่ทุกวัน' },
    line: { en: 'Straight from the farm', th: 'จากฟาร์มถึงครัวของคุณ' },
    colour: '#1F6B3A',
    shown: ['Tomato', 'Cabbage', 'Carrot'],
    leadsTo: { category: 'fresh-food' },
  },
  cafe: {
    headline: { en: 'The café corner', th: 'มุมร้านกาแฟ' },
    line: { en: 'Beans, milk and syrups', th: 'เมล็ดกาแฟ นม ไซรัป และแก้ว' },
    colour: '#7A4A21',
    shown: ['Espresso Blend Beans', 'Barista Oat Drink', 'Vanilla Syrup'],
    leadsTo: { page: 'cafe-corner' },
  },
  bulk: {
    headline: { en: 'Buy more, pay less', th: 'ซื้อเยอะ ยิ่งคุ้ม' },
    line: { en: 'Lower prices by the case', th: 'ยิ่งซื้อมาก ราคายิ่งลด' },
    colour: '#14569E',
    shown: ['Cola', 'Drinking Water', 'Orange Juice'],
    leadsTo: { collection: 'buy-more-save-more' },
  },
  thai: {
    headline: { en: 'The Thai kitchen', th: 'ครัวไทย' },
    line: { en: 'Rice, sauces and pastes', th: 'ข้าว ซอส และพริกแกง' },
    colour: '#B4490F',
    shown: ['Green Curry Paste', 'Coconut Milk', 'Oyster Sauce'],
    leadsTo: { collection: 'thai-kitchen' },
  },
  hotel: {
    headline: { en: 'Spotless rooms', th: 'สะอาดทุกห้อง' },
    line: { en: 'Supplies for housekeeping', th: 'ครบทุกของใช้งานแม่บ้าน' },
    colour: '#00695F',
    shown: ['Toilet Tissue', 'Floor Cleaner', 'Glass Cleaner'],
    leadsTo: { collection: 'housekeeping' },
  },
  equipment: {
    headline: { en: 'Pay by the month', th: 'ผ่อนสบายรายเดือน' },
    line: { en: 'Equipment on instalments', th: 'อุปกรณ์ครัว ผ่อนชำระได้' },
    colour: '#37476F',
    shown: ['Convection Oven', 'Glass-door Drinks Chiller', 'Stainless Stock Pot'],
    leadsTo: { collection: 'pay-monthly' },
  },
  trades: {
    headline: { en: 'For your business', th: 'เพื่อธุรกิจของคุณ' },
    line: { en: 'Restaurant, café or hotel', th: 'ร้านอาหาร คาเฟ่ และโรงแรม' },
    colour: '#5B2C83',
    shown: ['Bread Flour', 'Fresh Milk', 'Paper Cups 8 oz'],
    leadsTo: { page: 'for-your-business' },
  },
  points: {
    headline: { en: 'Earn extra points', th: 'รับพอยท์เพิ่ม' },
    line: { en: 'On the brands you buy most', th: 'กับแบรนด์ที่คุณซื้อประจำ' },
    colour: '#9D1F45',
    shown: ['Instant Coffee', 'Thai Tea Mix', 'Light Soy Sauce'],
    leadsTo: { page: 'loyalty-deals' },
  },
  mall: {
    headline: { en: 'The brand mall', th: 'มอลล์รวมแบรนด์' },
    line: { en: 'Straight from the makers', th: 'ส่งตรงจากผู้ผลิต' },
    colour: '#0F5E73',
    shown: ['Extra Virgin Olive Oil', 'Stainless Stock Pot', 'Espresso Blend Beans'],
    leadsTo: { page: 'mall' },
  },
  rice: {
    headline: { en: 'New-crop rice', th: 'ข้าวใหม่ต้นฤดู' },
    line: { en: 'Fragrant jasmine, by the sack', th: 'หอมมะลิแท้ ยกกระสอบ' },
    colour: '#8A6410',
    shown: ['Jasmine Rice', 'Coconut Milk', 'Fish Sauce'],
    leadsTo: { product: '31102' },
  },
  payLater: {
    headline: { en: 'Stock up, pay later', th: 'ซื้อก่อน จ่ายทีหลัง' },
    line: { en: 'Credit for your business', th: 'วงเงินสำหรับธุรกิจของคุณ' },
    colour: '#22407A',
    shown: ['Palm Oil', 'Bread Flour', 'Drinking Water'],
    leadsTo: { article: 'pay-later' },
    button: LEARN_MORE,
  },
  academy: {
    headline: { en: 'Learn from chefs', th: 'เรียนกับเชฟ' },
    line: { en: 'Free classes at the academy', th: 'คอร์สฟรีจากสถาบันของเรา' },
    colour: '#4B5D1E',
    shown: ['Stainless Stock Pot', 'Carrot', 'Oyster Sauce'],
    leadsTo: { link: '/sites/academy' },
    button: LEARN_MORE,
  },
  rewards: {
    headline: { en: 'Spend your points', th: 'ใช้พอยท์แลกคุ้ม' },
    line: { en: 'Vouchers and rewards', th: 'คูปองและของรางวัล' },
    colour: '#A3195B',
    shown: ['Instant Coffee', 'Orange Juice', 'Vanilla Syrup'],
    leadsTo: { rewards: true },
    button: LEARN_MORE,
  },
} satisfies Record<string, Campaign>;

/**
 * The union 'deals' | 'fresh' | 'cafe' and so on. It grows with each new entry above, and a
 * misspelt or removed name fails to compile wherever this type is used.
 */
export type CampaignName = keyof typeof campaigns;
