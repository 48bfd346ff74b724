import { customers } from '@backend/data/customers';
import { basketQuantities } from '@backend/services/basket/baskets';
import { bookPurchase } from '@backend/services/loyalty/purchases';
import { cardsOf } from '@backend/services/membership';
import { cancelOrders, ordersNamed, ordersOf, payOrders, placeOrder } from '@backend/services/orders/book';
import type { Purchase } from '@backend/services/orders/purchase';
import { backend } from '@test/backend';
import { flashMessages } from '@test/flashMessages';
import { chooseLocation } from '@test/location';
import { signIn } from '@test/session';
import { startStore, type TestStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import {
  BC_APP_BULK_UPDATE_FAV_ODR_HISTORY,
  MAX_PRODUCT_QUANTITY_PER_ORDER_ENABLED,
} from '@/configuration/flags/flagKeys';
import { succeeds } from '@/core/outcomes';
import { selectLastRead } from '@/core/records';
import { logoutAction } from '@/features/auth/actions';
import { getCustomerLoyaltyPointsCountAction } from '@/features/loyalty/actions';
import { selectLoyaltyPoints } from '@/features/loyalty/selectors';
import { setRemoteValues } from '@/platform/remoteConfig/index.fake';
import { trackBulkEventAction } from '@/tracking/actions';
import {
  addOrderItemsToBasketAction,
  cancelUnPaidOrderAction,
  getOrderDetailsV2Action,
  getOrderListAction,
  lookForOrdersAction,
  payNowAction,
  setOrderListAction,
  setOrderListLoadingAction,
  setPayNowLoadingAction,
} from './actions';
import { OrderListStatus } from './constants';
import { totalOfRow } from './orderUtils/rows';
import { toOrderLines } from './orderUtils/sections';
import { selectOrderDetails } from './selectors';

let app: TestStore;
beforeEach(async () => {
  app = await startStore();
  await signIn(app);
});

const PURCHASE: Purchase = {
  customer: customers[0],
  lines: [
    { productId: '31102', quantity: 1, unitPrice: 180 },
    { productId: '81101', quantity: 1, unitPrice: 890 },
  ],
  shipping: [{ shopId: '0', shippingFee: 99 }],
  voucher: { code: 'SAVE200', amount: 200 },
  address: {},
  payment: { channel: 'QR Code', state: 'unpaid' },
};

const slice = () => app.getState().order;
const names = () => slice().tabs.lists.all?.orders?.map(({ orderName }) => orderName) ?? [];
const listIsSettled = () => waitFor(() => expect(slice().tabs.lists.all?.standing).toMatch(/loaded|failed/));

function holdBack(on: string) {
  let release = () => {};
  backend.fault({ on, times: 1, until: new Promise<void>((resolve) => (release = resolve)) });
  return release;
}

async function open(orderName: string) {
  app.dispatch(
    getOrderDetailsV2Action({ orderName, miraklOrderNumber: ordersNamed(orderName)[0]?.number ?? '' }),
  );
  await waitFor(() => expect(slice().currentV2?.orderName).toBe(orderName));
  return slice().currentV2 ?? {};
}

test('an unpaid order of two sellers has the delivery days of both, also when a link opens it', async () => {
  const orderName = '#1000125';
  const [first, last] = ordersNamed(orderName);
  app.dispatch(getOrderDetailsV2Action({ orderName, miraklOrderNumber: `${first?.number}${last?.number}` }));
  await waitFor(() =>
    expect(selectOrderDetails(app.getState())?.deliverySlot).toEqual({
      from: first?.slot?.from,
      to: last?.slot?.to,
    }),
  );
});

test('a payment that was being checked when the app ended updates the list, even if nobody opens the order', async () => {
  const displayId = '#1000130';
  const status = () => slice().tabs.lists.all?.orders?.find((row) => row.orderName === displayId)?.status;
  app.dispatch(getOrderListAction({}));
  await waitFor(() => expect(status()).toBe('unpaid'));
  const payment = { is: 'checking', until: Date.now() + 60_000 } as const;
  app.dispatch(setPayNowLoadingAction({ displayId, payment }));
  await app.persistor.flush();
  app = await startStore();
  await signIn(app);
  payOrders(ordersNamed(displayId));
  app.dispatch(lookForOrdersAction());
  await waitFor(() => expect(status()).toBe('being_prepared'));
});

test("a message appears if the payment page can't be loaded", async () => {
  const shown = flashMessages();
  backend.fault({ on: 'payNowUrl', reply: { data: { payNowUrl: null } } });
  const request = { checkout_id: '', miraklOrderNumber: '', redirect_url: '', orderNumber: '' };
  app.dispatch(payNowAction({ ...request, displayId: '#1000130', amount: 1 }));
  await waitFor(() => expect(shown).toMatchObject([{ type: 'warning' }]), { timeout: 5000 });
});

describe('the order list', () => {
  test('a new purchase is the first row, and its total is the amount that was paid', async () => {
    const { orderName, total } = placeOrder(PURCHASE);
    app.dispatch(getOrderListAction({}));
    await listIsSettled();
    const [first = {}] = slice().tabs.lists.all?.orders ?? [];
    expect(first).toMatchObject({ orderName, sellerName: ['Tovak Qor', 'Krua Pro Supply'] });
    expect([totalOfRow(first), total]).toEqual([969, 969]);
  });

  test('a page is added only once, and ignored if it was requested before a reload', async () => {
    app.dispatch(getOrderListAction({}));
    await listIsSettled();
    const firstPage = names();
    const release = holdBack('ordersV2');
    app.dispatch(getOrderListAction({ page: 2 }));
    app.dispatch(getOrderListAction({}));
    release();
    await listIsSettled();
    expect(names()).toEqual(firstPage);

    app.dispatch(getOrderListAction({ page: 2 }));
    app.dispatch(getOrderListAction({ page: 2 }));
    await listIsSettled();
    expect(names()).toHaveLength(firstPage.length + 10);
  });

  test('the orders stay in the list after a failed load, and a restart ends the loading state', async () => {
    app.dispatch(getOrderListAction({ limit: 5 }));
    await listIsSettled();
    backend.fault({ on: 'ordersV2', reply: { data: { ordersV2: null } } });
    app.dispatch(getOrderListAction({}));
    await listIsSettled();
    expect(slice().tabs.lists.all).toMatchObject({ standing: 'failed', pageInfo: { page: 0 } });

    app.dispatch(setOrderListLoadingAction({ status: OrderListStatus.ALL, standing: 'loading' }));
    await app.persistor.flush();
    app = await startStore();
    expect([names().length, slice().tabs.lists.all?.standing]).toEqual([5, 'unasked']);
  });

  test('an unpaid order of several sellers has one row. Once it is paid, it has one row for each seller', async () => {
    app.dispatch(getOrderListAction({}));
    await listIsSettled();
    const rows = () => slice().tabs.lists.all?.orders?.filter(({ orderName }) => orderName === '#1000125');
    const [row] = rows() ?? [];
    const request = { orderName: '#1000125', miraklOrderNumber: row?.orderNumber ?? '' };
    app.dispatch(getOrderDetailsV2Action(request));
    await waitFor(() => expect(selectLastRead('order details')(app.getState())).toBe('loaded'));
    expect(rows()?.map(({ deliverySlot }) => deliverySlot)).toEqual([row?.deliverySlot]);

    app.dispatch(getOrderListAction({ page: 2 }));
    await waitFor(() =>
      expect(slice().tabs.lists.all).toMatchObject({ standing: 'loaded', pageInfo: { page: 2 } }),
    );
    const count = names().length;
    payOrders(ordersNamed('#1000125'));
    app.dispatch(getOrderDetailsV2Action(request));
    await waitFor(() => expect(rows()).toHaveLength(2));
    expect(names()).toHaveLength(count + 1);
  });

  test('the rows of one purchase are merged if they arrive on two pages, and none is counted twice', async () => {
    const place = ordersOf().findIndex(({ name }) => name === '#1000125');
    // Places newer orders until the purchase is at the end of the first page.
    while (ordersOf().findIndex(({ name }) => name === '#1000125') < 9)
      placeOrder({ ...PURCHASE, lines: PURCHASE.lines.slice(0, 1) });
    expect(place).toBeLessThan(9);
    const row = () => slice().tabs.lists.all?.orders?.filter(({ orderName }) => orderName === '#1000125');
    const load = async (page: number) => {
      app.dispatch(getOrderListAction({ page }));
      await waitFor(() =>
        expect(slice().tabs.lists.all).toMatchObject({ standing: 'loaded', pageInfo: { page } }),
      );
    };
    await load(1);
    expect(row()?.map(totalOfRow)).toEqual([989]);
    // After one more order, the second page starts with a row that is already loaded.
    placeOrder({ ...PURCHASE, lines: PURCHASE.lines.slice(0, 1) });
    await load(2);
    expect(row()?.map(totalOfRow)).toEqual([1939]);
  });

  test('a customer with one empty tab is not marked as having no orders', async () => {
    for (const order of ordersOf()) if (order.status === 'unpaid') payOrders([order]);
    app.dispatch(getOrderListAction({ status: OrderListStatus.UNPAID }));
    await waitFor(() => expect(slice().tabs.lists.unpaid).toMatchObject({ standing: 'loaded', orders: [] }));
    expect(slice().firstEmptyOrderList).toBe(false);
  });

  test('a list that arrives after a logout is not stored', async () => {
    const release = holdBack('ordersV2');
    app.dispatch(getOrderListAction({}));
    app.dispatch(logoutAction());
    await waitFor(() => expect(app.getState().account.data.accessToken).toBeFalsy());
    release();
    await chooseLocation();
    expect(app.seen(setOrderListAction)).toEqual([]);
  });
});

describe('cancelling an order', () => {
  async function cancel(
    name: string,
    how: { isUnpaid?: boolean; isPreAuth?: boolean; orderName?: string } = {},
  ) {
    const order = { ...(await open(name)), orderName: how.orderName ?? name };
    const accessToken = app.getState().account.data.accessToken ?? '';
    app.dispatch(
      cancelUnPaidOrderAction({
        accessToken,
        order,
        env: 'qa',
        reason: 'No need',
        isUnpaid: false,
        isPreAuth: false,
        ...how,
      }),
    );
    await waitFor(() => expect(slice().cancellation.loading).toBe(false));
    return backend.received('/cancel')[0];
  }

  test.each([
    [{ isUnpaid: true }, { reason: 'No need' }],
    [
      { isUnpaid: true, isPreAuth: true },
      { marketplaceOrderIds: ['TOVAKQOR1000130-1-1P'], reason: 'No need' },
    ],
  ])('a cancellation with %j sends %j', async (how, body) => {
    expect(JSON.parse((await cancel('#1000130', how))?.body ?? '')).toEqual(body);
    expect(slice().cancellation.cancelled).toBe(true);
  });

  test('each failed cancellation shows a message, and the Redux store records that an order is already being packed', async () => {
    const messages = flashMessages();
    await cancel('#1000126');
    expect([slice().cancellationError.error, messages.length]).toEqual([undefined, 1]);
    await cancel('#1000128');
    expect(slice().cancellationError.error).toBe(true);
    expect(messages.at(-1)?.message).toMatch(/in the packing process/);
  });

  test.each([
    [0, true],
    [20000, true],
    [400, false],
    [503, false],
  ])('a reply with the code %d counts as a success: %s', async (statusCode, isDone) => {
    const messages = flashMessages();
    backend.fault({ on: '/cancel', reply: { statusCode } });
    await cancel('#1000130');
    expect([slice().cancellation.cancelled, messages.length]).toEqual([isDone, isDone ? 0 : 1]);
  });

  test('a cancellation succeeds if the order was already cancelled on another device', async () => {
    const messages = flashMessages();
    cancelOrders(ordersNamed('#1000130'), 'Ordered twice');
    await cancel('#1000130');
    expect([slice().cancellation.cancelled, messages]).toEqual([true, []]);
  });

  test("a cancellation updates the lists, even if the order can't be loaded again", async () => {
    app.dispatch(getOrderListAction({}));
    await listIsSettled();
    const order = await open('#1000129');
    backend.fault({ on: 'getOrderDetails', drop: true });
    const accessToken = app.getState().account.data.accessToken ?? '';
    const request = { accessToken, env: 'qa', reason: 'No need', isUnpaid: false, isPreAuth: false };
    app.dispatch(cancelUnPaidOrderAction({ ...request, order }));
    const row = () => slice().tabs.lists.all?.orders?.find(({ orderName }) => orderName === '#1000129');
    await waitFor(() => expect(row()?.status).toBe('cancelled'));
  });

  test('a cancellation gives back the points that paid for the order', async () => {
    const cardNumber = cardsOf(customers[0])[0]?.cardNumber ?? '';
    const { orderName } = placeOrder({ ...PURCHASE, payment: { channel: 'Bank Transfer', state: 'paid' } });
    bookPurchase(cardNumber, ordersNamed(orderName), { pointsUsed: 40, pointsEarned: 0 });
    expect(await succeeds(getCustomerLoyaltyPointsCountAction())).toBe(true);
    const before = selectLoyaltyPoints(app.getState());
    await cancel(orderName);
    await waitFor(() => expect(selectLoyaltyPoints(app.getState())).toBe(before + 40));
  });

  test("the order's name is encoded, so that it can't change the path of the URL", async () => {
    expect((await cancel('#1000130', { orderName: '#../x?' }))?.url.pathname).toBe(
      '/marketplace/api/v1/order/..%2Fx%3F/cancel',
    );
  });
});

test.each([true, false])(
  'ordering again adds the products that are in stock and reports success (quantity limits: %s)',
  async (hasLimits) => {
    setRemoteValues({
      [MAX_PRODUCT_QUANTITY_PER_ORDER_ENABLED]: hasLimits,
      [BC_APP_BULK_UPDATE_FAV_ODR_HISTORY]: true,
    });
    await chooseLocation();
    const items = toOrderLines((await open('#1000126')).lineItemsV2);
    const messages = flashMessages();
    expect(await succeeds(addOrderItemsToBasketAction({ items }))).toBe(true);
    await waitFor(() => expect(basketQuantities()).toEqual({ 13101: 4, 11101: 6, 11304: 2, 32201: 4 }));
    expect(messages.map(({ message }) => message)).not.toContain('Items successfully added to the basket');
    expect(app.seen(trackBulkEventAction).map(({ payload }) => payload.basketLineItem?.length)).toEqual(
      hasLimits ? [4] : [],
    );
  },
);
