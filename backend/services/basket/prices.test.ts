import { findProduct } from '../../data/catalogue/products';
import { returnStock, setStock, stockOf, takeStock } from '../../data/catalogue/stock';
import type { Product } from '../../data/catalogue/types';
import { basketOf, fillBasket } from './baskets';
import { prohibitAlcohol } from './lines';
import { priceBasket } from './prices';

const [RICE, POT, EGGS, BEER] = ['31102', '81101', '22101', '61101'] as const;

function priced(lines: Record<string, number>, reduction?: object) {
  fillBasket(lines);
  return priceBasket({ ...basketOf(), ...reduction });
}

test.each([
  [{ [RICE]: 1 }, {}, { shippingFee: 99, total: 294, isBelowMinimum: true }],
  [{ [RICE]: 4 }, { voucherId: 'SAVE50' }, { discount: 144, shippingFee: 59, total: 765 }],
  [{ [RICE]: 2, [POT]: 1 }, { loyaltyPoints: 200 }, { shippingFee: 60, partnerFee: 60, total: 1140 }],
  [{ [EGGS]: 20 }, {}, { discount: 0, total: 2709 }],
  [{ [RICE]: 2 }, { voucherId: 'SAVE50' }, { voucherId: '', reduction: 0, refusal: { code: '02' } }],
  [{ [RICE]: 2 }, { loyaltyPoints: 91 }, { pointsUsed: 0, refusal: { code: '07' } }],
  [{ [POT]: 1 }, { loyaltyPoints: 1 }, { isBelowMinimum: false, refusal: { code: '10' } }],
])('a basket with %j and the reduction %j gets the right prices', (lines, reduction, expected) => {
  expect(priced(lines, reduction)).toMatchObject(expected);
});

test('alcohol is sold only from ten litres, and not on days when its sale is prohibited', () => {
  const reasons = (packs: number) =>
    priced({ [BEER]: packs }).unavailableLines.map((line) => line.unavailableReason?.code);
  expect([reasons(1), reasons(2)]).toEqual([['ALCOHOL_LESS_THAN_REQUIRED_QUANTITY'], []]);
  prohibitAlcohol();
  expect(reasons(2)).toEqual(['ALCOHOL_PROHIBITED_PERIOD']);
});

test('stock is taken for all products or for none, and can be returned', () => {
  const [rice, pot] = [RICE, POT].map(findProduct) as [Product, Product];
  setStock(RICE, 5);
  setStock(POT, 0);
  const packs = { product: rice, quantity: 2 };
  expect([takeStock([packs, { product: pot, quantity: 1 }]), takeStock([packs])]).toEqual([false, true]);
  expect([stockOf(rice).quantity, stockOf(rice, ['02']).quantity]).toEqual([3, 5]);
  returnStock([packs]);
  expect(stockOf(rice).quantity).toBe(5);
});
