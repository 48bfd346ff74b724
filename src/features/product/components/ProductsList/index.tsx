import { use, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/configuration/constants/layout';
import { FLASH_LIST_IMPLEMENTATION } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { createBones } from '@/design/lists/bones';
import { FlashList } from '@/design/lists/FlashList';
import { FlatList } from '@/design/lists/FlatList';
import { withRows } from '@/design/lists/Rows';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { selectShoppingRamSpecificConfig } from '@/features/app/selectors';
import { useTabsLayoutHeaderImageDimensions } from '@/features/catalogue/hooks/useTabsLayoutHeaderImageDimensions';
import { SubCategoryTabsLayoutContext } from '@/features/catalogue/SubCategoryTabsLayoutContext';
import { findProductById } from '@/features/search/hits';
import { SubCategoryTabsLayoutScreenScrollContext } from '@/navigation/scrollContexts';
import { PRODUCT_PAGE_SIZE } from '../../constants';
import { ProductListLayout } from '../../types';
import type { CardProduct } from '../cards/types';
import { ProductHtmlConfigProvider } from '../ProductHtml';
import { Cell } from './Cell';
import { usePaging, usePullToRefresh, useScroller } from './listHooks';
import { TabsListHeader } from './TabsListHeader';
import type { ProductsListProps as Props } from './types';

export type { ProductPress } from './types';

const GROUND = colors.tds_global_color_grey_10;
const MARGIN = spaces.tds_global_space_8;
const CARD_WIDTH = (SCREEN_WIDTH - 3 * MARGIN) / 2;
/** The skeleton of a row: two white cards, each with a picture, texts and a price. */
const CARD_BONES = createBones(
  GROUND,
  400,
  [MARGIN, 2 * MARGIN + CARD_WIDTH].flatMap((left) => [
    { left: left + MARGIN, width: CARD_WIDTH - 2 * MARGIN, down: [12, 151, 12, 20, 12, 36, 76, 54] },
    { left, width: CARD_WIDTH, down: [4, 391], colour: colors.tds_global_color_white },
  ]),
);
const ROW_BONES = createBones(colors.tds_global_color_white, 112, [
  { left: 16, width: 72, down: [20, 72] },
  { left: 104, width: 160, down: [26, 14, 10, 14, 10, 14] },
]);

const DRAW_AHEAD_SCREENS = 1.25;
const NO_ANCHORING = { disabled: true };
const PINNED = [0];

const AnimatedFlatList = withRows(Animated.FlatList);

function isSoldOut(product: CardProduct, outOfStockProducts?: readonly CardProduct[]) {
  const known =
    typeof product.totalInventory === 'number' ? product : findProductById(outOfStockProducts, product.id);
  return !!known && known.totalInventory < 1;
}

const keyOf = ({ id, sku }: CardProduct, index: number) => `${id}-${sku}-${index}`;
const columnsOf = ({ layout }: Props) => (layout === ProductListLayout.SEARCH ? 1 : 2);

const reportingFirstTo =
  (report: (index: number) => void) =>
  ({ viewableItems: [first] }: { viewableItems: { index: number | null }[] }) => {
    if (first?.index) report(first.index);
  };

/** Returns the props that `RecyclingList`, `PlainList` and `AnimatedList` share. */
function useListProps(props: Props, isAnimated = false) {
  const { outOfStockProducts, getScrollPosition } = props;
  const { layout, analytic, addQueryToSearchHistory, isCategoryRevampList, onProductPress } = props;
  // Keeps the handler of the first render, because the list throws an error if its handler changes.
  const [onViewableItemsChanged] = useState(() => getScrollPosition && reportingFirstTo(getScrollPosition));
  const paging = usePaging(props, isAnimated);
  const refreshControl = usePullToRefresh(props.onRefresh);
  const renderItem = ({ item, index }: { item: CardProduct; index: number }) => (
    <Cell
      {...{ layout, analytic, addQueryToSearchHistory, isCategoryRevampList, onProductPress }}
      product={item}
      index={index}
      isOutOfStock={isSoldOut(item, outOfStockProducts)}
    />
  );

  return {
    ...paging,
    testID: 'products_list',
    data: props.products,
    numColumns: columnsOf(props),
    keyExtractor: keyOf,
    renderItem,
    refreshControl,
    onViewableItemsChanged,
    ListFooterComponent: <View>{props.footerComponent}</View>,
    contentContainerStyle: props.contentContainerStyle,
    keyboardShouldPersistTaps: 'handled',
    // Below the search suggestions, the keyboard leaves room for only one or two products.
    keyboardDismissMode: Platform.OS === 'web' ? 'none' : 'on-drag',
    automaticallyAdjustContentInsets: false,
    alwaysBounceVertical: false,
  } as const;
}

/** Returns the batch sizes for lists that do not recycle their cells. The sizes are numbers of rows, not of products. */
function batchesOf(props: Props) {
  const rows = PRODUCT_PAGE_SIZE / columnsOf(props);
  return { initialNumToRender: rows, maxToRenderPerBatch: rows, removeClippedSubviews: false };
}

const Header = ({ isHeaderFixed, headerComponent }: Pick<Props, 'isHeaderFixed' | 'headerComponent'>) => (
  <View style={isHeaderFixed && styles.fixedHeader}>{headerComponent}</View>
);

function RecyclingList(props: Props) {
  const drawAhead = useAppSelector(selectShoppingRamSpecificConfig)?.plp_draw_distance_screen_multiple;
  const list = useListProps(props);
  const ref = useScroller(props);
  const isHeaderAbove = !props.isStickySearchHeader;
  return (
    <>
      {isHeaderAbove && <Header {...props} />}
      <FlashList
        {...list}
        ref={ref}
        ListHeaderComponent={
          <>
            {!isHeaderAbove && <Header {...props} />}
            {props.bannerComponent}
            {isHeaderAbove && props.numberOfResultComponent}
          </>
        }
        bones={columnsOf(props) === 2 ? CARD_BONES : ROW_BONES}
        drawDistance={SCREEN_HEIGHT * (drawAhead || DRAW_AHEAD_SCREENS)}
        maintainVisibleContentPosition={NO_ANCHORING}
      />
    </>
  );
}

function PlainList(props: Props) {
  const list = useListProps(props);
  const ref = useScroller(props);
  return (
    <FlatList
      {...list}
      {...batchesOf(props)}
      ref={ref}
      ListHeaderComponent={
        <>
          <Header {...props} />
          {props.bannerComponent}
        </>
      }
      stickyHeaderIndices={props.isHeaderFixed && !props.isStickySearchHeader ? PINNED : undefined}
    />
  );
}

/**
 * A list whose scroll position also moves something else: the picture above the tabs of a sub-category, or the filter bar of a
 * category.
 */
function AnimatedList(props: Props) {
  const { isCategoryRevampList, isStickySearchHeader, isHeaderFixed } = props;
  const isInTabs = use(SubCategoryTabsLayoutContext);
  const tabs = use(SubCategoryTabsLayoutScreenScrollContext);
  const { maxScrollYOffset } = useTabsLayoutHeaderImageDimensions(tabs?.hasHeaderImage);
  const list = useListProps(props, true);
  const ref = useScroller(props, isInTabs ? tabs?.scrollY : undefined);

  return (
    <AnimatedFlatList
      {...list}
      {...batchesOf(props)}
      ref={ref}
      ListHeaderComponent={
        isCategoryRevampList ? (
          <>
            {props.bannerComponent}
            {props.numberOfResultComponent}
          </>
        ) : (
          <TabsListHeader {...props} maxScrollYOffset={maxScrollYOffset} />
        )
      }
      stickyHeaderIndices={(isStickySearchHeader ? isInTabs : isHeaderFixed) ? PINNED : undefined}
      onScroll={isCategoryRevampList ? props.productsListOnScroll : tabs?.onScroll}
      scrollEventThrottle={16}
      bounces={!isCategoryRevampList}
      contentContainerStyle={[
        isInTabs && styles.tabContent,
        { paddingTop: maxScrollYOffset },
        props.contentContainerStyle,
      ]}
    />
  );
}

/** Shows a paged list of products, as a grid of cards in two columns or as rows in the search. */
export function ProductsList(props: Props) {
  const isRecycling = useFeatureToggle(FLASH_LIST_IMPLEMENTATION);
  const isAnimated = use(SubCategoryTabsLayoutContext) || props.isCategoryRevampList;
  const StillList = isRecycling ? RecyclingList : PlainList;
  const List = isAnimated ? AnimatedList : StillList;
  return (
    <ProductHtmlConfigProvider>
      <View style={styles.grid}>
        {/* The key remounts the list when the number of columns changes, because a mounted list does not support this
            change. */}
        <List key={columnsOf(props)} {...props} />
      </View>
    </ProductHtmlConfigProvider>
  );
}

const styles = StyleSheet.create({
  grid: { flex: 1, backgroundColor: GROUND },
  fixedHeader: { backgroundColor: colors.tds_global_color_white },
  tabContent: { minHeight: SCREEN_HEIGHT },
});
