import { customers } from '@backend/data/customers';
import { remoteValues } from '@backend/data/remoteValues';
import { addressesOf } from '@backend/services/addresses/addressBook';
import { basketOf, basketQuantities } from '@backend/services/basket/baskets';
import { priceBasket } from '@backend/services/basket/prices';
import { reservedSlots } from '@backend/services/basket/reservations';
import { KITCHEN_CARD } from '@backend/services/loyalty/history';
import { balanceOf } from '@backend/services/loyalty/ledger';
import { papersOf } from '@backend/services/members/papers';
import { ordersNamed } from '@backend/services/orders/book';
import { backend } from '@test/backend';
import { catchNavigation, sampleProducts, soon, startShopping } from '@test/basket';
import { sleep } from '@/configuration/utilities/sleep';
import { submitUserServiceAddressAction } from '@/features/account/actions';
import { addBasketItemAction } from '@/features/basket/actions';
import {
  onPressSubmitPoints,
  onPressSubmitVoucher,
} from '@/features/basket/containers/BasketV4/voucherHandlers';
import { refreshBasket } from '@/features/basket/refreshBasket';
import { readBasket } from '@/features/basket/storedBasket';
import { createCheckoutV2Action } from '@/features/checkout/actions';
import { setUploadFileAction } from '@/features/membership/actions';
import { UploadingFile } from '@/features/membership/types';
import { cancelUnPaidOrderAction } from '@/features/orders/actions';

type App = Awaited<ReturnType<typeof startShopping>>;
type Product = ReturnType<typeof sampleProducts>[number];

type Step = {
  /** The request that writes. */
  on: string;
  tap(app: App): unknown;
  /** What the service holds and the app shows once the step was done exactly once. */
  expectDoneOnce(app: App): void;
};

const [malee] = customers;
const RICE = '31102';
const ORDER = '#1000129';
const [milk] = sampleProducts(({ id }) => id === '21104') as [Product];

const STALL = {
  firstName: 'Nok',
  address1: '7 Market Lane',
  mobile: '0812345678',
  zip: '10240',
  province_id: '10',
  district_id: '1006',
  subDistrict_id: '100601',
  country: 'Thailand',
  isDefault: false,
  user_latitude: 13.7,
  user_longitude: 100.6,
};

let navigate: ReturnType<typeof catchNavigation>;
beforeEach(() => {
  navigate = catchNavigation();
});
afterEach(() => jest.restoreAllMocks());

const totals = () => [priceBasket(basketOf()).total, readBasket().basket.prices?.totalFinalPriceToPay];

const STEPS: Record<string, Step> = {
  'adding a product': {
    on: '/v5/preview',
    tap: (app) =>
      app.dispatch(
        addBasketItemAction({
          item: { productId: milk.id, variantId: '', quantity: 2, productDetails: milk },
        }),
      ),
    expectDoneOnce(app) {
      expect(basketQuantities()).toEqual({ [RICE]: 6, [milk.bareId]: 2 });
      expect(Object.values(app.quantities())).toHaveLength(2);
    },
  },
  'saving an address': {
    on: 'createUserAddress',
    tap: (app) => app.dispatch(submitUserServiceAddressAction({ address: STALL })),
    expectDoneOnce(app) {
      expect(addressesOf(malee).map(({ id }) => id)).toEqual(['5001', '5002', '6001']);
      expect(app.getState().account.address.defaultAddress?.id).toBe('6001');
    },
  },
  'applying a voucher': {
    on: 'updateBasket',
    tap: () => onPressSubmitVoucher('save50', () => {}),
    expectDoneOnce: () => expect(totals()).toEqual([1049.5, 1049.5]),
  },
  'applying points': {
    on: 'updateBasket',
    tap: () => onPressSubmitPoints('200', () => {}),
    expectDoneOnce() {
      expect(totals()).toEqual([899.5, 899.5]);
      // Only the order takes them.
      expect(balanceOf(KITCHEN_CARD)).toBe(2480);
    },
  },
  'checking out': {
    on: '/checkout/',
    tap: (app) => app.dispatch(createCheckoutV2Action({ isOnAuthorised: false })),
    expectDoneOnce() {
      expect(navigate.mock.calls).toEqual([['WebView', expect.anything()]]);
      expect(reservedSlots().length).toBeLessThan(2);
    },
  },
  'cancelling an order': {
    on: '/cancel',
    tap: (app) =>
      app.getState().order.cancellation.cancelled ||
      app.dispatch(
        cancelUnPaidOrderAction({
          accessToken: app.getState().account.data.accessToken ?? '',
          order: { orderName: ORDER, miraklOrderNumber: ordersNamed(ORDER)[0]?.number },
          env: 'qa',
          reason: 'No need',
          isUnpaid: false,
          isPreAuth: false,
        }),
      ),
    expectDoneOnce(app) {
      expect(ordersNamed(ORDER)).toMatchObject([{ status: 'cancelled', refunds: [expect.anything()] }]);
      expect([app.getState().order.cancellation.cancelled, app.texts()]).toEqual([true, []]);
    },
  },
  'uploading a document': {
    on: '/upload',
    tap: (app) =>
      app.dispatch(
        setUploadFileAction({
          file: { name: 'a.pdf', uri: 'a.pdf', type: 'application/pdf' },
          type: UploadingFile.PORPOR_20,
        }),
      ),
    expectDoneOnce(app) {
      expect(papersOf(malee).filter(({ documentType }) => documentType === 'PORPOR_20')).toHaveLength(1);
      expect(app.shown.at(-1)?.type).toBe('success');
    },
  },
};

/** Waits until the store has rested for a while. */
async function rest(app: App) {
  for (let seen = -1; seen < app.actions.length; await sleep(250)) seen = app.actions.length;
}

async function start() {
  const app = await startShopping({ remote: remoteValues, basket: { [RICE]: 6 } });
  await new Promise((onCallback) => refreshBasket({ onCallback }));
  return app;
}

describe.each(Object.entries(STEPS))('%s is done once', (name, { on, tap, expectDoneOnce }) => {
  test('after a double tap', async () => {
    const app = await start();
    tap(app);
    tap(app);
    await rest(app);
    await soon(() => expectDoneOnce(app));
  });

  test('when the reply is lost and the customer tries again', async () => {
    const app = await start();
    backend.fault({ on, loseReply: true, times: 1 });
    tap(app);
    await rest(app);
    expect(app.shown.filter(({ type }) => type === 'success')).toEqual([]);
    // That request is safe to repeat, and the app does so by itself.
    if (name !== 'checking out') tap(app);
    await rest(app);
    await soon(() => expectDoneOnce(app));
  });
});
