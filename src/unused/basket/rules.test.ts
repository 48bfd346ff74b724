import type { BasketLine, BasketProduct } from '@/features/basket/types';
import { generateShipmentDetailsCustomAttribute, getNon3pStoreCode } from './checkoutAttributes';
import { encodeVariantId, findBasketItem } from './finders';
import { formatVoucherInput, getVoucherAmount } from './vouchers';

test('a product is found in the basket by its variant', () => {
  const line = { variantId: '92', productDetails: { id: '2' } } as BasketLine;
  expect(
    findBasketItem({ id: 'other', variants: [{ id: encodeVariantId('92') }] } as BasketProduct, [line]),
  ).toBe(line);
});

test('special characters are removed from voucher codes, and voucher amounts are added up', () => {
  expect(formatVoucherInput(' sale-10% off! ')).toBe('SALE-10 OFF');
  const discountAllocations = ['1.005', 'none', 2].map((amount) => ({ discountedAmount: { amount } }));
  expect(getVoucherAmount([{ node: { discountAllocations } }])).toBe(3.01);
});

test("the checkout attributes contain the sellers' shops and the retailer's own store", () => {
  const line = (id: string, shopId: number, value: string) =>
    ({
      productDetails: { id, sellerDetails: { shopId, shopName: 'Abc' } },
      customAttributes: [{ key: 'store_code', value }],
    }) as BasketLine;
  const lines = [line('1', 7, '3P-001'), line('2', 0, '1001'), line('3', 7, '3P-001')];
  expect(getNon3pStoreCode(lines)).toBe('1001');
  expect(generateShipmentDetailsCustomAttribute(lines)).toEqual({
    7: {
      products: [{ productId: '1' }, { productId: '3' }],
      shopName: 'Abc',
      shippingInfo: {},
      marketplaceType: null,
    },
  });
});
