import { openListedProduct } from '@/features/product/openListedProduct';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { SOURCE_EVENTS } from '@/tracking/events';
import type { OrderDetailsRecord, OrderLine } from '../../types';

type Place = { navigation: AppNavigation; routeName: string; order: OrderDetailsRecord };

export const openLine = (
  { productDetails: product }: OrderLine,
  index: number,
  { navigation, routeName, order }: Place,
) =>
  openListedProduct(navigation, product, {
    click: { sourceEvent: SOURCE_EVENTS.PAST_ORDERS, pageName: Routes.ShipmentDetails, indexClicked: index },
    pageAnalytic: {
      currentPage: routeName,
      currentId: order.shopifyId ?? '',
      prevLastPage: routeName,
      productParams: { ...product, position: index, indexClicked: index },
    },
  });
