import type { Names } from '../catalogue/types';

const BAHT_PER_POINT = 1000;

export const ORDER_POINTS: Names = { en: '1 point for every 1,000 ฿', th: 'รับ 1 พอยท์ทุก 1,000 ฿' };

/** What any order earns, as the app's texts promise it. Promotions add to it. */
export const pointsFor = (spent: number) => Math.floor(spent / BAHT_PER_POINT);
