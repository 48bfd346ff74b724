import { FlashList } from '@shopify/flash-list';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  RefreshControl,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { SCREEN_HEIGHT } from '@/configuration/appConstants';
import { FLASH_LIST_IMPLEMENTATION, PRODUCT_LIST_PAGE_LOADER } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { colors } from '@/design/tokens/colors';
import { selectShoppingRamSpecificConfig } from '@/features/app/selectors';
import { findProductById } from '@/features/search/hits';
import { startBackgroundTimer } from '@/platform/backgroundTimer';
import { PRODUCT_PAGE_SIZE } from '../../constants';
import { ProductListLayout } from '../../types';
import { useListedBasketLine } from '../cards/basketLines';
import { ProductCardZiz } from '../cards/ProductCardZiz';
import type { CardProduct, ProductCardProps, TriggerType } from '../cards/types';

const END_THRESHOLD_SCREENS = 1.5;
const DRAW_AHEAD_SCREENS = 1.25;
const REFRESH_MS = 500;
const INVISIBLE = colors.tds_global_opacity_0;

export type ProductPress = { product: CardProduct; position: number; triggerType: TriggerType };

type CellProps = Pick<ProductCardProps, 'analytic' | 'addQueryToSearchHistory'> & {
  onProductPress?: (press: ProductPress) => void;
};

type Props = CellProps & {
  products: readonly CardProduct[];
  /** Asked only about products whose stock is not a number. */
  outOfStockProducts?: readonly CardProduct[];
  headerComponent?: ReactNode;
  bannerComponent?: ReactNode;
  numberOfResultComponent?: ReactNode;
  footerComponent?: ReactNode;
  isHeaderFixed?: boolean;
  /** The header belongs to the list and scrolls with it. */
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
  contentContainerStyle?: StyleProp<ViewStyle>;
};

function isSoldOut(product: CardProduct, outOfStockProducts?: readonly CardProduct[]) {
  const known =
    typeof product.totalInventory === 'number' ? product : findProductById(outOfStockProducts, product.id);
  return !!known && known.totalInventory < 1;
}

function Cell({
  onProductPress,
  ...card
}: CellProps & Pick<ProductCardProps, 'product' | 'index' | 'isOutOfStock'>) {
  const { product, index: position } = card;
  return (
    <ProductCardZiz
      {...card}
      layout={ProductListLayout.PRODUCT}
      basketItem={useListedBasketLine(product)}
      onPress={(triggerType) => onProductPress?.({ product, position, triggerType })}
    />
  );
}

const keyOf = ({ id, sku }: CardProduct, index: number) => `${id}-${sku}-${index}`;

/** Without the page loader's flag only a fling asks for more, once. */
function usePaging({ nextPage, onEndReached, getYAxis }: Props) {
  const wasFlung = useRef(false);
  return {
    onEndReachedThreshold: END_THRESHOLD_SCREENS,
    onEndReached() {
      if (getFeatureToggle(PRODUCT_LIST_PAGE_LOADER) ? nextPage : wasFlung.current) onEndReached?.();
      wasFlung.current = false;
    },
    onMomentumScrollBegin() {
      wasFlung.current = true;
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      // A browser reports no flings.
      if (Platform.OS === 'web') wasFlung.current = true;
      getYAxis?.(nativeEvent.contentOffset?.y ?? 0);
    },
  };
}

/** The caller shows the reload; the system's indicator stays invisible. */
function usePullToRefresh(onRefresh?: () => void) {
  const [refreshing, setRefreshing] = useState(false);
  if (!onRefresh) return undefined;

  const refresh = () => {
    setRefreshing(true);
    onRefresh();
    startBackgroundTimer(() => setRefreshing(false), REFRESH_MS);
  };
  return (
    <RefreshControl
      refreshing={refreshing}
      onRefresh={refresh}
      colors={[INVISIBLE]}
      tintColor={INVISIBLE}
      progressBackgroundColor={INVISIBLE}
      progressViewOffset={-300}
    />
  );
}

type Scroller = { scrollToOffset(to: { offset: number }): void };

function useScrollReset({ resetScroll, onResetScroll }: Props) {
  const list = useRef<Scroller | null>(null);
  const reportReset = useEffectEvent(() => onResetScroll?.(false));
  useEffect(() => {
    if (!resetScroll) return;
    list.current?.scrollToOffset({ offset: 0 });
    reportReset();
  }, [resetScroll]);
  return (scroller: Scroller | null) => {
    list.current = scroller;
  };
}

/** The two-column grid of every paged product list. */
export function ProductsList(props: Props) {
  const { products, outOfStockProducts, headerComponent, isHeaderFixed, isStickySearchHeader } = props;
  const { analytic, addQueryToSearchHistory, onProductPress, getScrollPosition } = props;
  const isRecycling = useFeatureToggle(FLASH_LIST_IMPLEMENTATION);
  const drawAhead = useAppSelector(selectShoppingRamSpecificConfig)?.plp_draw_distance_screen_multiple;
  const paging = usePaging(props);
  const refreshControl = usePullToRefresh(props.onRefresh);
  const ref = useScrollReset(props);
  // The lists refuse a change of this handler.
  const [onViewableItemsChanged] = useState(
    () =>
      ({ viewableItems: [first] }: { viewableItems: { index: number | null }[] }) => {
        if (first?.index) getScrollPosition?.(first.index);
      },
  );

  const renderItem = ({ item, index }: { item: CardProduct; index: number }) => (
    <Cell
      product={item}
      index={index}
      isOutOfStock={isSoldOut(item, outOfStockProducts)}
      analytic={analytic}
      addQueryToSearchHistory={addQueryToSearchHistory}
      onProductPress={onProductPress}
    />
  );
  const isHeaderAbove = isRecycling && !isStickySearchHeader;
  const header = <View style={isHeaderFixed && styles.fixedHeader}>{headerComponent}</View>;
  const list = {
    ...paging,
    testID: 'products_list',
    data: products,
    numColumns: 2,
    keyExtractor: keyOf,
    renderItem,
    refreshControl,
    onViewableItemsChanged,
    ListHeaderComponent: (
      <>
        {!isHeaderAbove && header}
        {props.bannerComponent}
        {isHeaderAbove && props.numberOfResultComponent}
      </>
    ),
    ListFooterComponent: <View>{props.footerComponent}</View>,
    contentContainerStyle: props.contentContainerStyle,
    keyboardShouldPersistTaps: 'handled',
    automaticallyAdjustContentInsets: false,
    alwaysBounceVertical: false,
  } as const;

  return (
    <View style={styles.grid}>
      {isHeaderAbove && header}
      {isRecycling ? (
        <FlashList
          {...list}
          ref={ref}
          drawDistance={SCREEN_HEIGHT * (drawAhead || DRAW_AHEAD_SCREENS)}
          maintainVisibleContentPosition={NO_ANCHORING}
        />
      ) : (
        <FlatList
          {...list}
          ref={ref}
          // These count rows.
          initialNumToRender={PRODUCT_PAGE_SIZE / 2}
          maxToRenderPerBatch={PRODUCT_PAGE_SIZE / 2}
          removeClippedSubviews={false}
          stickyHeaderIndices={isHeaderFixed && !isStickySearchHeader ? [0] : undefined}
        />
      )}
    </View>
  );
}

const NO_ANCHORING = { disabled: true };

const styles = StyleSheet.create({
  grid: { flex: 1, backgroundColor: colors.tds_global_color_grey_10 },
  fixedHeader: { backgroundColor: colors.tds_global_color_white },
});
