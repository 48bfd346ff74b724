import { Routes } from '@/navigation/routes';
import { ModulePageType } from '@/tracking/pages';

type Press = { productId: string; itemPosition: number; sourceEvent?: string; analyticsName?: string };

/** The analytics data for a product that was opened from the full list of a carousel. `itemPosition` starts at 0. */
export const generateProductsListItemPageAnalytic = ({
  productId,
  itemPosition,
  sourceEvent,
  analyticsName,
}: Press) => ({
  currentPage: Routes.CarouselListPage,
  currentId: '',
  prevLastPage: Routes.CarouselListPage,
  module: ModulePageType.CarouselList,
  productParams: { product: { id: productId }, position: itemPosition + 1, indexClicked: itemPosition },
  sourceEvent,
  ...(analyticsName && { carouselName: analyticsName }),
});
