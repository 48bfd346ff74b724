import { setStock } from '@backend/data/catalogue/stock';
import { customers } from '@backend/data/customers';
import { basketOf, basketQuantities, fillBasket, limitPerOrder } from '@backend/services/basket/baskets';
import { favouriteListsOf } from '@backend/services/favourites';
import { backend } from '@test/backend';
import { catchNavigation, sampleProducts, soon, startShopping } from '@test/basket';
import { endLogoutRequest } from '@/clients/logoutRequest';
import * as flags from '@/configuration/flags/flagKeys';
import { BC_BASKET_SIZE_THRESHOLD } from '@/configuration/flags/valueKeys';
import { outcomeOf, succeeds } from '@/core/outcomes';
import { setAppMode } from '@/features/app/actions';
import { AppMode } from '@/features/app/types';
import { setStoreCodesAction } from '@/features/location/actions';
import { selectProductsQuantityLimitList } from '@/features/product/selectors';
import * as actions from '../actions';
import { newBasketLine } from '../hooks/useChangeBasketQuantity';
import { readBasket } from '../storedBasket';

type App = Awaited<ReturnType<typeof startShopping>>;
type Product = ReturnType<typeof sampleProducts>[number];

const products = sampleProducts() as [Product, Product, Product];
const [rice, oil, salt] = products.map(({ bareId }) => bareId) as [string, string, string];
/** No express store sells this product. */
const [fridge] = sampleProducts(
  ({ traits, seller }) => traits.has('bulky') && !traits.has('soldout') && !seller,
).map(({ bareId }) => bareId) as [string];
const BULK = { [flags.BC_APP_BULK_UPDATE_FAV_ODR_HISTORY]: true };
const LIGHT = { [flags.BC_ENABLE_BASKET_LIGHT]: true };

function addGroup(quantities: Record<string, number>) {
  const items = Object.entries(quantities).map(([productId, quantity]) => ({ productId, quantity }));
  return succeeds(actions.addBasketItemsActionV2({ items }));
}

const read = () => succeeds(actions.getBasketV5Action());

afterEach(() => {
  endLogoutRequest();
  jest.restoreAllMocks();
});

describe.each([
  ['all at once', BULK],
  ['line by line', {}],
  ['line by line into the light basket', LIGHT],
])('a group of products added %s', (_, remote) => {
  test('is added to the basket of the service, including products that the app has not loaded', async () => {
    const app = await startShopping({ remote, basket: { [rice]: 3 } });
    fillBasket({ [salt]: 1 });
    expect(await addGroup({ [rice]: 2, [oil]: 1 })).toBe(true);

    const wanted = { [rice]: 5, [salt]: 1, [oil]: 1 };
    await soon(() => expect([basketQuantities(), app.quantities()]).toEqual([wanted, wanted]));
    await soon(() => expect(app.getState().app.basketLoading).toBe(false));
  });

  test("is added at this phone's store, even if another phone has moved the empty basket to a different one", async () => {
    await startShopping({ remote });
    basketOf().storeCodes = ['801'];
    expect(await addGroup({ [fridge]: 1 })).toBe(true);
    expect([basketQuantities(), basketOf().storeCodes]).toEqual([{ [fridge]: 1 }, ['01']]);
  });

  test("is not sent if the basket can't be loaded", async () => {
    const app = await startShopping({ remote, basket: { [rice]: 3 } });
    backend.fault({ on: '/v5/', status: 503, times: 1 });
    expect(await addGroup({ [oil]: 1 })).toBe(false);
    expect(app.texts()).toEqual([expect.stringContaining('Unable to update')]);
    expect(basketQuantities()).toEqual({ [rice]: 3 });
  });
});

test('after a limited quantity, the next products are still added, but not after a refused product', async () => {
  const app = await startShopping();
  limitPerOrder(rice, 4);
  setStock(oil, 0);
  expect(await addGroup({ [rice]: 9, [oil]: 9, [salt]: 9 })).toBe(false);

  await soon(() => expect(app.quantities()).toEqual({ [rice]: 4 }));
  expect(app.texts()).toEqual([
    expect.stringContaining('more than inventory'),
    'Product quantity limit reached/exceeded',
  ]);
  expect(selectProductsQuantityLimitList(app.getState()).list).toEqual([
    { productId: rice, maxQuantityAllowed: 4 },
  ]);
});

