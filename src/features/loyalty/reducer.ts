import { combineReducers, createReducer, type Reducer } from '@reduxjs/toolkit';
import { clearAccountDataAction, leaveCardAction } from '@/core/actions';
import { assign } from '@/core/assign';
import type { PageStructure } from '@/features/home/pageStructure';
import type { TovakMembership } from '@/features/membership/types';
import * as actions from './actions';
import {
  achievementSalesList,
  campaignOffers,
  campaignSpendingHistory,
  verification,
} from './campaigns/reducer';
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
  /** The points of the default card, or undefined until they are loaded. */
  points: undefined as number | undefined,
  loading: false,
  isShowLoyaltyIntroPopUp: false,
  // The basket's web page uses these three fields to open sheets of the app.
  estimatedPointsBottomSheetMFE: { visible: false, estimatedPoints: [] } as EstimatedPointsSheet,
  promotionDetailsBottomSheetMFE: { visible: false, promotion: null } as PromotionDetailsSheet,
  isHowToGetEcodeModalVisible: false,
};

const data = createReducer(initialData, (builder) =>
  builder
    .addCase(actions.setLoyaltyPointsAction, assign('points'))
    .addCase(leaveCardAction, (state) => {
      state.points = undefined;
    })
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

const noPage = {
  data: [] as PageStructure,
  loading: false,
  /** The page to which `data` belongs. With this field, the app does not display the previous page while another page loads. */
  handle: undefined as string | undefined,
};

const pageStructure = createReducer(noPage, (builder) =>
  builder
    .addCase(actions.getLoyaltyMegaLandingStructureAction, (state, { payload }) =>
      payload.flexiPageHandle === state.handle ? state : { ...noPage, handle: payload.flexiPageHandle },
    )
    .addCase(actions.setLoyaltyMegaLandingStructureAction, assign('data'))
    .addCase(actions.setLoyaltyMegaLandingStructureLoadingAction, assign('loading')),
);

const getTaxDocument = createReducer({ loading: false }, (builder) =>
  builder.addCase(actions.setTaxDocumentLoadingAction, assign('loading')),
);

/**
 * Clears a reducer's state at the logout. The next customer on the device must not see the previous customer's ledger, vouchers
 * or identity documents.
 */
const clearedWithAccount =
  <State>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) =>
    reducer(clearAccountDataAction.match(action) ? undefined : state, action);

const clearedWithCard =
  <State>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) =>
    reducer(leaveCardAction.match(action) ? undefined : state, action);

export const loyaltyReducer = clearedWithAccount(
  combineReducers({
    data,
    allLedgerList: clearedWithCard(allLedgerList),
    creditLedgerList: clearedWithCard(creditLedgerList),
    debitLedgerList: clearedWithCard(debitLedgerList),
    achievementSalesList: clearedWithCard(achievementSalesList),
    campaignOffers: clearedWithCard(campaignOffers),
    expiringPointsList: clearedWithCard(expiringPointsList),
    welcomePointsReward,
    welcomeCampaignKitReducer,
    pageStructure,
    verification: clearedWithCard(verification),
    rewardsCenter: clearedWithCard(rewardsCenter),
    campaignSpendingHistory: clearedWithCard(campaignSpendingHistory),
    getTaxDocument,
    luckyDrawCampaign,
    complexPromotion,
  }),
);

export const loyaltyRewardsReducers = clearedWithAccount(clearedWithCard(rewardCampaigns));

const noCardChosen: { memberCardForCheckout?: TovakMembership; userSelectCardForCheckout: boolean } = {
  userSelectCardForCheckout: false,
};

const cardForCheckout = createReducer(noCardChosen, (builder) =>
  builder
    .addCase(actions.setMemberCardForCheckoutAction, assign('memberCardForCheckout'))
    .addCase(actions.setUserSelectCardForCheckoutAction, assign('userSelectCardForCheckout')),
);

export const pointsReducer = clearedWithAccount(combineReducers({ data: cardForCheckout }));
