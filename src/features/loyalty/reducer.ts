import { combineReducers, createReducer, type Reducer } from '@reduxjs/toolkit';
import { assign } from '@/core/assign';
import { clearAccountDataAction } from '@/features/account/actions';
import type { PageStructure } from '@/features/home/pageStructure';
import type { TovakMembership } from '@/features/membership/types';
import * as actions from './actions';
import { achievementSalesList, campaignSpendingHistory, verification } from './campaigns/reducer';
import { luckyDrawCampaign } from './luckyDraw/reducer';
import { allLedgerList, creditLedgerList, debitLedgerList } from './points/reducer';
import { complexPromotion } from './promotions/reducer';
import {
  rewardCampaigns,
  rewardsCenter,
  welcomeCampaignKitReducer,
  welcomePointsReward,
} from './rewards/reducer';
import type { EstimatedPointsSheet, PromotionDetailsSheet } from './types';

const initialData = {
  points: 0,
  loading: false,
  isShowLoyaltyIntroPopUp: false,
  // The basket web page asks for these three.
  estimatedPointsBottomSheetMFE: { visible: false, estimatedPoints: [] } as EstimatedPointsSheet,
  promotionDetailsBottomSheetMFE: { visible: false, promotion: null } as PromotionDetailsSheet,
  isHowToGetEcodeModalVisible: false,
};

const data = createReducer(initialData, (builder) =>
  builder
    .addCase(actions.setLoyaltyPointsAction, assign('points'))
    .addCase(actions.setLoyaltyPointsLoadingAction, assign('loading'))
    .addCase(actions.setIsHowToGetEcodeModalVisible, assign('isHowToGetEcodeModalVisible'))
    .addCase(actions.setEstimatedPointsBottomSheetMFE, (state, { payload }) => {
      Object.assign(state.estimatedPointsBottomSheetMFE, payload);
    })
    .addCase(actions.setPromotionDetailsBottomSheetMFE, (state, { payload }) => {
      Object.assign(state.promotionDetailsBottomSheetMFE, payload);
    }),
);

const expiringPointsList = createReducer({ expiringPoints: [{ points: 0, expiryDate: '' }] }, (builder) =>
  builder.addCase(actions.setExpiringPointsAction, assign('expiringPoints')),
);

const pageStructure = createReducer({ data: [] as PageStructure, loading: false }, (builder) =>
  builder
    .addCase(actions.setLoyaltyMegaLandingStructureAction, assign('data'))
    .addCase(actions.setLoyaltyMegaLandingStructureLoadingAction, assign('loading')),
);

const getTaxDocument = createReducer({ loading: false }, (builder) =>
  builder.addCase(actions.setTaxDocumentLoadingAction, assign('loading')),
);

/** The next customer on the device must not see the last one's ledger, vouchers or identity documents. */
const clearedWithAccount =
  <State>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) =>
    reducer(clearAccountDataAction.match(action) ? undefined : state, action);

export const loyaltyReducer = clearedWithAccount(
  combineReducers({
    data,
    allLedgerList,
    creditLedgerList,
    debitLedgerList,
    achievementSalesList,
    expiringPointsList,
    welcomePointsReward,
    welcomeCampaignKitReducer,
    pageStructure,
    verification,
    rewardsCenter,
    campaignSpendingHistory,
    getTaxDocument,
    luckyDrawCampaign,
    complexPromotion,
  }),
);

export const loyaltyRewardsReducers = clearedWithAccount(rewardCampaigns);

const noCardChosen: { memberCardForCheckout?: TovakMembership; userSelectCardForCheckout: boolean } = {
  userSelectCardForCheckout: false,
};

const cardForCheckout = createReducer(noCardChosen, (builder) =>
  builder
    .addCase(actions.setMemberCardForCheckoutAction, assign('memberCardForCheckout'))
    .addCase(actions.setUserSelectCardForCheckoutAction, assign('userSelectCardForCheckout')),
);

export const pointsReducer = clearedWithAccount(combineReducers({ data: cardForCheckout }));
