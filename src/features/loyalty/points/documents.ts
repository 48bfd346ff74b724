import { gql, type TypedDocumentNode } from '@apollo/client';
import type { ExpiringPoints, LedgerMonth, TaxDocument } from '../types';

type Balance = { points?: number | null; expiringPoints?: ExpiringPoints[] | null };
type LedgerQuery = { accessToken: string; month: string; orderBy: string; type?: string };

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

const LEDGER_FIELDS = `
  ledgerPointList {
    id orderId event_id debit credit channel reference_id customer_id expires_at status e_id event_name
    event_type created_at
  }
  startDate
  endDate
`;

export const GET_LEDGER_POINTS_LIST: TypedDocumentNode<
  { getPointHistory: Partial<LedgerMonth> | null },
  LedgerQuery
> = gql`
  query getPointHistory($accessToken: String!, $type: String, $month: String!, $orderBy: String) {
    getPointHistory(type: $type, accessToken: $accessToken, month: $month, orderBy: $orderBy) { ${LEDGER_FIELDS} }
  }
`;

export const GET_LEDGER_POINTS_LISTV2: TypedDocumentNode<
  { getPointHistoryV2: Partial<LedgerMonth> | null },
  LedgerQuery & { size: number; page: number }
> = gql`
  query getPointHistoryV2(
    $accessToken: String!, $type: String, $month: String!, $orderBy: String, $size: Float, $page: Float
  ) {
    getPointHistoryV2(
      type: $type, accessToken: $accessToken, month: $month, orderBy: $orderBy, size: $size, page: $page
    ) { ${LEDGER_FIELDS} }
  }
`;

export const GET_TAX_DOCUMENT: TypedDocumentNode<
  { getTaxDocument: TaxDocument | null },
  { ledgerId: string }
> = gql`
  query getTaxDocument($ledgerId: String!) {
    getTaxDocument(ledgerId: $ledgerId) { signedUrl documentId }
  }
`;

export const GET_WELCOME_POINTS_REWARD: TypedDocumentNode<{
  welcomeRewardsEarned: { isWelcomePointRewarded?: boolean | null; points?: number | null } | null;
}> = gql`
  query welcomeRewardsEarned {
    welcomeRewardsEarned { isWelcomePointRewarded points }
  }
`;

export const CANCEL_POINTS: TypedDocumentNode<
  { CancelRedeemPoints: { totalPoints: number } | null },
  { accessToken: string; referenceId: string }
> = gql`
  mutation ($accessToken: String!, $referenceId: String!) {
    CancelRedeemPoints(accessToken: $accessToken, referenceId: $referenceId) { totalPoints }
  }
`;
