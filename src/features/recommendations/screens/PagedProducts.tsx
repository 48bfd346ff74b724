import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { type Page, usePagedList } from '@/core/usePagedList';
import { Notice } from '@/design/molecules/Notice';
import { ListFooter, ScreenState } from '@/design/molecules/ScreenState';
import type { CardProduct } from '@/features/product/components/cards/types';
import { type ProductPress, ProductsList } from '@/features/product/components/ProductsList';
import { ListHeader } from '@/features/product/components/ProductsList/ListHeader';
import {
  ListHeaderLoader,
  ProductListSkeletonLoader,
} from '@/features/product/components/ProductsList/loaders';
import { useAndroidBackHandler } from '@/navigation/hooks/screenHooks';
import type { PageAnalytic } from '@/tracking/types';

export type LoadPage = (page: number) => Promise<Page<CardProduct>>;

type Props = {
  /** The values that identify the list. If one of them changes, the list loads again. */
  listKey: unknown[];
  open: () => LoadPage;
  title?: string;
  analytic: PageAnalytic;
  onProductPress: (press: ProductPress) => void;
};

const keyOf = ({ id }: CardProduct) => id;

/** The full list that opens when the customer presses "See all" on a carousel. */
export function PagedProducts({ listKey, open, title, analytic, onProductPress }: Props) {
  const { t } = useTranslation();
  const { rows, hasMore, isLoading, hasFailed, loadMore } = usePagedList(JSON.stringify(listKey), () => ({
    load: open(),
    keyOf,
  }));
  const progress = { isLoading, hasFailed, onRetry: loadMore };
  useAndroidBackHandler();

  return (
    <ScreenState
      {...progress}
      isEmpty={rows.length === 0}
      empty={
        <Notice
          image="searchResults"
          title={t('flexiPage.noProduct')}
          text={t('search.message.emptySubCategory')}
        />
      }
      skeleton={
        <View style={styles.skeleton}>
          <ListHeaderLoader />
          <ProductListSkeletonLoader />
        </View>
      }
    >
      <ProductsList
        isStickySearchHeader
        nextPage={hasMore && !hasFailed}
        products={rows}
        analytic={analytic}
        headerComponent={<ListHeader title={title} listLength={rows.length} hasMore={hasMore} />}
        footerComponent={<ListFooter {...progress} />}
        onProductPress={onProductPress}
        onEndReached={loadMore}
      />
    </ScreenState>
  );
}

const styles = StyleSheet.create({ skeleton: { flex: 1, overflow: 'hidden' } });
