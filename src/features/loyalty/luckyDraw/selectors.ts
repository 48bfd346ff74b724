import type { RootState } from '@/core/storeHooks';

export const selectLuckyDraws = (state: RootState) => state.loyalty.luckyDrawCampaign;
