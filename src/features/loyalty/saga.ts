import { campaignSagas } from './campaigns/saga';
import { luckyDrawSagas } from './luckyDraw/saga';
import { balanceAndLedgerSagas } from './points/saga';
import { promotionSagas } from './promotions/saga';
import { rewardCodeSagas } from './rewards/activationSaga';
import { loyaltyRewardsCampaignSagas } from './rewards/saga';

export const loyaltySagas = [
  ...balanceAndLedgerSagas,
  ...campaignSagas,
  ...rewardCodeSagas,
  ...loyaltyRewardsCampaignSagas,
  ...luckyDrawSagas,
  ...promotionSagas,
];
