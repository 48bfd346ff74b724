import { stateAfter } from '@test/stateAfter';
import * as actions from './actions';
import { OrderListStatus } from './constants';
import { selectRecentOrdersList } from './selectors';
import type { OrderDetailsRecord } from './types';

const { ALL, UNPAID, BEING_PREPARED } = OrderListStatus;
const reply = (status: OrderListStatus, orderName: string, page?: number) =>
  actions.setOrderListAction({ status, page, data: { orders: [{ orderName }] } });

test.each([
  [2, ['#1', '#2'], 2],
  [1, ['#2'], 1],
  [0, ['#2'], 1],
  [undefined, ['#2'], 1],
])('after page %s is loaded, the list has the orders %j', (page, names, storedPage) => {
  const { lists } = stateAfter(
    reply(ALL, '#9'),
    reply(UNPAID, '#1'),
    actions.setOrderListLoadingAction({ status: UNPAID, standing: 'loading' }),
    reply(UNPAID, '#2', page),
  ).order.tabs;
  expect(lists.unpaid).toMatchObject({
    orders: names.map((orderName) => ({ orderName })),
    pageInfo: { page: storedPage },
    standing: 'loading',
  });
  expect(lists.all?.orders).toEqual([{ orderName: '#9' }]);
});

describe('storing a loaded order', () => {
  const state = (order: OrderDetailsRecord) =>
    stateAfter(
      actions.setOrderListAction({
        status: ALL,
        data: {
          orders: [
            { orderName: '#1', orderNumber: 'A', status: UNPAID },
            { orderName: '#2', orderNumber: 'B' },
          ],
          totalAmounts: [
            { status: UNPAID, amount: 3 },
            { status: BEING_PREPARED, amount: 0 },
          ],
        },
      }),
      actions.setOrderListAction({
        status: UNPAID,
        data: {
          orders: [{ orderName: '#1', orderNumber: 'A', status: UNPAID }],
          totalAmounts: [
            { status: UNPAID, amount: 3 },
            { status: BEING_PREPARED, amount: 0 },
          ],
        },
      }),
      actions.setOrderDetailsV2Action(order),
    ).order.tabs;

  test('the rows of the order are updated, and the tab that no longer matches its status loses its row', () => {
    const { lists, totalAmounts } = state({
      orderName: '#1',
      miraklOrderNumber: 'A',
      status: BEING_PREPARED,
      payment: { paid: true },
    });
    expect(lists.all?.orders).toMatchObject([
      { orderName: '#1', status: BEING_PREPARED, paymentStatus: 'PAID' },
      { orderName: '#2' },
    ]);
    expect(lists.unpaid?.orders).toEqual([]);
    expect(totalAmounts.map(({ amount }) => amount)).toEqual([2, 1]);
  });

  test('the displayed order is not replaced by the order of another seller from the same purchase', () => {
    const { currentV2 } = stateAfter(
      actions.getOrderDetailsV2Action({ orderName: '#1', miraklOrderNumber: 'A' }),
      ...['A', 'C'].map((miraklOrderNumber) =>
        actions.setOrderDetailsV2Action({ orderName: '#1', miraklOrderNumber }),
      ),
    ).order;
    expect(currentV2?.miraklOrderNumber).toBe('A');
  });

  test('the row of another seller from the same purchase is not updated', () => {
    const { lists } = state({ orderName: '#1', miraklOrderNumber: 'C', status: BEING_PREPARED });
    expect(lists.unpaid?.orders).toHaveLength(1);
  });
});

test('the newest orders are added above a longer list, and the paid orders of a purchase replace their merged row', () => {
  const orders = (...numbers: string[]) => numbers.map((orderNumber) => ({ orderNumber }));
  const numbersAfter = (...newest: string[]) =>
    stateAfter(
      actions.setOrderListAction({ status: ALL, data: { orders: orders('N4N5', 'N3') } }),
      actions.setOrderListAction({ status: ALL, page: 2, data: { orders: orders('N2', 'N1') } }),
      actions.setOrderListAction({ status: ALL, isLimited: true, data: { orders: orders(...newest) } }),
    ).order.tabs.lists.all?.orders?.map(({ orderNumber }) => orderNumber);
  expect(numbersAfter('N6', 'N4', 'N5')).toEqual(['N6', 'N4', 'N5', 'N3', 'N2', 'N1']);
  expect(numbersAfter('N9', 'N8')).toEqual(['N9', 'N8']);
  expect(numbersAfter('N6', '', 'N4N5')).toEqual(['N6', '', 'N4N5', 'N3', 'N2', 'N1']);
});

test('the recent orders are the first ones of all orders, and empty before the first reply', () => {
  expect(selectRecentOrdersList(stateAfter(reply(ALL, '#1'), reply(ALL, '#2', 2)), 1)).toEqual([
    { orderName: '#1' },
  ]);
  expect(
    selectRecentOrdersList(
      stateAfter(actions.setOrderListLoadingAction({ status: ALL, standing: 'loading' })),
      5,
    ),
  ).toEqual([]);
});
