import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { PRODUCT_LIST_PAGE_LOADER } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { getProductIdWithoutPrefix } from '@/core/productIds';
import { useAppSelector } from '@/core/storeHooks';
import { ListFooter, ScreenState } from '@/design/molecules/ScreenState';
import { addBasketItemAction } from '@/features/basket/actions';
import { newBasketLine } from '@/features/basket/hooks/useChangeBasketQuantity';
import { type ProductPress, ProductsList } from '@/features/product/components/ProductsList';
import {
  ListHeaderLoader,
  ProductListNextPageLoader,
  ProductListSkeletonLoader,
} from '@/features/product/components/ProductsList/loaders';
import { openProduct } from '@/features/product/openProduct';
import { trackProductClick } from '@/features/product/trackProductClick';
import { setBasketItemQueryAction } from '@/features/search/actions';
import { PAGE_NAME, SEARCH_CONVERT_SOURCE_EVENT } from '@/features/search/constants';
import { getProductSearchResultFromTypesense } from '@/features/search/hits';
import { getOutOfStockSelector } from '@/features/search/selectors';
import { useAndroidBackHandler } from '@/navigation/hooks/screenHooks';
import { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import { SOURCE_EVENTS, TriggerTypeValue } from '@/tracking/events';
import { ModulePageType } from '@/tracking/pages';
import type { PageAnalytic } from '@/tracking/types';
import { useExpressList } from '../hooks/useExpressList';

const pageAnalyticOf = ({ product, position }: ProductPress) => ({
  currentPage: Routes.ExpressListPage,
  currentId: '',
  prevLastPage: Routes.ExpressListPage,
  module: ModulePageType.CarouselList,
  productParams: { product: { id: product.id }, position: position + 1, indexClicked: position },
});

const trackClick = ({ product, position, triggerType }: ProductPress, pageSlug?: string) =>
  trackProductClick(product, {
    sourceEvent: SOURCE_EVENTS.EXPRESS_BANNER,
    pageName: PAGE_NAME.EXPRESS_HOME,
    indexClicked: position,
    triggerType,
    ...(product.boostedScore !== undefined && { boostedScore: product.boostedScore }),
    ...(pageSlug && { pageSlug }),
    fromExpress: true,
  });

export function ExpressListPage({ route }: ScreenProps<typeof Routes.ExpressListPage>) {
  const dispatch = useDispatch();
  const { list, isLoading, hasFailed, loadMore } = useExpressList();
  const outOfStockProducts = getProductSearchResultFromTypesense(useAppSelector(getOutOfStockSelector));
  const showsLoader = useFeatureToggle(PRODUCT_LIST_PAGE_LOADER);
  const pageSlug = route.params?.pageAnalytic?.pageSlug;
  useAndroidBackHandler();

  function addOne({ product, position }: ProductPress) {
    const analytic: PageAnalytic = {
      currentPage: route.name,
      currentId: product.id,
      prevLastPage: Routes.Shopping,
      module: ModulePageType.CarouselList,
      productParams: { product, position: position + 1, quantity: 1 },
    };
    dispatch(addBasketItemAction({ item: newBasketLine(product, 1), analytic }));
    dispatch(
      setBasketItemQueryAction({
        id: getProductIdWithoutPrefix(product.id),
        query: '',
        sourceEvent: SEARCH_CONVERT_SOURCE_EVENT.SEARCH,
        pagename: PAGE_NAME.CAROUSEL_LIST,
      }),
    );
  }

  function onProductPress(press: ProductPress) {
    if (press.triggerType === TriggerTypeValue.PlusButton) return addOne(press);
    const { product } = press;
    openProduct({ id: product.id, product, info: { pageAnalytic: pageAnalyticOf(press) } });
    trackClick(press, pageSlug);
  }

  const skeleton = (
    <View style={styles.placeholders}>
      <ListHeaderLoader />
      <ProductListSkeletonLoader />
    </View>
  );
  if (!list) return <ScreenState isEmpty {...{ isLoading, hasFailed, skeleton }} onRetry={loadMore} />;
  return (
    <ProductsList
      nextPage={list.hasMore && !hasFailed}
      products={list.products}
      outOfStockProducts={outOfStockProducts}
      footerComponent={
        hasFailed ? (
          <ListFooter isLoading={false} hasFailed onRetry={loadMore} />
        ) : (
          list.hasMore && showsLoader && <ProductListNextPageLoader loaderStyle={styles.loader} />
        )
      }
      onProductPress={onProductPress}
      onEndReached={() => !hasFailed && loadMore()}
    />
  );
}

const styles = StyleSheet.create({
  placeholders: { flex: 1, overflow: 'hidden' },
  loader: { width: 48, height: 48 },
});
