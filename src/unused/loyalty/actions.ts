// The lists' own slices say how they stand.
import { createAction } from '@reduxjs/toolkit';

export const setLoyaltyPointsHistoryLoadingAction = createAction('SET_LOYALTY_POINTS_HISTORY_LOADING');
export const setLoyaltyRewardsCampaignLoadingAction = createAction('SET_LOYALTY_REWARDS_CAMPAIGN_LOADING');
