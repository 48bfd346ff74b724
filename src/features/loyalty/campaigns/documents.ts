import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  CampaignRegistration,
  CampaignSpending,
  CertificateList,
  CustomerCampaignDetails,
  SpendingHistory,
  UserCampaign,
} from '../types';

type Month = { year: string; month: string };
type Card = { campaignName: string; cardNumber: string };

const TIER = '{ name from to rewardType rewardValue progress }';
const TIER_CARD = 'code title iconURL points salesTarget';

export const GET_USER_CAMPAIGN_SPENDING_V3: TypedDocumentNode<
  { getUserCampaignSpendingV2: CampaignSpending[] | null },
  Month
> = gql`
  query getUserCampaignSpending($month: String!, $year: String!) {
    getUserCampaignSpendingV2(month: $month, year: $year) {
      totalAmount customerId campaignName actualCampaignName maxCap active monthThreshold groupId groupOrder
      estimatedPoints eligibleForNextLevel
      actualTiers ${TIER}
      tiers ${TIER}
      nextLevelCampaign { name }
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

export const SIGNUP_USER_CAMPAIGN: TypedDocumentNode<{ campaignSignUp?: unknown }, { campaignName: string }> =
  gql`
  mutation ($campaignName: String!) {
    campaignSignUp(campaignName: $campaignName)
  }
`;

export const GET_CUSTOMER_REGISTRATION: TypedDocumentNode<
  { getCustomerRegistration: CampaignRegistration[] | null },
  { locale: string }
> = gql`
  query getCustomerRegistration($locale: String!) {
    getCustomerRegistration(locale: $locale) {
      campaignCode title cardDesc bannerDesc iconURL rejoinText cta
      registration {
        title desc bannerURL tierIdx
        highlights { title info }
        label { point sales points }
      }
      theme { colors { pointsTextColor } }
      tiers { ${TIER_CARD} }
      mechanic { title info }
    }
  }
`;

export const GET_CUSTOMER_CAMPAIGN_DETAILS: TypedDocumentNode<
  { getCustomerCampaignDetails: CustomerCampaignDetails[] | null },
  { locale: string }
> = gql`
  query getCustomerCampaignDetails($locale: String) {
    getCustomerCampaignDetails(locale: $locale) {
      campaignCode campaignTitle iconURL date progress tax mechanic
      tiers { ${TIER_CARD} }
      current { sales ${TIER_CARD} earn }
      next { ${TIER_CARD} earn tierSpend }
      theme { colors { progressBarColor } }
    }
  }
`;

export const GET_USER_CERTIFICATION: TypedDocumentNode<
  { getListCertificateId: CertificateList | null },
  Card
> = gql`
  query getListCertificateId($cardNumber: String!, $campaignName: String!) {
    getListCertificateId(data: { campaignName: $campaignName, cardNumber: $cardNumber }) {
      customerName address campaignName cardNumber
      certificates { maskedID certificateTypeID checksum valid }
    }
  }
`;

export type VerificationIdInput = Card &
  Record<'certificateTypeID' | 'last4DigitsID' | 'checksum' | 'maskedID', string>;

export const VERIFY_CERTIFICATE_ID: TypedDocumentNode<
  { verifyCertificateID: { status: boolean } | null },
  { data: VerificationIdInput }
> = gql`
  query verifyCertificateID($data: VerificationIdInput!) {
    verifyCertificateID(data: $data) { certificateTypeID campaignName cardNumber status checksum }
  }
`;

export const GET_CAMPAIGN_SPENDING_HISTORY: TypedDocumentNode<
  { getCampaignSpendingHistory: SpendingHistory | null },
  Month & Record<'campaignName' | 'page' | 'limit' | 'sort', string>
> = gql`
  query GetCampaignSpendingHistory(
    $campaignName: String!, $month: String!, $year: String!, $page: String!, $limit: String!, $sort: String!
  ) {
    getCampaignSpendingHistory(
      campaignName: $campaignName, month: $month, year: $year, page: $page, limit: $limit, sort: $sort
    ) {
      customerID campaignName amount startDate endDate totalRecords
      campaignTransactionDetails { transactionId channel date amount storeId }
    }
  }
`;
