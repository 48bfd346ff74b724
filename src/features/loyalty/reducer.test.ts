import { stateAfter } from '@test/stateAfter';
import * as actions from './actions';
import { LUCKY_DRAW_MY_TICKETS_FILTERS, NOT_LOADED } from './constants';
import { getComplexPromotionBySku, getComplexPromotionLoading } from './selectors';
import type { ComplexPromotion, JoinedLuckyDraw, LuckyDraw } from './types';

test('the three ledger lists share only their loading state', () => {
  expect(
    stateAfter(actions.setLoyaltyHistoryLoadingAction(true), actions.setLoyaltyCreditHistoryPageAction(2))
      .loyalty,
  ).toMatchObject({
    allLedgerList: { loading: true, page: 1 },
    creditLedgerList: { loading: true, page: 2 },
    debitLedgerList: { loading: true, page: 1 },
  });
});

test('keeps loaded promotions visible during a new request, and after a reply without them', () => {
  const promoAdvice = [{ promoId: 'p1' } as ComplexPromotion];
  const asking = [
    actions.setComplexPromotionAction({ a: { promoAdvice } }),
    actions.setComplexPromotionLoadingAction(['a', 'b', 'c']),
  ];
  const shown = (state: ReturnType<typeof stateAfter>) =>
    ['a', 'b', 'c'].map((id) =>
      getComplexPromotionLoading(state, id) ? 'loading' : getComplexPromotionBySku(state, id).length,
    );

  expect(shown(stateAfter(...asking))).toEqual([1, 'loading', 'loading']);
  expect(
    shown(
      stateAfter(
        ...asking,
        actions.setComplexPromotionAction({ b: { promoAdvice } }),
        actions.removeComplexPromotionLoadingAction(['a', 'b', 'c', 'd']),
      ),
    ),
  ).toEqual([1, 1, 0]);
});

test('a sign-up moves the campaign from the eligible to the registered campaigns', () => {
  const eligible = ['A', 'B', 'A'].map((campaignName) => ({
    campaignName,
    isEligible: true,
    isRegistered: false,
    campaignRegistrationLastDate: '',
  }));
  const state = stateAfter(
    actions.setEligibleCampaignsButNotRegisteredAction(eligible),
    actions.setRegisteredUserCampaignAction('A'),
  );
  expect(state.loyalty.achievementSalesList).toMatchObject({
    eligibleCampaignsButNotRegistered: [{ campaignName: 'B' }],
    registeredCampaigns: [{ campaignName: 'A', isRegistered: true }],
  });
});

describe('lucky draws', () => {
  const draws = (...list: Parameters<typeof stateAfter>) => stateAfter(...list).loyalty.luckyDrawCampaign;

  test('adds pages to the list, and a reset clears the list but keeps the winners', () => {
    const winners = { claimPrizeInstructions: { instructionsEn: 'Call us', instructionsTh: '' } };
    const loaded = [
      actions.setWinnerInfoAndClaimAction(winners),
      ...['1', '2'].map((id) =>
        actions.setLuckyDrawsAction({ data: [{ id } as LuckyDraw], totalRecords: 2 }),
      ),
    ];
    expect(draws(...loaded).campaigns).toEqual([{ id: '1' }, { id: '2' }]);
    expect(draws(...loaded, actions.resetLuckyDrawStateAction())).toEqual({
      ...draws(),
      winnerInfoAndClaimDetails: winners,
    });
  });

  test('loading the tickets of one status does not change the other status', () => {
    const data = [{ id: '1' } as JoinedLuckyDraw];
    const page = actions.setLuckyDrawParticipatedCampaignsAction({
      status: LUCKY_DRAW_MY_TICKETS_FILTERS.EXPIRED,
      data,
      totalRecords: 1,
    });
    expect(draws(page).participatedCampaigns).toEqual({
      ACTIVE: { totalTickets: NOT_LOADED, data: [] },
      EXPIRED: { totalTickets: 1, data },
    });
  });

  test('closing the ticket sheet clears the list for the next campaign', () => {
    const page = (referenceId: string) =>
      actions.setRedeemedTicketsForCampaignAction({
        data: [{ referenceId, redeemedAt: '' }],
        totalRecords: 12,
      });
    const closed = actions.setRedeemedTicketsForCampaignAction({ data: [], totalRecords: NOT_LOADED });
    expect(draws(page('a'), closed, page('b'), page('c')).redeemedTicketsDetails).toMatchObject({
      totalTickets: 12,
      data: [{ referenceId: 'b' }, { referenceId: 'c' }],
    });
  });
});
