import type { Names } from '../catalogue/types';

const BAHT_PER_POINT = 1000;

export const ORDER_POINTS: Names = { en: '1 point for every 1,000 ฿', th: 'รับ 1 พอยท์ทุก 1,000 ฿' };

/** The points that every order earns. The app's texts name the same rate. Promotions add more points. */
export const pointsFor = (spent: number) => Math.floor(spent / BAHT_PER_POINT);
