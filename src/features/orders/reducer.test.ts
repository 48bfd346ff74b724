import { stateAfter } from '@test/stateAfter';
import * as actions from './actions';
import { OrderListStatus } from './constants';
import { selectRecentOrdersList } from './selectors';

const { ALL, UNPAID } = OrderListStatus;
const reply = (status: OrderListStatus, orderName: string, page?: number) =>
  actions.setOrderListAction({ status, page, data: { orders: [{ orderName }] } });

test.each([
  [2, ['#1', '#2'], 2],
  [1, ['#2'], 1],
  [0, ['#2'], 1],
  [undefined, ['#2'], 1],
])('page %s leaves the orders %j', (page, names, storedPage) => {
  const { lists } = stateAfter(
    reply(ALL, '#9'),
    reply(UNPAID, '#1'),
    actions.setOrderListLoadingAction({ status: UNPAID, loading: true }),
    reply(UNPAID, '#2', page),
  ).order.tabs;
  expect(lists.unpaid).toEqual({
    orders: names.map((orderName) => ({ orderName })),
    pageInfo: { page: storedPage },
    loading: true,
  });
  expect(lists.all?.orders).toEqual([{ orderName: '#9' }]);
});

test('the recent orders are the first of all orders, and none before the first reply', () => {
  expect(selectRecentOrdersList(stateAfter(reply(ALL, '#1'), reply(ALL, '#2', 2)), 1)).toEqual([
    { orderName: '#1' },
  ]);
  expect(
    selectRecentOrdersList(stateAfter(actions.setOrderListLoadingAction({ status: ALL, loading: true })), 5),
  ).toEqual([]);
});
