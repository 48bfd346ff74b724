/*
 * Holds the sample brands and the partners that sell some of them. Both tables use the same short
 * keys, which differ from the handles that the brands carry.
 */
import type { Brand, Seller } from './types';

/**
 * The first item of a row becomes the key in `brandsByKey`, not the brand's `handle`.
 */
const rows: [handle: string, english: string, thai: string, colour: string][] = [
  ['tovak', 'Tovak Select', 'โทวัก ซีเล็คท์', '#C7171E'],
  ['doi', 'Doi Lamun', 'ดอยละมุน', '#2E7D32'],
  ['thung', 'Thung Sabai', 'ทุ่งสบาย', '#AD3B55'],
  ['khluen', 'Khluen Khram', 'คลื่นคราม', '#14639E'],
  ['meadow', 'Meadowmere', 'เมโดว์เมียร์', '#2463B0'],
  ['ruang', 'Ruang Arun', 'รวงอรุณ', '#94650A'],
  ['lamai', 'Pa Lamai', 'ป้าละไม', '#B3261E'],
  ['solvira', 'Solvira', 'โซลวีรา', '#55701C'],
  ['ovenly', 'Ovenwick', 'โอเวนวิค', '#7A4A21'],
  ['sen', 'Sen Sanuk', 'เส้นสนุก', '#D1480F'],
  ['krob', 'Krob Kreng', 'กรอบเกร็ง', '#6A2C91'],
  ['mok', 'Mok Chao', 'หมอกเช้า', '#4E342E'],
  ['tharn', 'Tharn Sai', 'ธารใส', '#0277BD'],
  ['fizzo', 'Fizzaro', 'ฟิซซาโร', '#C2185B'],
  ['heron', 'Copper Heron', 'คอปเปอร์ เฮรอน', '#8A4B16'],
  ['valdor', 'Valdorenne', 'วัลโดเรนน์', '#5B1230'],
  ['wawa', 'Wao Wap', 'วาววับ', '#00796B'],
  ['nuan', 'Nuan Num', 'นวลนุ่ม', '#7B4FB5'],
  ['packa', 'Packwell Siam', 'แพ็คเวล สยาม', '#5D6B2F'],
  ['ferro', 'Ferrovane', 'เฟอร์โรเวน', '#37474F'],
  ['kelvo', 'Kelvora', 'เคลโวรา', '#1A4F8B'],
  ['teak', 'Teakhaven', 'ทีคเฮเวน', '#6D4C41'],
];

/**
 * The handle comes from the English name: the key "mok" gets the handle "mok-chao". Collections
 * select brands by this handle, so a change to an English name also needs a change there, as for
 * "mok-chao" and "tovak-select".
 */
export const brandsByKey: Record<string, Brand> = Object.fromEntries(
  rows.map(([key, en, th, colour]) => [
    key,
    { handle: en.toLowerCase().replaceAll(' ', '-'), name: { en, th }, colour },
  ]),
);

/**
 * Keeps the order of the rows. The ids of the brand collections count up from 1001 in this order,
 * so "tovak" has 1001 and "doi" 1002. A new row belongs at the end, because a row in between would
 * shift the ids after it.
 */
export const brands = Object.values(brandsByKey);

/**
 * The partners that sell on the marketplace, by the key of the brand that each partner sells. The retailer itself sells all
 * other brands.
 */
export const sellersByBrandKey: Record<string, Seller> = {
  ferro: {
    shopId: 2041,
    shopName: 'Krua Pro Supply',
    marketplaceType: 'Dropship_FBM',
    storeCode: '3P2041',
    shippingPrice: 60,
  },
  teak: {
    shopId: 2057,
    shopName: 'Teakhaven Furniture',
    marketplaceType: 'Dropship_FBM',
    storeCode: '3P2057',
    carrier: 'Tovak_Fleet',
    shippingPrice: 250,
  },
  solvira: { shopId: 2012, shopName: 'Solvira Fine Foods', marketplaceType: 'Consignment', shippingPrice: 0 },
};
