import { brands } from './brands';
import { categories, products } from './products';
import type { Brand, Names, Product, Trait } from './types';

export type Collection = {
  id: string;
  handle: string;
  title: Names;
  type: 'NONE' | 'LOYALTY' | 'PROMOTION' | 'IMAGE_LEFT_RIBBON' | 'IMAGE_RIGHT_RIBBON' | 'QORPOINT_PROMOTION';
  holds: (product: Product) => boolean;
  description?: Names;
  /** The name of a label in `pictures/labels.ts`. */
  label?: string;
  /**
   * The points for buying the collection's products. `targetValue` is the price in baht or the number of packs that an order
   * must reach.
   */
  reward?: {
    points: number;
    targetValue: number;
    targetType: 'AMOUNT' | 'UNIT';
    /**
     * The most points that one order can earn. Up to this limit, an order that reaches twice the target earns twice the points.
     */
    maxCap?: number;
    isTiered?: boolean;
    /** If true, every member card has already used this offer in an earlier order. */
    isUsedUp?: boolean;
  };
};

const has = (trait: Trait) => (product: Product) => product.traits.has(trait);
const within =
  (...slugs: string[]) =>
  (product: Product) =>
    product.categories.some(({ slug }) => slugs.includes(slug.split('/').at(-1) ?? ''));
const ofBrand = (handle: string) => (product: Product) => product.brand.handle === handle;
export const isReduced = (product: Product) => product.price < product.originPrice;

type Row = [
  id: number,
  handle: string,
  english: string,
  thai: string,
  Collection['holds'],
  more?: Partial<Collection>,
];

const earns = (reward: Collection['reward']): Partial<Collection> => ({ type: 'QORPOINT_PROMOTION', reward });

const rows: Row[] = [
  [1, 'fresh-today', 'Fresh today', 'ของสดวันนี้', within('fresh-food')],
  [2, 'weekly-deals', 'Deals of the week', 'ดีลเด็ดประจำสัปดาห์', isReduced],
  [3, 'best-sellers', 'Best sellers', 'สินค้าขายดี', has('best'), { type: 'IMAGE_LEFT_RIBBON', label: 'best' }],
  [4, 'new-arrivals', 'New arrivals', 'สินค้าใหม่', has('new'), { type: 'IMAGE_LEFT_RIBBON', label: 'new' }],
  [5, 'buy-more-save-more', 'Buy more, save more', 'ซื้อเยอะ ยิ่งคุ้ม', ({ tiers }) => tiers.length > 0],
  [
    6,
    'cafe-essentials',
    'Café essentials',
    'ของคู่ร้านกาแฟ',
    within('coffee-and-tea', 'milk-and-cream', 'takeaway-packaging'),
  ],
  [7, 'thai-kitchen', 'The Thai kitchen', 'ครัวไทย', within('rice', 'sauces', 'pastes-and-seasoning')],
  [8, 'housekeeping', 'Hotel housekeeping', 'แม่บ้านโรงแรม', within('cleaning', 'tissue')],
  [9, 'own-brand', 'Tovak Select', 'โทวัก ซีเล็คท์', ofBrand('tovak-select')],
  [
    10,
    'pay-monthly',
    'Equipment on instalments',
    'อุปกรณ์ผ่อนได้',
    (product) => has('instalments')(product) || has('interestfree')(product),
  ],
  [
    11,
    'slab-prices',
    'RIBBON_SLAB_PRICING',
    'RIBBON_SLAB_PRICING',
    ({ tiers }) => tiers.length > 0,
    { type: 'IMAGE_RIGHT_RIBBON', label: 'slab' },
  ],
  [12, 'frozen', 'Frozen', 'แช่แข็ง', has('frozen'), { type: 'IMAGE_RIGHT_RIBBON', label: 'frozen' }],
  [
    13,
    'hot-price',
    'Hot price',
    'ราคาพิเศษ',
    (product) => isReduced(product) && has('best')(product),
    {
      type: 'PROMOTION',
      label: 'hot-price',
      description: { en: 'Special price this week', th: 'ราคาพิเศษสัปดาห์นี้' },
    },
  ],
  [
    14,
    'member-picks',
    'Member picks',
    'คัดมาเพื่อสมาชิก',
    within('tissue'),
    {
      type: 'LOYALTY',
      description: { en: 'Members earn extra points', th: 'สมาชิกรับพอยท์เพิ่ม' },
    },
  ],
  [
    15,
    'coffee-points',
    'Spend 1,000 ฿ on Mok Chao, get 100 points',
    'ซื้อหมอกเช้าครบ 1,000 ฿ รับ 100 พอยท์',
    ofBrand('mok-chao'),
    earns({ points: 100, targetValue: 1000, targetType: 'AMOUNT' }),
  ],
  [
    16,
    'sauce-points',
    'Buy 6 sauces, get 30 points',
    'ซื้อซอสครบ 6 ชิ้น รับ 30 พอยท์',
    within('sauces'),
    earns({ points: 30, targetValue: 6, targetType: 'UNIT' }),
  ],
  [
    17,
    'instant-coffee-points',
    'Buy 3 instant coffees, get 20 points',
    'ซื้อกาแฟสำเร็จรูปครบ 3 ชิ้น รับ 20 พอยท์',
    ({ id }) => id === '52106',
    earns({ points: 20, targetValue: 3, targetType: 'UNIT' }),
  ],
  [
    18,
    'packaging-points',
    '50 points for every 500 ฿ of packaging',
    'ซื้อบรรจุภัณฑ์ทุก 500 ฿ รับ 50 พอยท์',
    within('takeaway-packaging'),
    earns({ points: 50, targetValue: 500, targetType: 'AMOUNT', maxCap: 150 }),
  ],
  [
    19,
    'laundry-points',
    'More laundry care, more points',
    'ซื้อผลิตภัณฑ์ซักล้าง ยิ่งซื้อยิ่งได้พอยท์',
    within('laundry-and-washroom'),
    earns({ points: 40, targetValue: 800, targetType: 'AMOUNT', maxCap: 120, isTiered: true }),
  ],
  [
    20,
    'ice-cream-points',
    'Buy 2 ice creams, get 60 points',
    'ซื้อไอศกรีมครบ 2 ชิ้น รับ 60 พอยท์',
    within('ice-cream'),
    earns({ points: 60, targetValue: 2, targetType: 'UNIT', isUsedUp: true }),
  ],
];

