import { createAction } from '@reduxjs/toolkit';
import { all, call, put, select } from 'typed-redux-saga';
import { campaignServiceClient } from '@/clients/registry';
import { onEvery } from '@/core/watchers';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { answered } from '@/features/loyalty/answers';
import { AchievementCampaingsNames } from '@/features/loyalty/loyaltyEnums';
import type { CampaignSpending } from '@/features/loyalty/types';
import { GET_USER_CAMPAIGN_SPENDING_V2 } from './documents';

export const getCustomerSalesAchievementAction = createAction('GET_CUSTOMER_SALES_ACHIEVEMENT');
export const setCustomerSalesAchievementAction = createAction<(CampaignSpending | null)[]>(
  'SET_CUSTOMER_SALES_ACHIEVEMENT',
);

async function getCustomerAchievementSale(
  accessToken: string,
  campaingName: string,
  year = String(new Date().getFullYear()),
  month = String(new Date().getMonth() + 1),
) {
  const variables = { accessToken, campaingName, year, month };
  const result = await campaignServiceClient.query({ query: GET_USER_CAMPAIGN_SPENDING_V2, variables });
  const data = answered(result);
  if (!data) throw result.error;
  return data.getCampaignSpendingV2;
}

function* getCustomerSalesAchievementSaga() {
  const token = yield* select(selectAccountAccessToken);
  if (!token) return;
  const { FRESH_FOOD, DRY_FOOD, PELVAR_MONTHLY, PELVAR_QUARTERLY } = AchievementCampaingsNames;
  const names = [FRESH_FOOD, DRY_FOOD, PELVAR_MONTHLY, PELVAR_QUARTERLY];
  const sales = yield* all(names.map((name) => call(getCustomerAchievementSale, token, name)));
  yield* put(setCustomerSalesAchievementAction(sales));
}

export const salesAchievementSagas = [
  onEvery(getCustomerSalesAchievementAction, getCustomerSalesAchievementSaga),
];
