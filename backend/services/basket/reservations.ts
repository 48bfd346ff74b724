import { memory } from '../../core/state';
import type { GraphqlFields, Request } from '../../core/types';
import { findProduct } from '../../data/catalogue/products';
import { stockOf } from '../../data/catalogue/stock';
import type { Customer } from '../../data/customers';
import { requireCustomer } from '../auth';

type Line = { productId: string; storeCode: string; quantity: number; tovakId?: string };
type Reservation = { id: string; lines: Line[]; expiresAt: number };

const HOLD_MS = 15 * 60 * 1000;
const SHORT = { code: '00', message: 'Not enough stock' };
const EXPIRED = { code: '30', message: 'The reservation has expired' };

const state = memory(() => ({
  /** Each customer has one reservation at most. A new one replaces the previous one. */
  byCustomer: new Map<string, Reservation>(),
  slots: new Map<string, string>(),
  lastId: 0,
}));

export function reservationOf({ id }: Customer) {
  const reservation = state.byCustomer.get(id);
  return reservation && reservation.expiresAt > Date.now() ? reservation : undefined;
}

/** Ends the reservation after an order has taken the products from the stock. */
export function releaseReservation({ id }: Customer) {
  state.byCustomer.delete(id);
}

/** Reserves a delivery time and releases the checkout's previous one. The checkout page sends the returned id to the app. */
export function reserveSlot(customer: Customer, former = '') {
  state.slots.delete(former);
  const id = `slot-${++state.lastId}`;
  state.slots.set(id, customer.id);
  return id;
}

export const reservedSlots = () => [...state.slots.keys()];

/** The stock without the packs that other customers have reserved. */
function stockOnHand({ productId, storeCode }: Line, customer: Customer) {
  const product = findProduct(productId);
  const held = [...state.byCustomer]
    .filter(([id, { expiresAt }]) => id !== customer.id && expiresAt > Date.now())
    .flatMap(([, { lines }]) => lines)
    .filter((line) => line.productId === productId && line.storeCode === storeCode)
    .reduce((total, line) => total + line.quantity, 0);
  return product ? Math.max(stockOf(product, [storeCode]).quantity - held, 0) : 0;
}

function reservationCreate({ products }: { products: Line[] }, request: Request) {
  const customer = requireCustomer(request);
  const lookupResponse = products.map((line) => ({ ...line, stockOnHand: stockOnHand(line, customer) }));
  if (lookupResponse.some((line) => line.quantity > line.stockOnHand))
    return { reservationStatus: 'FAILED', lookupResponse, error: SHORT };
  const id = `reservation-${++state.lastId}`;
  state.byCustomer.set(customer.id, { id, lines: products, expiresAt: Date.now() + HOLD_MS });
  return { reservationId: id, reservationStatus: 'RESERVED', lookupResponse };
}

const onReservation =
  (act: (reservation: Reservation, customer: Customer) => void, reservationStatus: string) =>
  ({ reservationId }: { reservationId: string }, request: Request) => {
    const customer = requireCustomer(request);
    const reservation = reservationOf(customer);
    if (reservation?.id !== reservationId)
      return { reservationId, reservationStatus: 'EXPIRED', error: EXPIRED };
    act(reservation, customer);
    return { reservationId, reservationStatus };
  };

export const reservations: GraphqlFields = {
  endpoints: ['marketplace'],
  schema: `
    input ReservationOrderLineInputInfo {
      productId: String!, storeCode: String!, quantity: Float!, tovakId: String, skuId: String
    }
    type ReservationError { code: String!, message: String! }
    type ReservationLookup { tovakId: String, stockOnHand: Float!, storeCode: String!, productId: String! }
    type ReservationSlot {
      reservationId: String, reservationStatus: String, lookupResponse: [ReservationLookup!], error: ReservationError
    }
    extend type Query {
      reservationCreate(accessToken: String!, products: [ReservationOrderLineInputInfo!]!, basketId: String!): ReservationSlot
      reservationValidateAndRenew(reservationId: String!, accessToken: String!): ReservationSlot
    }
    extend type Mutation {
      reservationCancel(reservationId: String!, accessToken: String!): ReservationSlot
      deleteTimeSlotReservation(slotReservationId: String!): Boolean
    }
  `,
  resolvers: {
    reservationCreate,
    reservationValidateAndRenew: onReservation((reservation) => {
      reservation.expiresAt = Date.now() + HOLD_MS;
    }, 'RESERVED'),
    reservationCancel: onReservation((_, customer) => releaseReservation(customer), 'CANCELLED'),
    deleteTimeSlotReservation: ({ slotReservationId }: { slotReservationId: string }, request: Request) =>
      state.slots.get(slotReservationId) === requireCustomer(request).id &&
      state.slots.delete(slotReservationId),
  },
};
