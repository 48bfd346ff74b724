import { customers } from '@backend/data/customers';
import { deleteAddress } from '@backend/services/addresses/addressBook';
import { basketOf, basketQuantities, emptyBasket } from '@backend/services/basket/baskets';
import { backend } from '@test/backend';
import { catchNavigation, sampleProducts, soon, startShopping } from '@test/basket';
import * as flags from '@/configuration/flags/flagKeys';
import { outcomeOf, succeeds } from '@/core/outcomes';
import { getAddressesAction } from '@/features/account/actions';
import { logoutAction } from '@/features/auth/actions';
import { getBasketV5Action } from '@/features/basket/actions';
import { setStoreCodesAction } from '@/features/location/actions';
import {
  handleProductDetailsModalIsHiddenAction,
  showProductDetailsModalAction,
} from '@/features/product/actions';
import * as actions from './actions';

type App = Awaited<ReturnType<typeof startShopping>>;
type Product = ReturnType<typeof sampleProducts>[number];

const MILK = { '21104': 2 };
const [chiller] = sampleProducts(({ id }) => id === '82201') as [Product];
const FAILED = /cannot proceed to checkout/;

let navigate: ReturnType<typeof catchNavigation>;
beforeEach(() => {
  navigate = catchNavigation();
});
afterEach(() => jest.restoreAllMocks());

const sent = () => backend.received('/checkout/').map(({ body }) => JSON.parse(body).variables);
const ended = (app: App) =>
  soon(() => expect(app.seen(actions.setCheckoutLoadingAction).at(-1)?.payload).toBe(false));

const checkOut = () => outcomeOf(actions.createCheckoutV2Action({ isOnAuthorised: false }));

describe('the basket’s checkout', () => {
  it('loads the address and its area if they are missing, and opens the checkout page', async () => {
    const app = await startShopping({ basket: MILK });
    const outcome = await checkOut();
    const { id, webUrl } = app.getState().checkout;
    expect(new URL(String(webUrl)).pathname).toBe(`/en/checkouts/${id}`);
    expect(outcome).toEqual({ is: 'done', result: id });
    expect(sent()[0].input).toEqual({
      zipCode: '10240',
      subDistrict: 'Khlong Chan',
      lang: 'en',
      shippingAddress: expect.objectContaining({ id: '5001', provinceCode: '10' }),
    });
    expect(navigate).toHaveBeenCalledWith(
      'WebView',
      expect.objectContaining({ type: 'checkout', headerTitle: 'basket.button.checkout' }),
    );

    app.dispatch(actions.requestCheckoutAction({ isOnAuthorised: false }));
    expect(navigate).toHaveBeenCalledTimes(2);
    expect(sent()).toHaveLength(1);
  });

  it('opens the standalone checkout site with an encoded id, and sends attributes of the basket', async () => {
    const remote = {
      [flags.BC_ENABLE_STANDALONE_CHECKOUT]: true,
      [flags.BC_ENABLE_CHECKOUT_CUSTOM_ATTRIBUTES]: true,
    };
    const app = await startShopping({ basket: MILK, remote });
    await outcomeOf(getBasketV5Action());
    backend.fault({
      on: '/checkout/',
      reply: { data: { createCheckoutV2: { id: 'a&b#c', checkoutURL: 'x/' } } },
    });
    await checkOut();
    expect(app.getState().checkout.webUrl).toMatch(/\/sites\/checkout\?checkoutId=a%26b%23c&locale=en-GB$/);
    expect(sent()[0].input.customAttributes).toEqual(
      expect.arrayContaining([
        { key: 'fe_type', value: 'SAC' },
        { key: 'basket_size', value: '1' },
        { key: 'basket_value', value: '1038' },
      ]),
    );
  });

  it.each([
    ['a store', (app: App) => app.dispatch(setStoreCodesAction([])), /please update zipcode/],
    ['a local address', () => ['5001', '5003'].map((id) => deleteAddress(customers[0], id)), FAILED],
  ])('shows a message and opens no page without %s', async (_, arrange, message) => {
    const app = await startShopping({ basket: MILK });
    arrange(app);
    expect(await checkOut()).toEqual({ is: 'done', result: false });
    expect(app.texts()).toEqual([expect.stringMatching(message)]);
    expect([sent(), navigate.mock.calls]).toEqual([[], []]);
  });

  it('shows a message when the service refuses the basket’s amount', async () => {
    const app = await startShopping({ basket: { '11203': 1 } });
    expect(await checkOut()).toEqual({ is: 'done', result: false });
    expect(app.texts()).toContain('Oops, something went wrong');
  });

  it('loads the addresses again after a refusal, in case one was deleted on another device', async () => {
    const app = await startShopping({ basket: MILK });
    await outcomeOf(getAddressesAction({ refresh: true }));
    deleteAddress(customers[0], '5001');
    await checkOut();
    expect(sent()).toHaveLength(1);
    await soon(() => expect(app.getState().account.address.defaultAddress?.id).toBe('5003'));
  });

  it('loads the basket again after a refusal, in case it was emptied on another device', async () => {
    const app = await startShopping({ basket: MILK });
    emptyBasket(basketOf());
    await checkOut();
    await soon(() => expect(app.quantities()).toEqual({}));
  });

  it('opens no checkout page after a logout', async () => {
    const app = await startShopping({ basket: MILK });
    backend.fault({ on: '/checkout/', delayMs: 100 });
    app.dispatch(actions.createCheckoutV2Action({ isOnAuthorised: false }));
    await soon(() => expect(sent()).toHaveLength(1));
    app.dispatch(logoutAction());
    await new Promise((resolve) => setTimeout(resolve, 300));
    expect(app.seen(actions.setCheckoutAction)).toEqual([]);
  });
});

