// Unused. Instead, each list in the Redux store has its own loading state.
import { createAction } from '@reduxjs/toolkit';

export const setLoyaltyPointsHistoryLoadingAction = createAction('SET_LOYALTY_POINTS_HISTORY_LOADING');
export const setLoyaltyRewardsCampaignLoadingAction = createAction('SET_LOYALTY_REWARDS_CAMPAIGN_LOADING');
