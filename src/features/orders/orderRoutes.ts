import { Routes } from '@/navigation/routes';
import { OrderListStatus } from './constants';

/** Both show the same screen. */
export const isDetailsRoute = (name?: string) => name === Routes.OrderDetails || name === Routes.ShipmentDetails;

export const detailsRouteOf = (status?: string) =>
  status === OrderListStatus.UNPAID ? Routes.OrderDetails : Routes.ShipmentDetails;
