import type { ProductPress } from '@/features/product/components/ProductsList/types';
import { openProduct } from '@/features/product/openProduct';
import { trackProductClick } from '@/features/product/trackProductClick';
import { Routes } from '@/navigation/routes';
import type { EventProperties, PageAnalytic } from '@/tracking/types';
import { correctionProperties } from './analyticsHelpers';
import { currentSearch } from './connectors';
import { SEARCH_CONVERT_SOURCE_EVENT } from './constants';

type Origin = { query: string; pageAnalytic: PageAnalytic; properties: EventProperties };

/** Opens a product from the search results, and reports the press to analytics. */
export function openFoundProduct(press: ProductPress, { query, pageAnalytic, properties }: Origin) {
  const { product, position, triggerType } = press;
  const { boostedScore } = product;
  const info = {
    queryID: '',
    objectID: '',
    position,
    boostedScore,
    pageAnalytic: {
      currentId: '',
      prevLastPage: Routes.Search,
      productParams: { product: { id: product.id }, position, indexClicked: position },
      sourceEvent: SEARCH_CONVERT_SOURCE_EVENT.SEARCH,
      ...pageAnalytic,
    },
  };
  openProduct({ id: product.id, product, info });
  trackProductClick(product, {
    query,
    ...correctionProperties(query, currentSearch()),
    indexClicked: position,
    triggerType,
    ...(boostedScore ? { boostedScore } : {}),
    ...properties,
  });
}
