import { gql, type TypedDocumentNode } from '@apollo/client';
import type { StockReservation } from '../types';

type Reservation = Omit<StockReservation, 'lookupResponse'>;

export const GET_RESERVATION_INFO: TypedDocumentNode<{ reservationCreate: StockReservation | null }> = gql`
  query reservationCreate($accessToken: String!, $products: [ReservationOrderLineInputInfo!]!, $basketId: String!) {
    reservationCreate(accessToken: $accessToken, products: $products, basketId: $basketId) {
      reservationId reservationStatus
      lookupResponse { tovakId stockOnHand storeCode productId }
      error { code message }
    }
  }
`;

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

export const CANCEL_SLOT_RESERVATION = gql`
  mutation ($slotReservationId: String!) { deleteTimeSlotReservation(slotReservationId: $slotReservationId) }
`;
