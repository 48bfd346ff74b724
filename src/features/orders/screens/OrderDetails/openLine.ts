import { openListedProduct } from '@/features/product/openListedProduct';
import { Routes } from '@/navigation/routes';
import { SOURCE_EVENTS } from '@/tracking/events';
import type { OrderDetailsRecord, OrderLine } from '../../types';

type Place = { routeName: string; order: OrderDetailsRecord };

export const openLine = (
  { productDetails: product }: OrderLine,
  index: number,
  { routeName, order }: Place,
) =>
  openListedProduct(product, {
    click: { sourceEvent: SOURCE_EVENTS.PAST_ORDERS, pageName: Routes.ShipmentDetails, indexClicked: index },
    pageAnalytic: {
      currentPage: routeName,
      currentId: order.shopifyId ?? '',
      prevLastPage: routeName,
      productParams: { ...product, position: index, indexClicked: index },
    },
  });
