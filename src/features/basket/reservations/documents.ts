import { gql, type TypedDocumentNode } from '@apollo/client';
import type { StockReservation } from '../types';

export const GET_RESERVATION_INFO: TypedDocumentNode<{ reservationCreate: StockReservation | null }> = gql`
  query reservationCreate($accessToken: String!, $products: [ReservationOrderLineInputInfo!]!, $basketId: String!) {
    reservationCreate(accessToken: $accessToken, products: $products, basketId: $basketId) {
      reservationId reservationStatus
      lookupResponse { tovakId stockOnHand storeCode productId }
      error { code message }
    }
  }
`;

export const CANCEL_SLOT_RESERVATION = gql`
  mutation ($slotReservationId: String!) { deleteTimeSlotReservation(slotReservationId: $slotReservationId) }
`;
