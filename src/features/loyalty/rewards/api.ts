import { SEND_AND_CHECK } from '@/clients/graphql/sendOnce';
import { campaignServiceClient } from '@/clients/registry';
import { answered, errorsOf, fieldOf, pageOf } from '../answers';
import {
  ACTIVATE_WELCOME_CAMPAIGN_KIT,
  FETCH_CAMPAIGN_VOUCHERS,
  GET_REWARDS_FOR_REWARD_CENTER,
  LOYALTY_REWARDS_LIST_QUERY,
  REDEEM_VOUCHER,
} from './documents';

/** The `extensions` of the error if a code is refused. `error` contains the reason in each language. */
type CodeRefusal = { code?: string; error?: Record<string, string> };

/** Sends the code only once. The service would refuse a repeated request, because the code is already used. */
export async function activateCode(code: string) {
  const result = await campaignServiceClient.mutate({
    mutation: ACTIVATE_WELCOME_CAMPAIGN_KIT,
    variables: { code },
    errorPolicy: 'all',
    context: SEND_AND_CHECK,
  });
  const [error] = errorsOf(result.error);
  return {
    activation: answered(result)?.customerCodeActivationV2,
    refusal: error && ((error.extensions ?? {}) as CodeRefusal),
  };
}

export const getRewards = async () =>
  fieldOf(await campaignServiceClient.query({ query: GET_REWARDS_FOR_REWARD_CENTER }), 'getRewards') ?? [];

export const getLoyaltyRewardsCampaignList = async (page: number, pageSize: number) =>
  pageOf(
    await campaignServiceClient.query({ query: LOYALTY_REWARDS_LIST_QUERY, variables: { page, pageSize } }),
    'fetchCampaignsClassifications',
    'campaigns',
  );

export const getLoyaltyRewardsVouchersList = async (campaignId: string) =>
  fieldOf(
    await campaignServiceClient.query({ query: FETCH_CAMPAIGN_VOUCHERS, variables: { campaignId } }),
    'fetchCampaignVouchers',
  );

export const redeemVoucherHelper = (campaignId: string) =>
  campaignServiceClient
    .mutate({ mutation: REDEEM_VOUCHER, variables: { campaignId }, context: SEND_AND_CHECK })
    .then(answered);
