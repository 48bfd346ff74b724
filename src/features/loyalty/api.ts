/*
 * Reads the customer's points and campaigns from the campaign service and keeps partial data when
 * the reply also contains errors.
 */
import { CombinedGraphQLErrors } from '@apollo/client';
import { campaignServiceClient } from '@/clients/registry';
import { GET_USER_CAMPAIGNS, GET_USER_LOYALTY_POINST } from './documents';

/** What the service answered, even beside errors. Throws when it did not answer. */
function answered<Data>({ data, error }: { data?: Data; error?: unknown }) {
  // A `CombinedGraphQLErrors` means that the service did reply, so its data is still used.
  if (error && !CombinedGraphQLErrors.is(error)) throw error;
  return data;
}

/**
 * Undefined if the reply has no data.
 */
export const getUserLoyaltyPoints = async (accessToken: string) =>
  answered(await campaignServiceClient.query({ query: GET_USER_LOYALTY_POINST, variables: { accessToken } }))
    ?.getPoints;

export const getUserCampaigns = async () =>
  answered(await campaignServiceClient.query({ query: GET_USER_CAMPAIGNS }));
