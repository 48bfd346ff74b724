import { gql, type TypedDocumentNode } from '@apollo/client';
import type { ExpiringPoints, UserCampaign } from './types';

type Balance = { points?: number | null; expiringPoints?: ExpiringPoints[] | null };

export const GET_USER_LOYALTY_POINST: TypedDocumentNode<
  { getPoints: Balance | null },
  { accessToken: string }
> = gql`
  query getUserPoints($accessToken: String!) {
    getPoints(accessToken: $accessToken) {
      points
      expiringPoints { points expiryDate }
    }
  }
`;

export const GET_USER_CAMPAIGNS: TypedDocumentNode<
  { getUserCampaigns: UserCampaign[] | null },
  { eligibility?: boolean; registered?: boolean }
> = gql`
  query GetUserCampaigns($eligibility: Boolean, $registered: Boolean) {
    getUserCampaigns(eligibility: $eligibility, registered: $registered) {
      campaignName isEligible isRegistered campaignRegistrationLastDate
    }
  }
`;
