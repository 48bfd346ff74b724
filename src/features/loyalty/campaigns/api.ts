/*
 * Sends the campaign requests to the campaign and user services and unpacks the replies. Each
 * function waits for the client and passes the result to a helper from `answers.ts`, which decides
 * whether errors in the reply are thrown or partial data is returned. Signing up is the only
 * mutation and handles a refusal by itself. The two identity requests also report their failures
 * before they throw them again.
 */
import { isTokenRefused } from '@/clients/graphql/networkError';
import { SEND_AND_CHECK } from '@/clients/graphql/sendOnce';
import { campaignServiceClient, campaignServiceClientV2, userServiceClient } from '@/clients/registry';
import { answered, errorsOf, fieldOf, pageOf, recordFailure } from '../answers';
import { DESC } from '../constants';
import type { SpendingHistoryRequest } from '../types';
import {
  GET_CAMPAIGN_SPENDING_HISTORY,
  GET_CUSTOMER_CAMPAIGN_DETAILS,
  GET_CUSTOMER_REGISTRATION,
  GET_USER_CAMPAIGN_SPENDING_V3,
  GET_USER_CAMPAIGNS,
  GET_USER_CERTIFICATION,
  SIGNUP_USER_CAMPAIGN,
  VERIFY_CERTIFICATE_ID,
  type VerificationIdInput,
} from './documents';

/**
 * Uses the clock and time zone of the device.
 */
const thisYear = () => String(new Date().getFullYear());
/** Returns the number of the month, such as "7" in July. */
const thisMonth = () => String(new Date().getMonth() + 1);

/**
 * The defaults are worked out anew at each call and apply separately. If only the year "2020" is
 * passed in July, the request is for month "7" of 2020.
 */
export async function getCustomerAchievementSaleV3(year = thisYear(), month = thisMonth()) {
  const result = await campaignServiceClient.query({
    query: GET_USER_CAMPAIGN_SPENDING_V3,
    variables: { year, month },
  });
  // The field is called V2 although the query is V3. `fieldOf` needs the name exactly as it stands
  // in the reply.
  return fieldOf(result, 'getUserCampaignSpendingV2');
}

export const getUserCampaigns = async (variables?: { eligibility?: boolean; registered?: boolean }) =>
  answered(await campaignServiceClient.query({ query: GET_USER_CAMPAIGNS, variables }));

/**
 * Signs the customer up for a campaign. If the service refuses, the GraphQL client shows an error message, and this function
 * returns undefined.
 */
export async function signupUserCampaign(campaignName: string) {
  // With the policy `all`, errors in the reply come back in `result.error` instead of rejecting
  // the promise, so the lines below can tell the cases apart.
  const result = await campaignServiceClient.mutate({
    mutation: SIGNUP_USER_CAMPAIGN,
    variables: { campaignName },
    errorPolicy: 'all',
    context: SEND_AND_CHECK,
  });
  // Must come before the next line, which would otherwise turn a refused token into undefined,
  // like an ordinary refusal by the service.
  if (isTokenRefused(result.error)) throw result.error;
  // Undefined stands for a refusal. A success without data gives an empty object, so that callers
  // can tell it from a refusal. If there was no valid reply, `answered` throws.
  return errorsOf(result.error).length > 0 ? undefined : (answered(result) ?? {});
}

export async function getCustomerRegistration(locale: string) {
  const result = await campaignServiceClientV2.query({
    query: GET_CUSTOMER_REGISTRATION,
    variables: { locale },
  });
  // A null field without errors means an empty list; if there are errors instead of the field,
  // `fieldOf` throws.
  return fieldOf(result, 'getCustomerRegistration') ?? [];
}

export async function getCustomerCampaignDetails(locale: string) {
  const result = await campaignServiceClientV2.query({
    query: GET_CUSTOMER_CAMPAIGN_DETAILS,
    variables: { locale },
  });
  return fieldOf(result, 'getCustomerCampaignDetails') ?? [];
}

/**
 * `catch` comes after `then`, so it also reports what `fieldOf` throws. The failure is thrown
 * again, so callers still have to handle it.
 */
export const getUserCertificationList = (variables: { campaignName: string; cardNumber: string }) =>
  userServiceClient
    .query({ query: GET_USER_CERTIFICATION, variables })
    .then((result) => fieldOf(result, 'getListCertificateId'))
    .catch(recordFailure);

/**
 * Checks the last digits of an identity number. Reports a failure without the service's error text, because this text may
 * contain the digits and their checksum.
 */
export const verifyUserCertificateID = (variables: { data: VerificationIdInput }) =>
  userServiceClient
    .query({ query: VERIFY_CERTIFICATE_ID, variables })
    .then((result) => fieldOf(result, 'verifyCertificateID'))
    .catch((failure) => recordFailure(new Error(`The identity check failed: ${Object(failure).name}`)));

/**
 * `limit` and `sort` may be left out: the request then asks for ten rows in `DESC` order. A page
 * whose rows are null is returned with an empty list.
 */
export async function getCampaignSpendingHistory({
  campaignName,
  month,
  year,
  page,
  limit = '10',
  sort = DESC,
}: SpendingHistoryRequest) {
  const variables = { campaignName, month, year, page, limit, sort };
  return pageOf(
    await campaignServiceClient.query({ query: GET_CAMPAIGN_SPENDING_HISTORY, variables }),
    'getCampaignSpendingHistory',
    'campaignTransactionDetails',
  );
}
