// Unused. Instead, `STATUS_TABS` defines the tabs of the order list.
import { OrderListStatus } from '@/features/orders/constants';

/** The status tabs. Each value is a key of `OrderListStatus`. */
export enum OrderOverviewDisplayStatus {
  UNPAID = 'UNPAID',
  BEING_PREPARED = 'BEING_PREPARED',
  SHIPPED = 'SHIPPED',
  DELIVERED = 'DELIVERED',
  CANCELLED = 'CANCELLED',
  CLOSED = 'CLOSED',
}

export const getOrderOverviewDisplayStatus = (status?: string) =>
  Object.values(OrderOverviewDisplayStatus).find((name) => OrderListStatus[name] === status);
