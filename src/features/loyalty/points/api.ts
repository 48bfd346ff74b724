import { campaignServiceClient } from '@/clients/registry';
import { trackError } from '@/tracking/trackError';
import { answered, errorsOf, fieldOf, recordFailure } from '../answers';
import {
  CANCEL_POINTS,
  GET_LEDGER_POINTS_LIST,
  GET_LEDGER_POINTS_LISTV2,
  GET_TAX_DOCUMENT,
  GET_USER_LOYALTY_POINST,
  GET_WELCOME_POINTS_REWARD,
} from './documents';

export async function getUserLoyaltyPoints(accessToken: string) {
  const result = await campaignServiceClient.query({
    query: GET_USER_LOYALTY_POINST,
    variables: { accessToken },
  });
  return fieldOf(result, 'getPoints');
}

/**
 * Loads one month of the points history. `month` is a number with two digits. For "07", the service returns the latest July.
 */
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

// `recorded` reports an error and returns undefined, but `recordFailure` throws the error again.

export const recorded = (failure: unknown) => void trackError(failure);

export const cancelLoyaltyVoucher = (variables: { referenceId: string; accessToken: string }) =>
  campaignServiceClient.mutate({ mutation: CANCEL_POINTS, variables }).then(answered).catch(recorded);
