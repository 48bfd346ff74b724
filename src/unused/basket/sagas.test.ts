import { customers } from '@backend/data/customers';
import { basketQuantities } from '@backend/services/basket/baskets';
import { reservationOf } from '@backend/services/basket/reservations';
import { sampleProducts, soon, startShopping, writeBasket } from '@test/basket';
import { outcomeOf } from '@/core/outcomes';
import { getBasketV5Action, setStockReservationAction } from '@/features/basket/actions';
import { readBasket } from '@/features/basket/storedBasket';
import { requestCheckoutAction } from '@/features/checkout/actions';
import * as actions from './actions';
import { unusedBasketSagas } from './sagas';

type Product = ReturnType<typeof sampleProducts>[number];

const [rice] = sampleProducts() as [Product];
const [scarce, alsoScarce] = sampleProducts(({ traits }) => traits.has('scarce')) as [Product, Product];
const [soldOut] = sampleProducts(({ traits }) => traits.has('soldout')) as [Product];

async function start(basket: Record<string, number>) {
  const app = await startShopping({ basket, sagas: unusedBasketSagas });
  await outcomeOf(getBasketV5Action());
  return app;
}

test('a stock reservation can be renewed and cancelled', async () => {
  const app = await start({ [rice.bareId]: 3 });
  app.dispatch(actions.createStockReservationAction());
  await soon(() => expect(app.seen(setStockReservationAction)).toHaveLength(1));

  app.dispatch(actions.validateStockReservationAction());
  await soon(() => expect(app.seen(setStockReservationAction)).toHaveLength(2));
  expect(app.getState().stock.lookupResponse).toHaveLength(1);

  app.dispatch(actions.cancelStockReservationAction());
  await soon(() => expect(app.getState().stock.reservationId).toBeNull());
  expect(reservationOf(customers[0])).toBeUndefined();
});

test('a quantity that is higher than the stock is reduced to the stock', async () => {
  const app = await start({ [scarce.bareId]: 9, [rice.bareId]: 9, [alsoScarce.bareId]: 5 });
  app.dispatch(actions.verifyBasketItemsQuantityAction());
  await soon(() =>
    expect(app.quantities()).toEqual({ [scarce.bareId]: 4, [rice.bareId]: 9, [alsoScarce.bareId]: 4 }),
  );
});

test("products that can't be bought are removed before the checkout", async () => {
  const app = await start({ [rice.bareId]: 40, [soldOut.bareId]: 2 });
  const { basket } = readBasket();
  writeBasket({ basket: { ...basket, items: [...basket.items, ...basket.mappedUnavailableItems] } });
  app.dispatch(actions.removeUnavailableItemsAction());

  expect(readBasket().basket.items).toHaveLength(1);
  expect(app.seen(requestCheckoutAction)).toHaveLength(1);
  await soon(() => expect(basketQuantities()).toEqual({ [rice.bareId]: 40 }));
});
