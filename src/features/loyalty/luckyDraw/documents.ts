import { gql, type TypedDocumentNode } from '@apollo/client';
import type { JoinedLuckyDraw, LuckyDraw, LuckyDrawTicket, PageRequest, WinnerAnnouncement } from '../types';

const SHOWN_FIELDS = `
  id startDate endDate campaignName campaignNameTh campaignBannerEn campaignBannerTh campaignImageEn
  campaignImageTh enableAnnouncementDate
`;

const DRAW_FIELDS = `
  ${SHOWN_FIELDS}
  campaignId points isActive expired expiring maxTicketsPerCampaign maxTicketsPerUser subHeadingEn subHeadingTh
  descriptionEn descriptionTh remainingTickets
`;

export const FETCH_LUCKY_DRAWS: TypedDocumentNode<
  { fetchLuckyDraws: { totalRecords: number; campaigns: LuckyDraw[] } | null },
  PageRequest
> = gql`
  query FetchLuckyDraws($page: Float, $pageSize: Float) {
    fetchLuckyDraws(page: $page, pageSize: $pageSize) {
      records
      totalRecords
      campaigns { ${DRAW_FIELDS} }
    }
  }
`;

export const FETCH_PARTICIPATED_CAMPAIGNS: TypedDocumentNode<
  { fetchParticipatedCampaigns: { totalRecords: number; campaigns: JoinedLuckyDraw[] } | null },
  PageRequest & { status: string }
> = gql`
  query FetchParticipatedCampaigns($page: Float, $pageSize: Float, $status: String) {
    fetchParticipatedCampaigns(page: $page, pageSize: $pageSize, status: $status) {
      totalRecords
      records
      campaigns { ticketCount ${SHOWN_FIELDS} }
    }
  }
`;

export const FETCH_REDEEMED_TICKETS_FOR_CAMPAIGN: TypedDocumentNode<
  { fetchRedeemedTicketsForCampaign: { totalRecords: number; tickets: LuckyDrawTicket[] } | null },
  PageRequest & { campaignId: string }
> = gql`
  query FetchRedeemedTicketsForCampaign($page: Float, $pageSize: Float, $campaignId: String!) {
    fetchRedeemedTicketsForCampaign(page: $page, pageSize: $pageSize, campaignId: $campaignId) {
      totalRecords
      records
      tickets { referenceId redeemedAt }
    }
  }
`;

export const FETCH_LUCKY_DRAW_AGAINST_CAMPAIGN_ID: TypedDocumentNode<
  { fetchLuckyDrawAgainstCampaignId: LuckyDraw | null },
  { campaignId: string }
> = gql`
  query FetchLuckyDrawAgainstCampaignId($campaignId: String!) {
    fetchLuckyDrawAgainstCampaignId(campaignId: $campaignId) { ${DRAW_FIELDS} }
  }
`;

export const FETCH_WINNER_INFO_AND_CLAIM_PRIZE: TypedDocumentNode<{
  fetchWinnerInfoAndClaimPrizeInstructions: WinnerAnnouncement | null;
}> = gql`
  query FetchWinnerInfoAndClaimPrizeInstructions {
    fetchWinnerInfoAndClaimPrizeInstructions {
      winnerInfo { campaignId campaignName campaignNameTh winner { ticketReferenceId customerName } wonPrize }
      claimPrizeInstructions { instructionsEn instructionsTh }
    }
  }
`;

/** Contains `errorMessage` if the service refused, and `data` if the customer has joined. */
type Participation = { data?: { ticketReferenceId: string }; errorMessage?: { en: string; th: string } };

export const PARTICIPATE_IN_LUCKY_DRAW: TypedDocumentNode<
  { participateInLuckyDraw: Participation | null },
  { campaignId: string; accessToken: string }
> = gql`
  mutation participateInLuckyDraw($campaignId: String!) {
    participateInLuckyDraw(campaignId: $campaignId) {
      ... on LuckyDrawParticipation { message data { ticketReferenceId } }
      ... on LuckyDrawError { errorCode errorMessage { en th } }
    }
  }
`;
