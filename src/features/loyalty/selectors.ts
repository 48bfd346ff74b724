import { ownValue } from '@/core/ownValue';
import { selectRecord } from '@/core/records';
import type { RootState } from '@/core/storeHooks';
import { LEDGER_FILTER_NAME } from './constants';
import type { ComplexPromotion } from './types';

/** Returns the points of the default card, or undefined until they are loaded. */
export const selectBalance = (state: RootState) => state.loyalty.data.points;
export const selectLoyaltyPoints = (state: RootState) => selectBalance(state) ?? 0;
export const selectHasBalanceFailed = (state: RootState) =>
  selectBalance(state) === undefined && selectRecord('card: balance')(state) === 'failed';
export const selectLoyaltyIsShowLoyaltyIntroPopUp = (state: RootState) =>
  state.loyalty.data.isShowLoyaltyIntroPopUp;
export const selectAchievementSalesList = (state: RootState) => state.loyalty.achievementSalesList;
export const selectIsWelcomePointRewarded = (state: RootState) =>
  state.loyalty.welcomePointsReward.isWelcomePointRewarded;
export const selectLoyaltyMegaLandingStructure = (state: RootState) => state.loyalty.pageStructure;
export const selectCampaignSpendingHistory = (state: RootState) => state.loyalty.campaignSpendingHistory;
export const getComplexPromotionData = (state: RootState) => state.loyalty.complexPromotion.kx9Promotions;

const LEDGERS = {
  [LEDGER_FILTER_NAME.ALL]: 'allLedgerList',
  [LEDGER_FILTER_NAME.EARNED]: 'creditLedgerList',
  [LEDGER_FILTER_NAME.USED]: 'debitLedgerList',
} as const;

export const selectLedger = (state: RootState, filter: LEDGER_FILTER_NAME) => state.loyalty[LEDGERS[filter]];

const NO_PROMOTIONS: ComplexPromotion[] = [];

export const getComplexPromotionBySku = (state: RootState, productId?: string) =>
  ownValue(getComplexPromotionData(state), productId)?.promoAdvice ?? NO_PROMOTIONS;

/** Whether a product's promotions are loading for the first time. During a reload, the stored promotions stay visible. */
export function getComplexPromotionLoading(state: RootState, productId?: string) {
  const entry = ownValue(getComplexPromotionData(state), productId);
  return entry?.loading === true && entry.promoAdvice?.length === 0;
}

export const selectExpiringPoints = (state: RootState) => state.loyalty.expiringPointsList.expiringPoints;
export const selectVerification = (state: RootState) => state.loyalty.verification;
export const selectMemberCardForCheckout = (state: RootState) => state.points.data.memberCardForCheckout;
export const selectUserSelectCardForCheckout = (state: RootState) =>
  state.points.data.userSelectCardForCheckout;
