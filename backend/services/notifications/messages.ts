import type { Names } from '../../data/catalogue/types';
import type { CampaignName } from '../../data/content/campaigns';
import type { Customer } from '../../data/customers';
import { ordersOf } from '../orders/book';

export type Message = {
  type: 'PROMOTION' | 'ALERT' | 'ORDER_NOTIFICATION' | 'POINTS_CREDITED';
  title: Names;
  message: Names;
  banner?: CampaignName;
  productId?: string;
  /** The link that the message opens: its `deep_link_value` and, for some links, its `deep_link_sub1`. */
  link?: [value: string, argument?: string];
  /** The path of the website's page that the message opens. */
  path?: string;
};

const promotion = (
  banner: CampaignName | undefined,
  link: Message['link'],
  title: Names,
  message: Names,
): Message => ({ type: 'PROMOTION', banner, link, title, message });

const promotions = [
  promotion(
    'deals',
    ['collection', '2'],
    { en: 'This week’s deals are in', th: 'ดีลเด็ดประจำสัปดาห์มาแล้ว' },
    { en: 'Kitchen staples at lower prices, until Sunday.', th: 'ของคู่ครัวราคาพิเศษ ถึงวันอาทิตย์นี้' },
  ),
  promotion(
    'cafe',
    ['fp', 'flexiPageHandle,cafe-corner'],
    { en: 'All that a café needs', th: 'ครบทุกอย่างสำหรับร้านกาแฟ' },
    { en: 'Beans, milk, syrups and cups in one place.', th: 'เมล็ดกาแฟ นม ไซรัป และแก้ว รวมไว้ในที่เดียว' },
  ),
  promotion(
    'fresh',
    ['collection', '1'],
    { en: 'Fresh this morning', th: 'สดใหม่เช้านี้' },
    { en: 'Vegetables, meat and seafood for today’s menu.', th: 'ผัก เนื้อสัตว์ และอาหารทะเลสำหรับเมนูวันนี้' },
  ),
  promotion(
    undefined,
    ['express_home'],
    { en: 'Run out of something?', th: 'ของหมดกะทันหัน?' },
    { en: 'Express brings it from the store nearby.', th: 'สั่งแบบด่วน ส่งจากสาขาใกล้คุณ' },
  ),
  promotion(
    'bulk',
    ['collection', '5'],
    { en: 'Buy more, save more', th: 'ซื้อเยอะ ยิ่งคุ้ม' },
    { en: 'The price of each falls as you add cases.', th: 'ยิ่งเพิ่มจำนวน ราคาต่อชิ้นยิ่งถูกลง' },
  ),
  promotion(
    'points',
    ['loyalty-reward-campaign'],
    { en: 'Turn points into vouchers', th: 'แลกคะแนนเป็นคูปอง' },
    { en: 'New vouchers wait in the reward center.', th: 'คูปองใหม่รอคุณอยู่ที่ศูนย์รางวัล' },
  ),
  promotion(
    'trades',
    ['fp', 'flexiPageHandle,for-your-business'],
    { en: 'Chosen for your trade', th: 'คัดมาเพื่อธุรกิจของคุณ' },
    { en: 'See what businesses like yours order.', th: 'ดูสินค้าที่ธุรกิจแบบคุณเลือกใช้' },
  ),
  promotion(
    'equipment',
    undefined,
    { en: 'Equipment on instalments', th: 'ผ่อนอุปกรณ์ครัวได้แล้ว' },
    { en: 'Spread the cost of chillers and ovens.', th: 'แบ่งจ่ายค่าตู้แช่และเตาอบได้สบาย ๆ' },
  ),
];

const alerts: Message[] = [
  {
    type: 'ALERT',
    productId: '31102',
    link: ['product', '31102'],
    title: { en: 'Back in stock', th: 'สินค้ากลับมาแล้ว' },
    message: {
      en: 'A product that you often buy can be ordered again.',
      th: 'สินค้าที่คุณซื้อเป็นประจำสั่งได้อีกครั้งแล้ว',
    },
  },
  {
    type: 'POINTS_CREDITED',
    link: ['loyalty-dashboard'],
    title: { en: 'Your points have arrived', th: 'คุณได้รับคะแนนแล้ว' },
    message: { en: 'See what your last orders have earned.', th: 'ดูคะแนนที่ได้รับจากคำสั่งซื้อล่าสุด' },
  },
  {
    type: 'ALERT',
    title: { en: 'Deliveries over the holiday', th: 'การจัดส่งช่วงวันหยุด' },
    message: { en: 'Slots fill early. Please order two days ahead.', th: 'รอบส่งเต็มเร็ว กรุณาสั่งล่วงหน้าสองวัน' },
  },
  {
    type: 'ALERT',
    path: '/?topic=terms',
    title: { en: 'Our terms have changed', th: 'เราปรับปรุงข้อกำหนดการใช้บริการ' },
    message: { en: 'Read what is new on our web site.', th: 'อ่านรายละเอียดได้ที่เว็บไซต์ของเรา' },
  },
  {
    type: 'ALERT',
    link: ['refund-options'],
    title: { en: 'Where should refunds go?', th: 'ต้องการรับเงินคืนทางใด' },
    message: { en: 'Choose once, and refunds reach you sooner.', th: 'เลือกไว้ครั้งเดียว รับเงินคืนได้เร็วขึ้น' },
  },
];

const ORDER_MESSAGES = 12;

const orderMessages = (customer: Customer) =>
  ordersOf(customer)
    .slice(0, ORDER_MESSAGES)
    .map(
      ({ name, number, lines }): Message => ({
        type: 'ORDER_NOTIFICATION',
        productId: lines[0]?.productId,
        link: ['order-history', `${number}|${name.replace('#', '')}`],
        title: { en: `We have your order ${name}`, th: `เราได้รับคำสั่งซื้อ ${name} แล้ว` },
        message: { en: 'Tap to see how far it has come.', th: 'แตะเพื่อดูสถานะคำสั่งซื้อ' },
      }),
    );

/** The customer's messages, newest first. Promotions, order messages and alerts alternate. */
export function messagesFor(customer: Customer): Message[] {
  const kinds = [promotions, orderMessages(customer), alerts];
  return Array.from({ length: ORDER_MESSAGES }, (_, turn) =>
    kinds.flatMap((kind) => kind[turn] ?? []),
  ).flat();
}
