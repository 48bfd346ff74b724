import { SEND_ONCE } from '@/clients/graphql/sendOnce';
import { campaignServiceClient } from '@/clients/registry';
import { READS, restClient } from '@/clients/restClients';
import { LOYALTY_SERVICE_URL } from '@/configuration/configKeys';
import type { EstimatedPointsDetail } from '@/features/basket/types';
import { trackError } from '@/tracking/trackError';
import { answered, errorsOf, fieldOf, recordFailure } from '../answers';
import {
  CANCEL_POINTS,
  GET_LEDGER_POINTS_LIST,
  GET_LEDGER_POINTS_LISTV2,
  GET_TAX_DOCUMENT,
  GET_USER_LOYALTY_POINST,
  GET_WELCOME_POINTS_REWARD,
  REDEEM_POINTS,
} from './documents';

export async function getUserLoyaltyPoints(accessToken: string) {
  const result = await campaignServiceClient.query({
    query: GET_USER_LOYALTY_POINST,
    variables: { accessToken },
  });
  return fieldOf(result, 'getPoints');
}

/** `month` has two digits. The service takes the last such month. */
export async function getLedgerList(accessToken: string, month: string, orderBy: string, type?: string) {
  const variables = { accessToken, month, orderBy, type };
  return (
    fieldOf(
      await campaignServiceClient.query({ query: GET_LEDGER_POINTS_LIST, variables }),
      'getPointHistory',
    ) ?? {}
  );
}

export async function getLedgerListV2(
  accessToken: string,
  month: string,
  orderBy: string,
  page = 0,
  size = 10,
  type?: string,
) {
  const variables = { accessToken, month, orderBy, page, size, type };
  return (
    fieldOf(
      await campaignServiceClient.query({ query: GET_LEDGER_POINTS_LISTV2, variables }),
      'getPointHistoryV2',
    ) ?? {}
  );
}

export async function getTaxDocument(variables: { ledgerId: string }) {
  const result = await campaignServiceClient.query({ query: GET_TAX_DOCUMENT, variables });
  return { data: answered(result), errors: errorsOf(result.error) };
}

export const getWelcomePointsRewardDetails = () =>
  campaignServiceClient
    .query({ query: GET_WELCOME_POINTS_REWARD })
    .then((result) => answered(result)?.welcomeRewardsEarned)
    .catch(recordFailure);

// These three record a failure and give nothing.

const recorded = (failure: unknown) => void trackError(failure);

/** @public */
export const redeemPoints = (variables: { points: string; accessToken: string }) =>
  campaignServiceClient
    .mutate({ mutation: REDEEM_POINTS, variables, context: SEND_ONCE })
    .then(answered)
    .catch(recorded);

export const cancelLoyaltyVoucher = (variables: { referenceId: string; accessToken: string }) =>
  campaignServiceClient.mutate({ mutation: CANCEL_POINTS, variables }).then(answered).catch(recorded);

export const getEstimatePoints = (accessToken: string, payload: object) =>
  restClient(LOYALTY_SERVICE_URL)
    .post<EstimatedPointsDetail[]>('/points/estimate', JSON.stringify(payload), {
      ...READS,
      headers: { 'X-Application-ID': 'POS', 'X-Authentication-Token': accessToken },
    })
    .then(({ data }) => data)
    .catch(recorded);
