import { PRODUCT_ID_PREFIX, VARIANT_ID_PREFIX } from '@/configuration/constants/values';
import { toBase64 } from '@/core/base64';
import { defaultBasket } from '../defaultBasket';
import { formatBasketItemV2, getAddItemsToBasketStatus, mapBasketData } from '../mapping';
import type { BasketProduct } from '../types';
import {
  getUpdatedExcessQuantityBasketItemInputs,
  mapOrderLineItemToBasketLineItem,
  mostOf,
  roundOffDecimalQuantity,
} from './conversions';
import * as filters from './filters';
import { findBasketPreviewItem, parseVariantId } from './finders';
import { getAlcoholVolumeInLiters } from './totals';

const product = (id: string, fields: object = {}) =>
  ({
    id,
    title: id,
    status: 'ACTIVE',
    originPrice: 100,
    displayPrice: 90,
    totalInventory: 3,
    quantitySetByUser: 2,
    variants: [{ id: `9${id}`, price: 90, inventoryQuantity: 3 }],
    ...fields,
  }) as BasketProduct;

const encodedId = (id: string) => toBase64(VARIANT_ID_PREFIX + id);

const basketOf = (...basketItems: BasketProduct[]) =>
  mapBasketData({ ...defaultBasket.basket, basketItems }).basket;

test.each([
  ['123', '123'],
  [encodedId('123'), '123'],
  [`${VARIANT_ID_PREFIX}123`, '123'],
  ['no id!', 'no id!'],
])('the number in the variant id %s is %s', (id, bare) => expect(parseVariantId(id)).toBe(bare));

test("a product's line is found by the product id or the variant id, in any format", () => {
  const lines = [product('1'), product('2')];
  const sought = product(`${PRODUCT_ID_PREFIX}2`, { variants: [{ id: encodedId('92') }] });

  expect(findBasketPreviewItem(sought, lines)).toMatchObject({
    productId: '2',
    quantity: 2,
    productDetails: sought,
  });
  expect(findBasketPreviewItem(product('3'), lines)).toBeUndefined();
});

test('the ids of a basket are read only once, however often products are looked up', () => {
  const read = jest.fn((id: string) => id);
  const lines = ['1', '2', '3'].map((id) =>
    Object.defineProperty(product(id), 'id', { get: () => read(id) }),
  );
  findBasketPreviewItem(product('4'), lines);
  read.mockClear();
  for (const id of ['5', '6', '7']) findBasketPreviewItem(product(id), lines);
  expect(read).not.toHaveBeenCalled();
  expect(findBasketPreviewItem(product('3'), lines)).toMatchObject({ productId: '3' });
});

test("the sums leave out products that have no variant or can't be bought", () => {
  const basket = basketOf(
    product('1', { promotedPrice: 80, quantitySetByUser: 4 }),
    product('2', { promotedPrice: 0, quantitySetByUser: 1 }),
    product('3', { totalInventory: 0 }),
    product('4', { variants: [] }),
  );
  expect(basket).toMatchObject({
    subtotal: 500,
    discount: 90,
    total: 410,
    neededReduceQuantityItems: [{ productId: '1' }],
  });
  expect(basket.items).toHaveLength(3);
  expect(getAddItemsToBasketStatus(basket.items, ['1', '3'])).toEqual({
    hasUnavailableItems: true,
    isAllAddedProductsUnavailable: false,
  });
});

test('finds the lines of each kind of delivery', () => {
  const own = { sellerDetails: { marketplaceType: null, shopName: 'Tovak' }, isPreOrder: false };
  const { items } = basketOf(
    product('wine', { ...own, isAlcohol: true, metafields: [{ key: 'volume', value: '700' }] }),
    product('table', { ...own, isBulky: true }),
    product('oven', { ...own, isBulky: true, is1PX: true }),
    product('crab', { ...own, isPreOrder: true }),
    product('cups', { sellerDetails: { marketplaceType: 'Dropship_FBM', shopName: 'Cup Shop' } }),
  );
  const titles = (lines: typeof items) => lines.map((line) => line.productId).join(' ');

  expect(titles(filters.findBasketConsignmentItems(items))).toBe('crab oven table wine');
  expect(titles(filters.findBasketConsignmentItems(items, true))).toBe('wine');
  expect(titles(filters.findBasketConsignmentItems(items, false, true))).toBe('crab oven table');
  expect(titles(filters.findBasketBulkyItems(items))).toBe('table');
  expect(titles(filters.findBasketDropshipItemsByShopName(items, 'Cup Shop'))).toBe('cups');
  expect(filters.getShopNamesFromBasketItems(items)).toEqual(['Cup Shop', 'Tovak']);
  expect(getAlcoholVolumeInLiters(items)).toBe(1.4);
});

test('quantities are only lowered to the stock if one of them is higher', () => {
  const greedy = product('1', { quantitySetByUser: 5 });
  expect(getUpdatedExcessQuantityBasketItemInputs([product('2')])).toEqual([]);
  expect(
    getUpdatedExcessQuantityBasketItemInputs([greedy, product('2')]).map((line) => line.quantity),
  ).toEqual([3, 2]);
  expect(formatBasketItemV2(greedy)).toMatchObject({ quantity: 3, originPrice: 300 });
});

test.each([
  [3, undefined, 3, false],
  [3, { maxQuantityAllowed: 2 }, 2, true],
  [3, { maxQuantityAllowed: 3, limitStockExceed: true }, 3, false],
  [3, { maxQuantityAllowed: 8 }, 3, false],
  [undefined, { maxQuantityAllowed: 8 }, 8, true],
  [undefined, undefined, undefined, false],
])('with the stock %p and the limit %j, the maximum is %p', (totalInventory, known, most, isLimited) => {
  const limit = known && { productId: '1', ...known };
  expect(mostOf({ totalInventory }, limit)).toEqual({ most, limit: isLimited ? limit : undefined });
});

test("an order's line is converted to a complete line of the basket", () => {
  const productDetails = { id: '7', seller: 'Farm', image: { mediaUrl: 'a.png' }, title: undefined };
  expect(mapOrderLineItemToBasketLineItem([{ quantity: 2, productDetails }])).toMatchObject([
    {
      productId: '7',
      quantity: 2,
      price: 0,
      productDetails: {
        title: '',
        imageUrls: ['a.png'],
        sellerDetails: { shopName: 'Farm', marketplaceType: null },
      },
    },
  ]);
  expect(['abc', '2', 0.4, -0.5, 1.49, 2.5, -2].map(roundOffDecimalQuantity)).toEqual([
    'abc',
    2,
    1,
    1,
    1,
    3,
    -2,
  ]);
});
