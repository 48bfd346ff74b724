import type { Names } from '../catalogue/types';
import { bangkokTime } from './calendar';

/** A lower price for products that are bought together. */
export type Bundle = {
  id: string;
  kind: 'MULTI_BUY' | 'COMBO_SET' | 'MIX_MATCH';
  title: Names;
  /** The customer must buy `packs` packs from each group. The packs can be different products of the group. */
  groups: { productIds: string[]; packs: number }[];
  /** The discount on each pack. */
  off: { percent: number } | { baht: number };
  daysLeft: number;
};

export const bundles: Bundle[] = [
  {
    id: '7001',
    kind: 'MULTI_BUY',
    title: { en: 'Buy any 2 snacks, get 10% off', th: 'ซื้อขนม 2 ชิ้นขึ้นไป ลด 10%' },
    groups: [{ productIds: ['41102', '41104', '41106', '41108', '42102', '42104', '42105'], packs: 2 }],
    off: { percent: 10 },
    daysLeft: 20,
  },
  {
    id: '7002',
    kind: 'COMBO_SET',
    title: { en: 'Kitchen cleaning set, 10 ฿ off each', th: 'ชุดทำความสะอาดครัว ลดชิ้นละ 10 ฿' },
    groups: [
      { productIds: ['71104', '71106'], packs: 2 },
      { productIds: ['71108'], packs: 1 },
    ],
    off: { baht: 10 },
    daysLeft: 4,
  },
  {
    id: '7003',
    kind: 'MIX_MATCH',
    title: { en: 'Mix any 10 café staples, get 5% off', th: 'คละของคู่ร้านกาแฟครบ 10 ชิ้น ลด 5%' },
    groups: [{ productIds: ['52106', '52108', '52204', '52208'], packs: 10 }],
    off: { percent: 5 },
    daysLeft: 12,
  },
];

/** Points for an order that costs at least `spend` baht. */
export type SpendOffer = { id: string; name: Names; spend: number; points: number };

export const LADDER_NAME: Names = { en: 'Big basket bonus', th: 'โบนัสตะกร้าใหญ่' };

const step = (level: number, spend: number, points: number): SpendOffer => ({
  id: `big-basket-${level}`,
  name: { en: `${LADDER_NAME.en}, level ${level}`, th: `${LADDER_NAME.th} ระดับ ${level}` },
  spend,
  points,
});

/** The steps of one offer. An order earns only the points of the highest step that it reaches. */
export const ladder = [step(1, 5000, 50), step(2, 10_000, 120), step(3, 20_000, 300)];

/** Offers that a member card gets only after the customer has entered a code. */
export const codeOffers: SpendOffer[] = [
  { id: 'code-bonus', name: { en: 'E-code bonus', th: 'โบนัสจากอีโค้ด' }, spend: 500, points: 50 },
];

export const POINTS_TERMS: Names = {
  en: 'For members with a linked card\nPoints are added after delivery\nOnce per order',
  th: 'สำหรับสมาชิกที่ผูกบัตรแล้ว\nได้รับพอยท์หลังจัดส่งสำเร็จ\nจำกัด 1 ครั้งต่อคำสั่งซื้อ',
};

const DAY_MS = 24 * 60 * 60 * 1000;

/** The date in Bangkok `days` from now, as "YYYY-MM-DD". */
export const dayAhead = (days: number) =>
  bangkokTime(Date.now() + days * DAY_MS)
    .toISOString()
    .slice(0, 10);
