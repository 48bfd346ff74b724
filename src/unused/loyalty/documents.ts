import { gql, type TypedDocumentNode } from '@apollo/client';
import type { CampaignSpending } from '@/features/loyalty/types';

// Unused. Instead, `updateBasketV4Action` applies points to the basket.
export const REDEEM_POINTS: TypedDocumentNode<
  { redeemPoints: { value: number; code: string; referenceId: string; remainingPoints: number } | null },
  { accessToken: string; points: string }
> = gql`
  mutation ($accessToken: String!, $points: String!) {
    redeemPoints(accessToken: $accessToken, points: $points) { value code referenceId remainingPoints }
  }
`;

// Unused. Instead, `getCustomerSalesAchievementActionV3` loads the campaigns for the dashboard.
export const GET_USER_CAMPAIGN_SPENDING_V2: TypedDocumentNode<
  { getCampaignSpendingV2: CampaignSpending | null },
  { campaingName: string; accessToken: string; year: string; month: string }
> = gql`
  query getCampaign($campaingName: String!, $year: String!, $month: String!, $accessToken: String!) {
    getCampaignSpendingV2(campaignName: $campaingName, year: $year, month: $month, accessToken: $accessToken) {
      totalAmount customerId campaignName maxCap active monthThreshold
      totalAmountQuarterly { month totalAmount }
      tiers { name from to rewardType rewardValue progress }
    }
  }
`;
