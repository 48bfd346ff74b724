import { CATEGORY_ID_PREFIX } from '@/configuration/constants/values';
import { SHOPPING_ENABLE_MFE_CAROUSELLIST } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { lazyPart } from '@/core/lazyPart';
import { useAppSelector } from '@/core/storeHooks';
import { getProductsByCategoryIdV2 } from '@/features/catalogue/api';
import { useDelivery } from '@/features/content/carousels/carouselProducts';
import { selectMultiStoreError } from '@/features/location/selectors';
import type { ProductPress } from '@/features/product/components/ProductsList';
import { PRODUCT_PAGE_SIZE } from '@/features/product/constants';
import { openProduct } from '@/features/product/openProduct';
import {
  filterAvailableAndOutOfStockProducts,
  getProductsWithSlabTier,
} from '@/features/product/productUtils/availability';
import { useListParams } from '@/features/webView/productsList/useListParams';
import { useTrackProductsListItemPress } from '@/features/webView/productsList/useTrackProductsListItemPress';
import { Routes } from '@/navigation/routes';
import { ModulePageType } from '@/tracking/pages';
import { generateProductsListItemPageAnalytic } from '../generateProductsListItemPageAnalytic';
import { type LoadPage, PagedProducts } from './PagedProducts';

const CarouselListPageMFE = lazyPart(async () => (await import('./CarouselListPageMFE')).CarouselListPageMFE);

type Request = Parameters<typeof getProductsByCategoryIdV2>[0];

function openCollection(request: Request): LoadPage {
  const cursors = new Map<number, string | undefined>();
  return async (page) => {
    const { products, pageInfo } = await getProductsByCategoryIdV2({ ...request, after: cursors.get(page) });
    // If the query failed, the reply has no `pageInfo`.
    if (!products || !pageInfo) throw new Error('The collection could not be read');
    cursors.set(page + 1, pageInfo.lastCursor);
    const rows = getProductsWithSlabTier(filterAvailableAndOutOfStockProducts(products)).products;
    return { rows, sent: products.map(({ id }) => id), hasMore: !!pageInfo.hasNextPage };
  };
}

function CollectionList() {
  const { carousel, sourceEvent } = useListParams();
  const { collectionId = '', title, analyticsName } = carousel ?? {};
  const trackPress = useTrackProductsListItemPress();
  const request = {
    ...useDelivery(),
    id: CATEGORY_ID_PREFIX + collectionId,
    error: useAppSelector(selectMultiStoreError),
    first: PRODUCT_PAGE_SIZE,
  };

  function onProductPress({ product, position: itemPosition, triggerType }: ProductPress) {
    const press = { productId: product.id, itemPosition, sourceEvent, analyticsName };
    openProduct({
      id: product.id,
      product,
      info: { pageAnalytic: generateProductsListItemPageAnalytic(press) },
    });
    trackPress({ product, itemPosition, triggerType });
  }

  return (
    <PagedProducts
      listKey={[request]}
      open={() => openCollection(request)}
      title={title}
      analytic={{
        currentPage: Routes.CarouselListPage,
        module: ModulePageType.CarouselList,
        sourceEvent,
        carouselName: analyticsName,
      }}
      onProductPress={onProductPress}
    />
  );
}

/** The screen with all products of a carousel's collection. */
export const CarouselListPage = () =>
  useFeatureToggle(SHOPPING_ENABLE_MFE_CAROUSELLIST) ? <CarouselListPageMFE /> : <CollectionList />;
