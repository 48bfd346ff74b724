/*
 * Holds the GraphQL operations for reward codes, rewards, deals and vouchers. The type arguments
 * tie each reply and its variables to the callers at compile time, but do not check a reply at run
 * time. Each root field may be null, so callers must handle that.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { CodeActivation, PageRequest, Reward, RewardCampaignList, RewardVoucher } from '../types';

/**
 * `activationStatus` can be false in a reply without errors, so a reply alone does not mean
 * success.
 */
export const ACTIVATE_WELCOME_CAMPAIGN_KIT: TypedDocumentNode<
  { customerCodeActivationV2: CodeActivation | null },
  { code: string }
> = gql`
  mutation ($code: String!) {
    customerCodeActivationV2(code: $code) { campaignSlug activationStatus }
  }
`;

export const GET_REWARDS_FOR_REWARD_CENTER: TypedDocumentNode<{ getRewards: Reward[] | null }> = gql`
  query getRewards {
    getRewards {
      name nameEn nameTh cmsIdentifier cmsIdentifierTh campaignImageUrl campaignImageUrlTh channels endDate
    }
  }
`;

/**
 * Both variables are nullable in the query, so a request may leave them out.
 */
export const LOYALTY_REWARDS_LIST_QUERY: TypedDocumentNode<
  { fetchCampaignsClassifications: RewardCampaignList | null },
  PageRequest
> = gql`
  query fetchCampaignsClassifications($page: Float, $pageSize: Float) {
    fetchCampaignsClassifications(page: $page, pageSize: $pageSize) {
      totalRecords
      records
      campaigns {
        id headingEn headingTh subHeadingEn subHeadingTh descriptionEn descriptionTh startDate endDate points
        isActive maxVouchersPerUser maxVouchersPerCampaign campaignImageEn campaignImageTh campaignBannerEn
        campaignBannerTh campaignId hasVoucher vouchers oversubscribed expired expiring
      }
    }
  }
`;

/**
 * The reply identifies the voucher but has no status or dates; those come from
 * `FETCH_CAMPAIGN_VOUCHERS`.
 */
export const REDEEM_VOUCHER: TypedDocumentNode<
  { createVoucher: Pick<RewardVoucher, 'voucherId' | 'campaignId'> | null },
  { campaignId: string }
> = gql`
  mutation createVoucher($campaignId: String!) {
    createVoucher(campaignId: $campaignId) { voucherId campaignId }
  }
`;

/**
 * Takes no page, unlike the list of deals.
 */
export const FETCH_CAMPAIGN_VOUCHERS: TypedDocumentNode<
  { fetchCampaignVouchers: { totalRecords: number; records: number; vouchers: RewardVoucher[] } | null },
  { campaignId: string }
> = gql`
  query fetchCampaignVouchers($campaignId: String!) {
    fetchCampaignVouchers(campaignId: $campaignId) {
      totalRecords
      records
      vouchers { id voucherId campaignId customerId created updated status }
    }
  }
`;
