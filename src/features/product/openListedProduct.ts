import { storeFacade } from '@/core/storeFacade';
import { setPrevRouteAction } from '@/features/app/actions';
import type { PageAnalytic } from '@/tracking/types';
import { openProduct } from './openProduct';
import { trackProductClick } from './trackProductClick';
import type { ProductContract } from './types';

type Source = {
  click: { sourceEvent: string; pageName: string; indexClicked: number };
  pageAnalytic: PageAnalytic & { currentPage: string };
};

/** Opens a line of an order or of a favourite list. Only its id is handed on: a line is not the whole product. */
export function openListedProduct(
  product: Partial<ProductContract> & { id: string },
  { click, pageAnalytic }: Source,
) {
  storeFacade.dispatch(setPrevRouteAction(pageAnalytic.currentPage));
  trackProductClick(product, click);
  openProduct({ id: product.id, info: { pageAnalytic } });
}
