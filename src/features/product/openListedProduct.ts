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

/**
 * Opens a product from an order or a favourite list. Passes only the product's id, because orders and lists do not contain all
 * fields of a product.
 */
export function openListedProduct(
  product: Partial<ProductContract> & { id: string },
  { click, pageAnalytic }: Source,
) {
  storeFacade.dispatch(setPrevRouteAction(pageAnalytic.currentPage));
  trackProductClick(product, click);
  openProduct({ id: product.id, info: { pageAnalytic } });
}
