import type { Language, Names, Product } from './types';

type Store = { isExpress?: boolean; isSameDay?: boolean };

/** How and when a product is delivered. `brief` is the short text on product cards. */
type Delivery = {
  days: [earliest: number, latest: number];
  icon: string;
  brief: Names;
  line: Names;
  terms: Names;
};

const DELIVERIES = {
  express: {
    days: [0, 0],
    icon: 'samedaytruckicon',
    brief: { en: 'Express', th: 'ส่งด่วน' },
    line: { en: 'Express delivery', th: 'ส่งด่วน' },
    terms: {
      en: 'On its way as soon as it is packed, from 06:00 to 22:00.',
      th: 'จัดส่งทันทีที่แพ็กเสร็จ ตั้งแต่ 06:00 ถึง 22:00 น.',
    },
  },
  sameDay: {
    days: [0, 1],
    icon: 'samedaytruckicon',
    brief: { en: 'Same day', th: 'ส่งวันนี้' },
    line: { en: 'Same-day delivery', th: 'ส่งภายในวันนี้' },
    terms: { en: 'Order by 14:00 to get it today.', th: 'สั่งภายใน 14:00 น. รับสินค้าวันนี้' },
  },
  nextDay: {
    days: [1, 1],
    icon: 'nextdaytruckicon',
    brief: { en: 'Next day', th: 'ส่งวันถัดไป' },
    line: { en: 'Next-day delivery', th: 'ส่งวันถัดไป' },
    terms: { en: 'Order by 22:00 to get it tomorrow.', th: 'สั่งภายใน 22:00 น. รับสินค้าวันพรุ่งนี้' },
  },
  bulky: {
    days: [2, 4],
    icon: 'nextdaytruckicon',
    brief: { en: '2-4 days', th: '2-4 วัน' },
    line: { en: 'Delivery in 2-4 days', th: 'ส่งภายใน 2-4 วัน' },
    terms: {
      en: 'Large items come by lorry. Choose your time at checkout.',
      th: 'สินค้าขนาดใหญ่จัดส่งด้วยรถบรรทุก เลือกเวลาได้ในหน้าชำระเงิน',
    },
  },
  seller: {
    days: [3, 5],
    icon: 'truck3picon',
    brief: { en: '3-5 days', th: '3-5 วัน' },
    line: { en: 'Delivery in 3-5 days', th: 'ส่งภายใน 3-5 วัน' },
    terms: {
      en: 'The seller ships it apart from the rest of your order.',
      th: 'ผู้ขายจัดส่งแยกจากสินค้าอื่นในคำสั่งซื้อ',
    },
  },
  preOrder: {
    days: [7, 10],
    icon: 'preordericon',
    brief: { en: 'Pre-order', th: 'พรีออเดอร์' },
    line: { en: 'Pre-order, 7-10 days', th: 'พรีออเดอร์ 7-10 วัน' },
    terms: { en: 'We order it for you once your order is confirmed.', th: 'เราจะสั่งสินค้าให้หลังยืนยันคำสั่งซื้อ' },
  },
} satisfies Record<string, Delivery>;

export function deliveryOf({ traits, seller }: Product, store: Store = {}): Delivery {
  if (traits.has('preorder')) return DELIVERIES.preOrder;
  if (seller?.storeCode && !seller.carrier) return DELIVERIES.seller;
  if (traits.has('bulky')) return DELIVERIES.bulky;
  if (store.isExpress) return DELIVERIES.express;
  return store.isSameDay ? DELIVERIES.sameDay : DELIVERIES.nextDay;
}

/** The delivery days of products that are delivered together: those of the slowest product. */
export const deliveryDaysOf = (products: readonly Product[], store?: Store) =>
  products
    .map((product) => deliveryOf(product, store).days)
    .reduce((slowest, days) => (days[1] > slowest[1] ? days : slowest), [0, 0]);

export const arrivesIn24Hours = (product: Product) => deliveryOf(product) === DELIVERIES.nextDay;

/** Describes the delivery in HTML, with the special tags that the app can render. */
export function describeDelivery({ icon, brief, line, terms }: Delivery, language: Language) {
  const heading = `<displayflex><${icon}></${icon}><ml8><fontsizemedium><b>${line[language]}</b></fontsizemedium></ml8></displayflex>`;
  return {
    singleLine: `<displayflex><${icon}small></${icon}small><ml4><fontsizeextrasmall><ellipsistext>${brief[language]}</ellipsistext></fontsizeextrasmall></ml4></displayflex>`,
    summary: `${heading}<fontsizesmall><graytext>${terms[language]}</graytext></fontsizesmall>`,
    popup: `${heading}<mt8><fontsizemedium>${terms[language]}</fontsizemedium></mt8>`,
  };
}
