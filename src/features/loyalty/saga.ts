import { campaignSagas } from './campaigns/saga';
import { balanceAndLedgerSagas } from './points/saga';
import { promotionSagas } from './promotions/saga';

export const loyaltySagas = [...balanceAndLedgerSagas, ...campaignSagas, ...promotionSagas];
