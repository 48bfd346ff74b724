// Unused. The basket already contains the stock of its products, and the app neither renews nor cancels stock reservations.
import { gql, type TypedDocumentNode } from '@apollo/client';
import type { StockReservation } from '@/features/basket/types';

export const GET_PRODUCT_INVENTORY_INFO: TypedDocumentNode<{
  getShopifyProductVariantsInventory: { id: string; inventoryQuantity: number }[] | null;
}> = gql`
  query getShopifyProductVariantsInventory($accessToken: String!, $productVariantsIds: [String!]!) {
    getShopifyProductVariantsInventory(accessToken: $accessToken, productVariantsIds: $productVariantsIds) {
      id inventoryQuantity
    }
  }
`;

type Reservation = Omit<StockReservation, 'lookupResponse'>;

const RESERVATION_FRAGMENT = gql`
  fragment reservation on ReservationSlot { reservationId reservationStatus error { code message } }
`;

export const VALIDATE_RESERVATION: TypedDocumentNode<{ reservationValidateAndRenew: Reservation | null }> =
  gql`
  query ($reservationId: String!, $accessToken: String!) {
    reservationValidateAndRenew(reservationId: $reservationId, accessToken: $accessToken) { ...reservation }
  }
  ${RESERVATION_FRAGMENT}
`;

export const CANCEL_RESERVATION: TypedDocumentNode<{ reservationCancel: Reservation | null }> = gql`
  mutation ($reservationId: String!, $accessToken: String!) {
    reservationCancel(reservationId: $reservationId, accessToken: $accessToken) { ...reservation }
  }
  ${RESERVATION_FRAGMENT}
`;
