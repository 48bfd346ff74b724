// The basket takes the points: `updateBasketV4Action`.
import { gql, type TypedDocumentNode } from '@apollo/client';

export const REDEEM_POINTS: TypedDocumentNode<
  { redeemPoints: { value: number; code: string; referenceId: string; remainingPoints: number } | null },
  { accessToken: string; points: string }
> = gql`
  mutation ($accessToken: String!, $points: String!) {
    redeemPoints(accessToken: $accessToken, points: $points) { value code referenceId remainingPoints }
  }
`;