test('a group is added at the store for which it was chosen, even if the customer enters the express mode', async () => {
  const [bulky] = sampleProducts(({ traits }) => traits.has('bulky')) as [Product];
  const app = await startShopping();
  backend.fault({ on: '/v5/item', delayMs: 40 });
  const added = addGroup({ [rice]: 2, [bulky.bareId]: 1 });
  app.dispatch(setStoreCodesAction([{ storeCode: '801', name: 'Express' }]));
  app.dispatch(setAppMode(AppMode.express));
  expect([await added, basketQuantities()]).toEqual([true, { [rice]: 2, [bulky.bareId]: 1 }]);
});

test('if a group is too large for the basket, none of its products are added', async () => {
  const remote = { [flags.BC_RESTRICT_BASKET_SIZE]: true, [BC_BASKET_SIZE_THRESHOLD]: 2 };
  const app = await startShopping({ remote, basket: { [rice]: 1 } });
  expect(await addGroup({ [oil]: 1, [salt]: 1 })).toBe(false);
  expect(app.texts()).toEqual(['Unable to add more than 2 products to your basket']);
  expect(basketQuantities()).toEqual({ [rice]: 1 });
});

test.each([
  actions.addBasketItemsAction([{ productDetails: products[0], quantity: 2 }]),
  actions.addBasketItemsActionV2({ items: [{ productId: rice, quantity: 2 }] }),
])('if the service has not added the products, this is not reported as a success: $type', async (action) => {
  const app = await startShopping({ remote: BULK });
  backend.fault({ on: 'updateBasket', reply: { data: { basketUpdate: null } } });
  expect(await succeeds(action)).toBe(false);
  expect(app.texts()).toEqual([expect.stringContaining('Unable to update')]);
});

test.each([
  ['reply is lost', { loseReply: true }],
  [
    'reply lacks its lines',
    {
      change: ({ data }: { data: { basketUpdate: object } }) =>
        Object.assign(data.basketUpdate, { basketItems: null }) && undefined,
    },
  ],
])('if the %s, the whole basket is sent only once, and the new product is displayed', async (_, fault) => {
  await startShopping({ remote: BULK });
  backend.fault({ on: 'updateBasket', ...fault });
  expect(await addGroup({ [oil]: 1 })).toBe(true);
  expect(backend.received('updateBasket')).toHaveLength(1);
  expect(readBasket().basket.items).toMatchObject([{ quantity: 1 }]);
});

test('adding one pack right after a group does not lower the quantity from the group', async () => {
  await startShopping({ remote: BULK });
  const added = addGroup({ [oil]: 2 });
  const item = newBasketLine(products[1], 1);
  expect(await outcomeOf(actions.addBasketItemAction({ item }))).toMatchObject({ is: 'done' });
  expect([await added, basketQuantities()]).toEqual([true, { [oil]: 2 }]);
});

test('a second try adds only what the first try has not added, and one more press adds everything again', async () => {
  await startShopping();
  const group = { [rice]: 2, [oil]: 1 };
  setStock(oil, 0);
  expect(await addGroup(group)).toBe(false);
  setStock(oil, 50);
  expect([await addGroup(group), basketQuantities()]).toEqual([true, group]);
  await addGroup(group);
  expect(basketQuantities()).toEqual({ [rice]: 4, [oil]: 2 });
});

test('the older action also adds to the quantities in the basket', async () => {
  const app = await startShopping({ basket: { [rice]: 3 } });
  app.dispatch(actions.addBasketItemsAction([{ productDetails: products[0], quantity: 2 }]));
  await soon(() => expect(readBasket().basket.items).toMatchObject([{ productId: rice, quantity: 5 }]));
});

