import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ScrollHandlerProcessed } from 'react-native-reanimated';
import type { ProductListLayout } from '../../types';
import type { CardProduct, ProductCardProps, TriggerType } from '../cards/types';

export type ProductPress = { product: CardProduct; position: number; triggerType: TriggerType };

export type CellProps = Pick<
  ProductCardProps,
  'analytic' | 'addQueryToSearchHistory' | 'isCategoryRevampList'
> & {
  /** "SEARCH" gives one column of rows, any other the grid of cards. */
  layout?: ProductListLayout;
  onProductPress?: (press: ProductPress) => void;
};

export type ProductsListProps = CellProps & {
  products: readonly CardProduct[];
  /** Asked only about products whose stock is not a number. */
  outOfStockProducts?: readonly CardProduct[];
  headerComponent?: ReactNode;
  bannerComponent?: ReactNode;
  numberOfResultComponent?: ReactNode;
  footerComponent?: ReactNode;
  isHeaderFixed?: boolean;
  /** The header belongs to the list and scrolls with it. In a sub-category's tab it is pinned. */
  isStickySearchHeader?: boolean;
  /** The caller has a further page. It also guards against repeated requests. */
  nextPage?: boolean;
  onEndReached?: () => void;
  onRefresh?: () => void;
  resetScroll?: boolean;
  onResetScroll?: (resetScroll: boolean) => void;
  /** Hears the index of the first visible product, unless that is 0. */
  getScrollPosition?: (index: number) => void;
  getYAxis?: (offset: number) => void;
  /** With `isCategoryRevampList`: a handler of `useAnimatedScrollHandler`. */
  productsListOnScroll?: ScrollHandlerProcessed;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

export type Scroller = { scrollToOffset(to: { offset: number; animated?: boolean }): void };
