import { selectLastRead } from '@/core/records';
import type { RootState } from '@/core/storeHooks';
import type { RequestName } from '../requests';

export const selectCodeActivation = (state: RootState) => state.loyalty.welcomeCampaignKitReducer;
export const selectRewards = (state: RootState) => state.loyalty.rewardsCenter.getRewards;
export const selectRewardCampaigns = (state: RootState) => state.loyaltyRewardsReducers.data;
export const selectVouchersList = (state: RootState) => state.loyaltyRewardsReducers.vouchersList;
export const selectRedeemVoucherError = (state: RootState) =>
  state.loyaltyRewardsReducers.redeemVoucherError.errorType;

export const selectListProgress = (name: RequestName) => (state: RootState) =>
  state.loyaltyRewardsReducers.lists[name];
export const selectRequest = (name: RequestName) => selectLastRead(`card: ${name}`);
