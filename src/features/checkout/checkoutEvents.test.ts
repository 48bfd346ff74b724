import { defaultBasket } from '@/features/basket/defaultBasket';
import type { Basket, BasketLine, BasketPrices } from '@/features/basket/types';
import { trackEventAction } from '@/tracking/actions';
import { checkoutEvents } from './checkoutEvents';

function eventsOf(changes: Partial<Basket>) {
  const basket = { ...defaultBasket.basket, ...changes };
  const actions = checkoutEvents({ basket, orderId: 'o1', fromExpress: false, pzclickid: '' });
  return Object.fromEntries(
    actions.filter(trackEventAction.match).map(({ payload }) => [payload.name, payload.dict]),
  );
}

it.each([
  [500, undefined, 500],
  [500, { roundedVoucherDiscountAmount: 50, shippingFee: 30 }, 480],
  [Number.NaN, { shippingFee: 30 }, 30],
])('counts a total of %p with %j as a revenue of %p', (total, prices, revenue) => {
  expect(eventsOf({ total, prices: prices as BasketPrices }).paymentSuccess?.af_revenue).toBe(revenue);
});

it('lists every basket line, but only the first twenty in the `cpasConversion` event', () => {
  const line = {
    productId: 'gid://shopify/Product/7',
    quantity: 2,
    productDetails: { tovakId: 'T', sku: 'S' },
  };
  const events = eventsOf({ items: Array(21).fill(line as unknown as BasketLine) });
  const content = (name: string) => JSON.parse(String(events[name]?.af_content));
  expect(content('paymentSuccess')).toEqual(Array(21).fill({ id: 'T-7', quantity: 2 }));
  expect(content('checkoutSuccess')).toEqual(Array(21).fill({ id: 'S-7', quantity: 2 }));
  expect(content('cpasConversion')).toHaveLength(20);
});
