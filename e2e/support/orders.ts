import { ordersNamed } from '@backend/services/orders/book';
import type { Page } from '@playwright/test';

/** Sample orders, named after what they show. `docs/sample-orders.md` lists all of them. */
export const ORDERS = {
  unpaid: '#1000130',
  fresh: '#1000129',
  beingPacked: '#1000128',
  outForDelivery: '#1000127',
  withSoldOutLine: '#1000126',
  twoSellers: '#1000125',
  pickup: '#1000124',
  payOnDelivery: '#1000123',
  weighed: '#1000122',
  bySeller: '#1000121',
  adjusted: '#1000120',
  express: '#1000119',
  toBranch: '#1000118',
  refunded: '#1000117',
  returnedForPoints: '#1000116',
  refusedAtTheDoor: '#1000114',
  lapsed: '#1000112',
  cancelledBySeller: '#1000109',
  storefront: '#1000101',
};

export function orderLink(name: string) {
  const orderNumber = ordersNamed(name)
    .map(({ number }) => number)
    .join('');
  return `/order-history?${new URLSearchParams({ orderName: name, orderNumber })}`;
}

/** Opens an order from any screen. The customer must be signed in. */
export async function openOrder(page: Page, name: string) {
  await page.evaluate(`receiveLink(${JSON.stringify(orderLink(name))})`);
  await page.getByTestId('order_details').waitFor();
}
