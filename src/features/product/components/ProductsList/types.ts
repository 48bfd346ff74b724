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
  /** "SEARCH" shows rows in one column. All other layouts show a grid of cards. */
  layout?: ProductListLayout;
  onProductPress?: (press: ProductPress) => void;
};

export type ProductsListProps = CellProps & {
  products: readonly CardProduct[];
  /**
   * The search results that are sold out. The card of a product without a `totalInventory` shows "Out of stock" if the product
   * is in this list.
   */
  outOfStockProducts?: readonly CardProduct[];
  headerComponent?: ReactNode;
  bannerComponent?: ReactNode;
  numberOfResultComponent?: ReactNode;
  footerComponent?: ReactNode;
  isHeaderFixed?: boolean;
  /**
   * If true, the header scrolls away with the list, despite the name of this prop. In the tabs of a sub-category, the header
   * stays at the top.
   */
  isStickySearchHeader?: boolean;
  /** Whether another page can be loaded. `onEndReached` may be called several times for the same page. */
  nextPage?: boolean;
  onEndReached?: () => void;
  onRefresh?: () => void;
  resetScroll?: boolean;
  onResetScroll?: (resetScroll: boolean) => void;
  /** Called with the index of the first visible product, but not if the index is 0. */
  getScrollPosition?: (index: number) => void;
  getYAxis?: (offset: number) => void;
  /** The scroll handler of the list, created with `useAnimatedScrollHandler`. Only used with `isCategoryRevampList`. */
  productsListOnScroll?: ScrollHandlerProcessed;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

export type Scroller = { scrollToOffset(to: { offset: number; animated?: boolean }): void };
