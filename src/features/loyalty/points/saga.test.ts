import { KITCHEN_CARD } from '@backend/services/loyalty/history';
import { bookPoints, ledgerOf } from '@backend/services/loyalty/ledger';
import type { UnknownAction } from '@reduxjs/toolkit';
import { backend } from '@test/backend';
import { flashMessages } from '@test/flashMessages';
import { signIn } from '@test/session';
import { startStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { GET_LEDGER_POINTS_LISTV2 } from '@/configuration/flags/flagKeys';
import { resultOf } from '@/core/outcomes';
import { setLoadingAction } from '@/features/app/actions';
import { updateBasketV4Action } from '@/features/basket/actions';
import { checkForExistingTovakIdAction, setMembershipCardsAction } from '@/features/membership/actions';
import { setRemoteValues } from '@/platform/remoteConfig/index.fake';
import * as actions from '../actions';
import { LEDGER_FILTER_NAME } from '../constants';
import type { LedgerView } from '../types';
import { formatCardNumber } from './formatCardNumber';

const { ALL, EARNED } = LEDGER_FILTER_NAME;

async function start({ isPaged = true } = {}) {
  setRemoteValues({ [GET_LEDGER_POINTS_LISTV2]: isPaged });
  const app = await startStore();
  await signIn(app);
  const loyalty = () => app.getState().loyalty;

  async function run(action: UnknownAction) {
    app.dispatch(action);
    await waitFor(
      () => {
        const { data, allLedgerList, creditLedgerList, getTaxDocument } = loyalty();
        expect([
          data.loading,
          allLedgerList.loading,
          allLedgerList.loadingMore,
          creditLedgerList.loadingMore,
          getTaxDocument.loading,
        ]).not.toContain(true);
      },
      { interval: 5 },
    );
  }
  const loadLedger = (page: number, type = ALL) => run(actions.getLoyaltyPointsHistoryAction({ page, type }));
  return { ...app, loyalty, run, loadLedger };
}

const entriesOf = ({ ledgerList }: LedgerView) => ledgerList.flatMap((month) => month.ledgerPointList);
/** The number of ledger entries of the last twelve months. Exactly one entry is older. */
const entriesOfTheYear = () => ledgerOf(KITCHEN_CARD).length - 1;

test('keeps the loaded points if the service refuses the next request', async () => {
  const { run, loyalty } = await start();
  await run(actions.getCustomerLoyaltyPointsCountAction());
  backend.fault({ on: 'getUserPoints', status: 400 });
  await run(actions.getCustomerLoyaltyPointsCountAction());
  expect(loyalty().data.points).toBe(2480);
  expect(loyalty().expiringPointsList.expiringPoints).toMatchObject([{ points: 248 }, { points: 49 }]);
});

test('merges ledger pages by month, lists each entry once, and ends at an empty page', async () => {
  const { loadLedger, loyalty } = await start();
  const expected = entriesOfTheYear();
  await loadLedger(1);
  // A new entry moves the last entry of the first page to the second page.
  bookPoints(KITCHEN_CARD, { points: 5 });
  await loadLedger(2);
  expect(loyalty().allLedgerList.isLimitReached).toBe(false);
  await loadLedger(3);

  const { allLedgerList } = loyalty();
  const times = entriesOf(allLedgerList).map((entry) => entry.created_at);
  expect(times).toHaveLength(expected);
  expect(times).toEqual([...times].sort().reverse());
  expect(allLedgerList.isLimitReached).toBe(true);
  expect(backend.received('getPointHistoryV2')[0]?.variables).toMatchObject({
    type: '',
    page: 1,
    size: 30,
    month: expect.stringMatching(/^\d\d$/),
  });
});

test.each([null, { ledgerPointList: null }])('no page follows the reply %j', async (getPointHistoryV2) => {
  const { loadLedger, loyalty } = await start();
  backend.fault({ on: 'getPointHistoryV2', reply: { data: { getPointHistoryV2 } } });
  await loadLedger(1);
  expect(loyalty().allLedgerList.isLimitReached).toBe(true);
});

test.each([1, 2])('keeps the list and its page number if page %i is refused', async (page) => {
  const { loadLedger, loyalty } = await start();
  await loadLedger(1, EARNED);
  const before = loyalty().creditLedgerList;
  backend.fault({ on: 'getPointHistoryV2', status: 400 });
  await loadLedger(page, EARNED);
  expect(loyalty().creditLedgerList).toEqual(before);
});

test('without paging, leaves out a refused month, and lists pending points only under "All"', async () => {
  const { run, loyalty } = await start({ isPaged: false });
  const pending = bookPoints(KITCHEN_CARD, { points: 5, isPending: true });
  await run(actions.getLoyaltyPointsHistoryAction());
  const [all, earned, used] = [
    loyalty().allLedgerList,
    loyalty().creditLedgerList,
    loyalty().debitLedgerList,
  ].map(entriesOf);
  expect(all).toHaveLength(entriesOfTheYear());
  expect(all?.filter((entry) => ![...(earned ?? []), ...(used ?? [])].includes(entry))).toMatchObject([
    { id: pending.id },
  ]);
  expect(used?.every(({ debit }) => debit)).toBe(true);

  backend.fault({ on: 'getPointHistory', status: 400, times: 1 });
  await run(actions.getLoyaltyPointsHistoryAction());
  expect(loyalty().allLedgerList.ledgerList).toHaveLength(11);

  backend.fault({ on: 'getPointHistory', status: 400 });
  await run(actions.getLoyaltyPointsHistoryAction());
  expect(loyalty().allLedgerList.ledgerList).toHaveLength(11);
});

test.each([
  [[{ message: 'No', extensions: { code: 'DOCUMENT_S3_NOT_FOUND' } }], 'warning', /^File not found/],
  [[{ message: 'No' }], 'danger', /try to download again/],
  [undefined, 'danger', /try to download again/],
])('a tax document with the errors %j shows a message of type "%s"', async (errors, type, message) => {
  await start();
  const shown = flashMessages();
  backend.fault({ on: 'getTaxDocument', reply: { data: { getTaxDocument: null }, errors } });
  expect(await resultOf(actions.getTaxDocumentAction({ ledgerId: '1' }))).toBeUndefined();
  expect(shown.at(-1)).toMatchObject({ type, message: expect.stringMatching(message) });
});

test.each([
  ['250', 250],
  ['0', undefined],
  ['many', undefined],
])('points typed as "%s" are applied to the basket as %s', async (points, loyaltyPoints) => {
  const app = await start();
  const before = app.seen(setLoadingAction).length;
  app.dispatch(actions.redeemPointsAction({ points }));
  expect(app.seen(updateBasketV4Action).map(({ payload }) => payload)).toEqual([{ loyaltyPoints }]);
  expect(
    app
      .seen(setLoadingAction)
      .slice(before)
      .map(({ payload }) => payload),
  ).toEqual([true]);
});

test.each([
  [true, 'picked'],
  [false, 'default'],
])(
  'when the cards are loaded (customer has picked one: %s), the checkout uses the %s card',
  async (isPicked, id) => {
    const app = await start();
    const card = (name: string) => ({
      id: name,
      cardNumber: '1',
      isLinked: true,
      isDefault: name === 'default',
    });
    app.dispatch(actions.setMemberCardForCheckoutAction(card('picked')));
    app.dispatch(actions.setUserSelectCardForCheckoutAction(isPicked));
    app.dispatch(checkForExistingTovakIdAction());
    app.dispatch(setMembershipCardsAction([card('picked'), card('default')]));
    expect(app.getState().points.data.memberCardForCheckout?.id).toBe(id);
  },
);

test.each([
  ['00100100100116999', '00 1001001 00 116'],
  ['12-345', '12 345'],
  ['12', '12'],
  [undefined, ''],
])('formats the card number %s as "%s"', (text, shown) => {
  expect(formatCardNumber(text)).toBe(shown);
});

test('loads two tax documents that are requested at the same time', async () => {
  const app = await start();
  backend.fault({
    on: 'getTaxDocument',
    reply: { data: { getTaxDocument: { signedUrl: 'https://x', documentId: '7' } } },
  });
  const documents = ['1', '2'].map((ledgerId) => resultOf(actions.getTaxDocumentAction({ ledgerId })));
  expect(await Promise.all(documents)).toMatchObject([{ documentId: '7' }, { documentId: '7' }]);
  expect(app.loyalty().getTaxDocument.loading).toBe(false);
});
