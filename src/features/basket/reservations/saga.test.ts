import { setStock } from '@backend/data/catalogue/stock';
import { customers } from '@backend/data/customers';
import { reservationOf, reservedSlots, reserveSlot } from '@backend/services/basket/reservations';
import { createAction } from '@reduxjs/toolkit';
import { backend } from '@test/backend';
import { soon, startShopping } from '@test/basket';
import { endLogoutRequest } from '@/clients/logoutRequest';
import { checkAppErrorAction } from '@/core/actions';
import { outcomeOf } from '@/core/outcomes';
import { onEvery } from '@/core/watchers';
import { crashReports } from '@/platform/crashReports';
import * as actions from '../actions';
import { stockReservationSaga } from './saga';

const RICE = '31102';
const POT = '81101';

const checkOut = createAction('CHECK_OUT');

async function reserve(arrange?: () => unknown) {
  const sagas = [onEvery(checkOut, stockReservationSaga)];
  const app = await startShopping({ basket: { [RICE]: 3, [POT]: 1 }, sagas });
  await outcomeOf(actions.getBasketV5Action());
  arrange?.();
  app.dispatch(checkOut());
  await soon(() =>
    expect([...app.seen(actions.setStockReservationAction), ...app.seen(checkAppErrorAction)]).toHaveLength(
      1,
    ),
  );
  return app;
}

afterEach(() => {
  endLogoutRequest();
  jest.restoreAllMocks();
});

test('each line is reserved at its own store', async () => {
  await reserve();
  expect(reservationOf(customers[0])?.lines).toMatchObject([
    { productId: RICE, quantity: 3, storeCode: '01' },
    { productId: POT, quantity: 1, storeCode: '3P2041' },
  ]);
});

const SHORT = [expect.stringContaining('insufficient stock'), expect.stringContaining('have been updated')];

test.each([
  ['too little stock', () => setStock(RICE, 2), SHORT],
  [
    'a reply without a result',
    () => backend.fault({ on: 'reservationCreate', reply: { data: { reservationCreate: null } } }),
    [expect.stringContaining('try again')],
  ],
])('%s stops the checkout, and no reservation is stored', async (_, arrange, texts) => {
  const app = await reserve(arrange);
  expect(app.seen(checkAppErrorAction)).toHaveLength(1);
  expect(app.texts()).toEqual(texts);
  expect(app.getState().stock.reservationId).toBeNull();
});

test("a delivery slot is cancelled; if the service can't be reached, the slot's id stays stored for another try", async () => {
  const recorded = jest.spyOn(crashReports, 'recordError');
  const app = await startShopping();
  const id = reserveSlot(customers[0]);
  app.dispatch(actions.setSlotReservationAction({ id }));

  const mend = backend.fault({ on: '/marketplace/', drop: true });
  // The pauses between the tries are random, and may take nine seconds in total. The mock makes them short.
  const random = jest.spyOn(Math, 'random').mockReturnValue(0.01);
  app.dispatch(actions.cancelSlotReservationAction());
  await soon(() => expect(recorded).toHaveBeenCalled());
  random.mockRestore();
  expect(app.getState().slotReservation.id).toBe(id);

  mend();
  app.dispatch(actions.cancelSlotReservationAction());
  await soon(() => expect(app.getState().slotReservation).toEqual({}));
  expect(reservedSlots()).toEqual([]);
});