/** The handle of a brand's collection. The brand's page has the same handle. */
export const brandCollection = ({ handle }: Brand) => `brand-${handle}`;

const brandRows = brands.map(
  (brand, index): Row => [
    1001 + index,
    brandCollection(brand),
    brand.name.en,
    brand.name.th,
    ofBrand(brand.handle),
  ],
);

/** All collections. Each category is also a collection, with the same id and slug. */
export const collections: Collection[] = [
  ...categories.map(
    (category): Collection => ({
      id: category.id,
      handle: category.slug,
      title: category.title,
      type: 'NONE',
      holds: (product) => product.categories.includes(category),
    }),
  ),
  ...[...rows, ...brandRows].map(
    ([id, handle, en, th, holds, more]): Collection => ({
      id: String(id),
      handle,
      title: { en, th },
      type: 'NONE',
      holds,
      ...more,
    }),
  ),
];

/** Finds a collection by its id, handle or title. */
export const findCollection = (name: string) =>
  collections.find(({ id, handle, title }) => [id, handle, title.en, title.th].includes(name));

export const collectionsOf = (product: Product) => collections.filter(({ holds }) => holds(product));
export const productsOfCollection = (name: string) =>
  products.filter(findCollection(name)?.holds ?? (() => false));

/** Mixes products of different categories: first one product of each category, then a second one of each, and so on. */
export function mixed(goods: Product[]) {
  const turnOf = (product: Product) =>
    goods.filter((other) => other.categories.at(-1) === product.categories.at(-1)).indexOf(product);
  return goods
    .map((product) => ({ product, turn: turnOf(product) }))
    .sort((one, other) => one.turn - other.turn)
    .map(({ product }) => product);
}

/**
 * The products of a category or collection, in the order in which the app lists them. Categories keep the catalogue's order;
 * other collections are mixed.
 */
export const shelfOf = (id: string) =>
  categories.some((category) => category.id === id)
    ? productsOfCollection(id)
    : mixed(productsOfCollection(id));
