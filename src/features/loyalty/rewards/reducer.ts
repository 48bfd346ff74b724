import { combineReducers, createReducer } from '@reduxjs/toolkit';
import { assign } from '@/core/assign';
import * as actions from '../actions';
import { ActivateWelcomeCampaignResponseType } from '../loyaltyEnums';
import { lists } from '../requests';
import type { Reward, RewardCampaignList, RewardVoucher } from '../types';

export const welcomePointsReward = createReducer({ isWelcomePointRewarded: false, points: 0 }, (builder) =>
  builder.addCase(
    actions.setWelcomePointsRewardEarnedAction,
    (_, { payload: { isWelcomePointRewarded, points } }) => ({ isWelcomePointRewarded, points }),
  ),
);

/** One attempt with a reward code. It is set afresh when the next one starts. */
const noAttempt = {
  /** The form that sent it, which alone shows how it ends. */
  sentFrom: '',
  code: '',
  /** A state of the activation or the service's error code; never a boolean. */
  isShowWelcomeCampaignBanner: ActivateWelcomeCampaignResponseType.ACTIVATE as string,
  campaignDetails: { campaignSlug: '', activationStatus: false },
  responseMessage: '',
};

export const welcomeCampaignKitReducer = createReducer(noAttempt, (builder) =>
  builder
    .addCase(actions.activateWelcomeCampingKitAction, (_, { payload }) => ({
      ...noAttempt,
      sentFrom: payload.pageName || payload.sourceEvent,
      code: payload.code,
    }))
    .addCase(actions.setShowWelcomeCampaignBannerAction, assign('isShowWelcomeCampaignBanner'))
    .addCase(actions.setActivateWelcomeCampaignKitDetails, assign('campaignDetails'))
    .addCase(actions.setWelcomeCampaignResponseMessageAction, assign('responseMessage')),
);

const blankReward: Reward = {
  name: '',
  nameEn: '',
  nameTh: '',
  cmsIdentifier: '',
  cmsIdentifierTh: '',
  campaignImageUrl: '',
  campaignImageUrlTh: '',
  channels: ['', ''],
  endDate: '',
};

export const rewardsCenter = createReducer({ getRewards: [blankReward] }, (builder) =>
  builder.addCase(actions.setRewardsForRewardCenterAction, assign('getRewards')),
);

const data = createReducer({} as RewardCampaignList, (builder) =>
  builder.addCase(actions.setLoyaltyRewardsCampaignListAction, (state, { payload }) => ({
    ...state,
    ...payload,
  })),
);

const redeemVoucher = createReducer(
  { redeemVoucherList: [] as RewardVoucher[], loading: false, redeemVoucherPage: 1 },
  (builder) =>
    builder
      // Nobody dispatches these two: the reward center lists the vouchers.
      .addCase(actions.setRedeemVoucherAction, assign('redeemVoucherList'))
      .addCase(actions.setRedeemVoucherPageAction, assign('redeemVoucherPage')),
);

/** `page` and `loading` are those of the campaign list, not of the vouchers. */
const vouchersList = createReducer({ vouchers: [] as RewardVoucher[], page: 1, loading: false }, (builder) =>
  builder
    .addCase(actions.setLoyaltyRewardsVouchersListAction, (state, { payload }) => {
      state.vouchers = payload.vouchers ?? [];
    })
    .addCase(actions.setVoucherPageAction, assign('page'))
    .addCase(actions.setVoucherLoadingAction, assign('loading')),
);

const redeemVoucherError = createReducer({ errorType: '' }, (builder) =>
  builder
    .addCase(actions.setRedeemVoucherErrorAction, assign('errorType'))
    .addCase(actions.clearRedeemVoucherErrorAction, () => ({ errorType: '' })),
);

export const rewardCampaigns = combineReducers({
  data,
  redeemVoucher,
  vouchersList,
  redeemVoucherError,
  lists,
});
