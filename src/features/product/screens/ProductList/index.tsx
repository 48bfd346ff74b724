import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Notice } from '@/design/molecules/Notice';
import { ListFooter, ScreenState } from '@/design/molecules/ScreenState';
import { useAndroidBackHandler } from '@/navigation/hooks/screenHooks';
import { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import type { PageAnalytic } from '@/tracking/types';
import { type ProductPress, ProductsList } from '../../components/ProductsList';
import { ListHeader } from '../../components/ProductsList/ListHeader';
import {
  ListHeaderLoader,
  ProductListNextPageLoader,
  ProductListSkeletonLoader,
} from '../../components/ProductsList/loaders';
import { openProduct } from '../../openProduct';
import type { ProductContract, ProductListParams } from '../../types';
import { useProductList } from './useProductList';

const bareId = (id?: string) => id?.split('/').at(-1);

function titleOf({ subcategory, collectionTitle, collectionId }: ProductListParams, first?: ProductContract) {
  const collection = first?.collections?.find(({ id }) => bareId(id) === bareId(collectionId));
  return subcategory?.title || collectionTitle || collection?.title;
}

function listAnalytic({ categoryId, subcategory, analytic }: ProductListParams): PageAnalytic {
  const isMainCategory = categoryId === subcategory?.categoryId;
  const { categoryPosition, subCategoryPosition } = analytic?.categoryParams ?? {};
  return {
    currentPage: Routes.ProductList,
    currentId: categoryId ?? '',
    ...(analytic?.pageSlug && { pageSlug: analytic.pageSlug }),
    prevLastPage: isMainCategory ? Routes.HomePage : Routes.SubCategoryList,
    categoryParams: {
      categoryId,
      categoryPosition,
      ...(!isMainCategory && { subCategoryId: subcategory?.categoryId, subCategoryPosition }),
    },
  };
}

const Skeleton = () => (
  <View style={styles.skeleton}>
    <ListHeaderLoader />
    <ProductListSkeletonLoader />
  </View>
);

/** Shows the products of one category or collection. The list loads page by page. */
export function ProductList({ route }: ScreenProps<typeof Routes.ProductList>) {
  const { t } = useTranslation();
  const params = route.params ?? {};
  const listKey = params.collectionId || params.subcategory?.categoryId;
  const { products, isLoading, isLoadingNextPage, hasFailed, ...list } = useProductList(listKey);
  const mayLoadMore = list.hasNextPage && !isLoadingNextPage && !hasFailed;
  useAndroidBackHandler();

  function onItemPress({ product, position }: ProductPress) {
    const pageAnalytic = {
      currentPage: route.name,
      currentId: product.id,
      prevLastPage: route.name,
      productParams: { product, position: position + 1, indexClicked: position },
      categoryParams: {
        categoryId: params.categoryId,
        subCategoryId: listKey,
        ...params.analytic?.categoryParams,
      },
    };
    openProduct({ id: product.id, product, info: { pageAnalytic } });
  }

  return (
    <ScreenState
      // A refresh shows the skeleton, as the first load does.
      isEmpty={products.length === 0 || isLoading}
      isLoading={isLoading}
      hasFailed={hasFailed}
      onRetry={list.startAfresh}
      skeleton={<Skeleton />}
      empty={
        <Notice
          testID="product_list_empty"
          image="searchResults"
          title={t('search.label.emptySubCategory')}
          text={t('search.message.emptySubCategory')}
        />
      }
    >
      <ProductsList
        products={products}
        analytic={listAnalytic(params)}
        headerComponent={
          <ListHeader
            title={titleOf(params, products[0])}
            listLength={products.length}
            hasMore={list.hasNextPage}
          />
        }
        footerComponent={
          isLoadingNextPage ? (
            <ProductListNextPageLoader />
          ) : (
            <ListFooter isLoading={false} hasFailed={hasFailed} onRetry={list.loadMore} />
          )
        }
        nextPage={mayLoadMore}
        onEndReached={() => mayLoadMore && list.loadMore()}
        onRefresh={list.refresh}
        onProductPress={onItemPress}
      />
    </ScreenState>
  );
}

const styles = StyleSheet.create({ skeleton: { flex: 1, overflow: 'hidden' } });