describe('a favourite list', () => {
  function addList(app: App) {
    const { id = '', items = new Map<string, number>() } = favouriteListsOf(customers[0])[0] ?? {};
    const shoppingListItems = sampleProducts((product) => items.has(product.id)).map((product) => ({
      id: product.bareId,
      quantity: items.get(product.bareId) ?? 0,
      product,
    }));
    app.dispatch(actions.addFavouriteItemsToBasketAction({ id, shoppingListItems }));
    return Object.fromEntries(items);
  }
  const opened = (params: object) => [
    'Basket',
    { screen: 'BasketMain', params: expect.objectContaining(params) },
  ];

  test.each([true, false])('is added and opens the basket (as a group: %s)', async (asGroup) => {
    const navigate = catchNavigation();
    const app = await startShopping({ remote: { [flags.MAX_PRODUCT_QUANTITY_PER_ORDER_ENABLED]: asGroup } });
    const quantities = addList(app);

    await soon(() => expect(navigate).toHaveBeenCalledWith(...opened({ isUnavailableProductsAdded: false })));
    expect(basketQuantities()).toEqual(quantities);
    expect(app.texts()).toEqual(['Items successfully added to the basket']);
  });

  test('is lowered to the stock, and the basket shows a notice', async () => {
    const navigate = catchNavigation();
    const [short = '', gone = ''] = favouriteListsOf(customers[0])[0]?.items.keys() ?? [];
    const app = await startShopping({ basket: { [short]: 2 } });
    setStock(short, 2);
    setStock(gone, 0);
    addList(app);

    const notices = {
      isExcessQuantityProductsAdded: true,
      isUnavailableProductsAdded: true,
      isAllAddedProductsUnavailable: false,
    };
    await soon(() => expect(navigate).toHaveBeenCalledWith(...opened(notices)));
    await soon(() => expect(basketQuantities()).toMatchObject({ [short]: 2, [gone]: 2 }));
    expect(app.texts()).toEqual([]);
  });

  test('does not count as added if none of its products can be delivered by express', async () => {
    const navigate = catchNavigation();
    const app = await startShopping({ remote: { [flags.MAX_PRODUCT_QUANTITY_PER_ORDER_ENABLED]: true } });
    app.dispatch(setAppMode(AppMode.express));
    const [product] = sampleProducts(({ traits }) => traits.has('bulky')) as [Product];
    const shoppingListItems = [{ id: product.bareId, quantity: 1, product }];
    app.dispatch(actions.addFavouriteItemsToBasketAction({ id: '1', shoppingListItems }));

    const notices = { isUnavailableProductsAdded: true, isAllAddedProductsUnavailable: true };
    await soon(() => expect(navigate).toHaveBeenCalledWith(...opened(notices)));
    expect([basketQuantities(), app.texts()]).toEqual([{}, []]);
  });

  test('is not added if there is no store', async () => {
    const app = await startShopping();
    app.dispatch(setStoreCodesAction([]));
    addList(app);
    await soon(() => expect(app.texts()).toEqual(['Something went wrong, please update zipcode']));
  });
});

describe('changes at the same time', () => {
  const remove = (app: App, productId: string) =>
    app.dispatch(actions.removeBasketItemAction({ productId, variantId: '' }));

  test('clearing the voucher does not restore a product that is being removed', async () => {
    const app = await startShopping({ basket: { [rice]: 3, [oil]: 1 } });
    await read();
    backend.fault({ on: '/v5/item', delayMs: 40 });
    remove(app, oil);
    app.dispatch(actions.clearVoucherAction());

    await soon(() => expect(app.seen(actions.updateBasketSuccessAction)).toHaveLength(1));
    expect(basketQuantities()).toEqual({ [rice]: 3 });
  });

  test('after a removal, the light basket is priced again, and the other line is still the same object', async () => {
    const app = await startShopping({ remote: LIGHT, basket: { [rice]: 3, [oil]: 1 } });
    await read();
    const [kept] = readBasket().basket.items;
    remove(app, oil);

    await soon(() => expect(readBasket().basket.items).toHaveLength(1));
    expect(readBasket().basket.items[0]).toBe(kept);
  });

  test('the basket counts as loading until a load after a change of store has ended', async () => {
    const app = await startShopping({ remote: LIGHT });
    const isLoading = () => app.getState().app.basketLoading;
    const moved = outcomeOf(actions.updateBasketStoreInfoAction()).then(isLoading);
    await read();
    expect([await moved, isLoading()]).toEqual([true, false]);
  });
});
