import { openListedProduct } from '@/features/product/openListedProduct';
import type { ProductContract } from '@/features/product/types';
import { Routes } from '@/navigation/routes';
import { SOURCE_EVENTS } from '@/tracking/events';

const PAGE = Routes.FavouriteListDetails;

export const openItem = (listId: string, product: ProductContract, index: number) =>
  openListedProduct(product, {
    click: { sourceEvent: SOURCE_EVENTS.FAVOURITE_LIST, pageName: PAGE, indexClicked: index },
    pageAnalytic: {
      currentPage: PAGE,
      currentId: listId,
      prevLastPage: PAGE,
      productParams: { product: { id: product.id }, position: index, indexClicked: index },
    },
  });
