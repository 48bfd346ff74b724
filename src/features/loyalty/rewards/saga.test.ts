/*
 * Checks the loyalty requests from dispatched action to stored state, against a test backend that
 * can be told to fail. `start` gives each test a signed-in store, and `run` dispatches actions and
 * waits until loading has ended, so the checks after it see settled state. The tests cover codes,
 * rewards, paging of deals and buying of vouchers, including lost, empty and repeated requests.
 * The last group calls the voucher slot helpers directly, without a store.
 */
import { KITCHEN_CARD } from '@backend/services/loyalty/history';
import { balanceOf } from '@backend/services/loyalty/ledger';
import type { UnknownAction } from '@reduxjs/toolkit';
import { backend } from '@test/backend';
import { flashMessages } from '@test/flashMessages';
import { signIn } from '@test/session';
import { startStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { translator } from '@/localisation/translator';
import { Routes } from '@/navigation/routes';
import * as actions from '../actions';
import type { RewardCampaign, RewardVoucher } from '../types';
import { selectRequest } from './selectors';
import { canBuyVoucher, voucherSlots } from './vouchers/voucherSlots';

async function start() {
  const app = await startStore();
  await signIn(app);
  const shown = flashMessages();
  // `deals` and `loyalty` are functions so that each call reads the current state; a stored value
  // would be out of date after the next `run`.
  const deals = () => app.getState().loyaltyRewardsReducers;
  const loyalty = () => app.getState().loyalty;

  // Dispatches all actions before it waits, so two equal actions are under way together. The tests
  // for duplicate requests depend on this.
  async function run(...asked: UnknownAction[]) {
    asked.forEach((action) => void app.dispatch(action));
    await waitFor(
      () => {
        // Searches the whole text of the request records, so one request that is still loading
        // keeps the wait going.
        expect(JSON.stringify(app.getState().records)).not.toContain('loading');
        expect([app.getState().app.loading, loyalty().data.loading]).toEqual([false, false]);
      },
      { interval: 5 },
    );
  }
  // No `pageName` is given, so the reducer stores `sourceEvent` as the form that sent the code.
  const activate = (code: string, sourceEvent: string = Routes.BasketQorPointsPromotions) =>
    run(actions.activateWelcomeCampingKitAction({ code, sourceEvent }));
  return { app, run, activate, deals, loyalty, shown };
}

/**
 * Creates the action without dispatching it, so that `run` can send several at once.
 */
const buy = (campaignId: string) => actions.getRedeemVoucherAction({ campaignId });

test('if the service sends null instead of a list of deals, the list is empty and loading has not failed', async () => {
  const { app, run } = await start();
  // A null list without `errors` counts as an empty result. The paging test below sends null
  // together with `errors`, and there the request fails.
  const reply = { data: { fetchCampaignsClassifications: { totalRecords: 0, records: 0, campaigns: null } } };
  backend.fault({ on: 'fetchCampaignsClassifications', reply });
  await run(actions.getLoyaltyRewardsCampaignListAction(1));
  expect(selectRequest('deals')(app.getState())).toBe('loaded');
});

test('a correct code works once, and adds points and a reward', async () => {
  const { run, activate, loyalty } = await start();
  await activate('WELCOME100');
  expect(loyalty().welcomeCampaignKitReducer).toMatchObject({
    isShowWelcomeCampaignBanner: 'SUCCESS',
    campaignDetails: { campaignSlug: 'welcome' },
  });
  await activate('WELCOME100');
  expect(loyalty().welcomeCampaignKitReducer.isShowWelcomeCampaignBanner).toBe('DUPLICATE_ACTIVATION_ERROR');
  // The balance starts at 2480, so 2580 means that the code added 100 points once and the second
  // attempt added none.
  expect(loyalty().data.points).toBe(2580);
  await run(actions.getRewardsForRewardCenterAction());
  expect(loyalty().rewardsCenter.getRewards.map(({ name }) => name)).toEqual(['welcome', 'fresh', 'cafe']);
});

test.each([
  ['nonsense', 'INVALID_CODE'],
  ['TAKEN', 'CONFLICT_CODE_ERROR'],
  ['OTHERPHONE', 'INELIGIBLE_MOBILE_NUMBER'],
  ['ENDED', 'INACTIVE_CAMPAIGN'],
])('the code %s is refused as %s, and a message in the basket shows the reason', async (code, state) => {
  const { activate, loyalty, shown } = await start();
  await activate(code);
  const { isShowWelcomeCampaignBanner, responseMessage } = loyalty().welcomeCampaignKitReducer;
  expect(isShowWelcomeCampaignBanner).toBe(state);
  // The toast must carry the same text that the store keeps for the form.
  expect(shown.at(-1)).toMatchObject({ type: 'danger', message: responseMessage });
});

test('shows an error if a code was not activated, even if the reply contains no error', async () => {
  const { activate, loyalty, shown } = await start();
  const customerCodeActivationV2 = { campaignSlug: '', activationStatus: false };
  backend.fault({ on: 'customerCodeActivationV2', reply: { data: { customerCodeActivationV2 } } });
  await activate('WELCOME100');
  // Rules out both the accepted and the initial state, which is how `useAttempt` recognises a
  // refusal. The exact error code is left open.
  expect(loyalty().welcomeCampaignKitReducer.isShowWelcomeCampaignBanner).not.toMatch(/SUCCESS|ACTIVATE/);
  expect(shown.at(-1)).toMatchObject({ type: 'danger', message: expect.stringMatching(/^Incorrect code/) });
});

test('a code whose request is lost is neither accepted nor shown as incorrect', async () => {
  const { activate, loyalty } = await start();
  backend.fault({ on: 'customerCodeActivationV2', drop: true });
  await activate('WELCOME100', Routes.LoyaltyReview);
  // Reads the backend's own ledger: the balance is still 2480, so the dropped request added no
  // points.
  expect(balanceOf(KITCHEN_CARD)).toBe(2480);
  // Back in the initial state, the form treats the code as neither accepted nor refused, and the
  // customer can send it again.
  expect(loyalty().welcomeCampaignKitReducer.isShowWelcomeCampaignBanner).toBe('ACTIVATE');
});

test('ignores null in the list of rewards', async () => {
  const { run, loyalty } = await start();
  backend.fault({
    on: 'getRewards',
    reply: { data: { getRewards: [null, { name: 'fresh', channels: [null] }] } },
  });
  await run(actions.getRewardsForRewardCenterAction());
  expect(loyalty().rewardsCenter.getRewards).toEqual([{ name: 'fresh', channels: [] }]);
});

test('loads deals page by page; a failed page can be loaded again, and a reload keeps all deals', async () => {
  const { app, run, deals } = await start();
  const page = actions.getLoyaltyRewardsCampaignListAction;
  // Gives the number of deals held, the last page loaded and the state of the request.
  const standing = () => [
    deals().data.campaigns?.length,
    deals().vouchersList.page,
    selectRequest('deals')(app.getState()),
  ];
  await run(page(1));
  // Covers a failed HTTP status and a reply that reports an error in its body. Both must leave the
  // five deals and page 1 untouched.
  for (const fault of [
    { status: 400 },
    {
      reply: {
        data: { fetchCampaignsClassifications: { campaigns: null } },
        errors: [{ message: 'The deals are not known' }],
      },
    },
  ]) {
    // `times: 1` limits the fault to one request, so the later attempt at the same page can
    // succeed.
    backend.fault({ on: 'fetchCampaignsClassifications', times: 1, ...fault });
    await run(page(2));
    expect(standing()).toEqual([5, 1, 'failed']);
  }
  // Page 2 adds two deals to the five. Asking for it twice at once must still give 7, not 9.
  await run(page(2), page(2));
  expect(standing()).toEqual([7, 2, 'loaded']);
  // An undefined page asks for a reload. The deals from both pages and the page number must
  // survive it.
  await run(page(undefined));
  expect(standing()).toEqual([7, 2, 'loaded']);
});

test.each([
  ['that is requested twice at the same time', () => [buy('greens'), buy('greens')]],
  [
    'whose first reply is lost',
    () => {
      // Set up inside the function, so the fault is added after `start` has signed in and applies
      // to this case alone.
      backend.fault({ on: 'createVoucher', loseReply: true });
      return [buy('greens')];
    },
  ],
])('a voucher %s is paid only once, and is displayed', async (_, arrange) => {
  const { run, deals, loyalty } = await start();
  await run(...arrange());
  // One received request shows that the purchase is not sent again, even when its reply is lost.
  // The voucher must then be found by other means than a second order.
  expect(backend.received('createVoucher')).toHaveLength(1);
  expect(deals().vouchersList.vouchers).toMatchObject([{ status: 'UNUSED' }]);
  // The deal costs 100 points: 2480 becomes 2380. Paying twice would leave 2280.
  expect(loyalty().data.points).toBe(2380);
});

// The first two reasons have their own text, while the third falls back to the general one. The
// store keeps the exact reason in each case.
test.each([
  ['oven', 'LOW_POINTS_BALANCE_ERROR', 'loyalty.rewardsCampaign.voucherLowBalance'],
  ['drinks', 'CAMPAIGN_OVERSUBSCRIBED_ERROR', 'loyalty.rewardsCampaign.voucherOversubscribed'],
  ['curry', 'INVALID_CAMPAIGN_ERROR', 'global.message.somethingWentWrong'],
] as const)('the deal %s is refused as %s and costs nothing', async (id, errorType, text) => {
  const { run, deals, loyalty, shown } = await start();
  await run(buy(id));
  expect(deals().redeemVoucherError).toEqual({ errorType });
  expect(shown.at(-1)).toMatchObject({ type: 'warning', message: translator.t(text) });
  expect(loyalty().data.points).toBe(2480);
});

test('shows an error if the reply contains no voucher', async () => {
  const { run, shown } = await start();
  backend.fault({ on: 'createVoucher', reply: { data: { createVoucher: null } } });
  await run(buy('greens'));
  // A missing voucher gives a single message of type `danger`, whereas the refusals above give
  // `warning`.
  expect(shown.map(({ type }) => type)).toEqual(['danger']);
});

describe('a campaign with four vouchers for each member, who has already bought two', () => {
  const open = { maxVouchersPerUser: 4 } as RewardCampaign;
  const held = [{ status: 'USED' }, { status: 'UNUSED' }] as RewardVoucher[];
  // An empty slot has no voucher, so it appears as `undefined` in the result.
  const order = (campaign: RewardCampaign) => voucherSlots(campaign, held).map((slot) => slot?.status);

  test('lists unused vouchers, then empty slots until the campaign ends, then used vouchers', () => {
    // Four allowed minus two held leaves two empty slots. A used voucher still counts towards the
    // limit.
    expect(order(open)).toEqual(['UNUSED', undefined, undefined, 'USED']);
    expect(order({ ...open, expired: true })).toEqual(['UNUSED', 'USED']);
  });

  // An internal error does not block another purchase, but an error saying that the member has
  // reached the limit does, even with slots left. In the third row, the limit of 2 equals the two
  // vouchers held.
  test.each([
    [{}, 'INTERNAL_ERROR', true],
    [{}, 'USER_OVERSUBSCRIBED_ERROR', false],
    [{ maxVouchersPerUser: 2 }, '', false],
    [{ oversubscribed: true }, '', false],
    [{ expired: true }, '', false],
  ])('with %j and the error "%s", the member can buy another one: %s', (change, errorType, sells) => {
    expect(canBuyVoucher({ ...open, ...change }, held, errorType)).toBe(sells);
  });
});
