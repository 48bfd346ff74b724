import type { Names } from '../catalogue/types';

const BAHT_PER_POINT = 1000;

export const ORDER_POINTS: Names = { en: '1 point for every 1,000 ฿', th: 'รับ 1 พอยท์ทุก 1,000 ฿' };

/** The points that an order earns without promotions. The app's texts promise the same rate. */
export const pointsFor = (spent: number) => Math.floor(spent / BAHT_PER_POINT);