describe('the direct checkout of one product', () => {
  it('buys the requested quantity, and puts the product into the basket', async () => {
    const app = await startShopping();
    const purchase = actions.createDirectCheckoutAction({ product: chiller, productQuantity: 2 });
    expect(await succeeds(purchase)).toBe(true);
    expect(sent()[0].basketItem).toEqual([{ productId: '82201', quantity: 2 }]);
    expect(app.getState().checkout.isDirectCheckout).toBe(true);
    await soon(() => expect(basketQuantities()).toEqual({ '82201': 2 }));
  });

  it('stops waiting and opens no page once the customer has closed the product', async () => {
    const app = await startShopping();
    app.dispatch(showProductDetailsModalAction({ productId: chiller.id }));
    let answer = () => {};
    backend.fault({ on: '/checkout/', until: new Promise<void>((end) => (answer = end)), times: 1 });
    const purchase = () => succeeds(actions.createDirectCheckoutAction({ product: chiller }));
    const isBought = purchase();
    await soon(() => expect(sent()).toHaveLength(1));
    app.dispatch(handleProductDetailsModalIsHiddenAction());
    expect(await isBought).toBe(false);
    expect(app.getState().checkout.loading).toBe(false);
    answer();
    expect(await purchase()).toBe(true);
    expect(navigate).toHaveBeenCalledTimes(1);
  });

  it.each([
    ['WebViewV2', { signedIn: false }],
    ['AddressList', { remote: { [flags.BC_ENABLE_ADDRESS_V2_INSTALMENT_FLOW]: true } }],
    [
      'Basket',
      {
        remote: {
          [flags.BC_ENABLE_ADDRESS_V2_INSTALMENT_FLOW]: true,
          [flags.BC_ENABLE_STANDALONE_BASKET]: true,
        },
      },
    ],
  ])('opens the screen %s before the checkout page if the app starts with %j', async (route, start) => {
    const app = await startShopping(start);
    app.dispatch(actions.createDirectCheckoutAction({ product: chiller }));
    await ended(app);
    expect(navigate.mock.calls).toEqual([[route, expect.anything()]]);
    expect(sent()).toEqual([]);
  });

  it('opens the address list if the customer has no default address', async () => {
    backend.fault({ on: 'getUserAddresses', reply: { data: { getUserAddresses: [] } } });
    const app = await startShopping();
    app.dispatch(actions.createDirectCheckoutAction({ product: chiller }));
    await ended(app);
    expect(navigate.mock.calls).toEqual([['AddressList', expect.anything()]]);
  });
});
