import { campaignSagas } from './campaigns/saga';
import { balanceAndLedgerSagas } from './points/saga';

export const loyaltySagas = [...balanceAndLedgerSagas, ...campaignSagas];
