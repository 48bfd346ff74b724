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

/** An attempt to activate a reward code. The state is reset when the next attempt starts. */
const noAttempt = {
  /** The form that sent the code. Only this form shows the result. */
  sentFrom: '',
  code: '',
  /** An `ActivateWelcomeCampaignResponseType` or an error code of the service. Despite its name, it is not a boolean. */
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
      // Unused: no code dispatches these two actions. The reward center stores the vouchers in `vouchersList`.
      .addCase(actions.setRedeemVoucherAction, assign('redeemVoucherList'))
      .addCase(actions.setRedeemVoucherPageAction, assign('redeemVoucherPage')),
);

/** `page` and `loading` belong to the list of campaigns, not to `vouchers`. */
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
