import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { inOneGo, Later } from '@/core/Later';
import { HorizontalScrollView, type HorizontalScrollViewProps } from './HorizontalScrollView';
import { useScrollListCalculations } from './useScrollListCalculations';

type Props<Item> = Pick<HorizontalScrollViewProps, 'loading' | 'onScrollStart' | 'showSlideIndicator'> & {
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  itemWidth: number;
  itemHeight: number;
  itemsSpacingHorizontal: number;
  itemsSpacingVertical: number;
  rowsAmount?: number;
  horizontalSpace?: number;
  isFixedSpaceBetweenItems?: boolean;
  /** Overrides the calculated gap between columns. */
  spaceBetweenItems?: number;
  itemSkeleton?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
};

const range = (length: number) => Array.from({ length }, (_, index) => index);

/** A grid that is filled column by column. It scrolls sideways if it is wider than the screen. */
export function HorizontalScrollList<Item>({
  data,
  renderItem,
  itemWidth,
  itemHeight,
  itemsSpacingHorizontal,
  itemsSpacingVertical,
  rowsAmount = 2,
  horizontalSpace = 0,
  isFixedSpaceBetweenItems = false,
  spaceBetweenItems,
  itemSkeleton,
  containerStyle,
  ...scroller
}: Props<Item>) {
  const rows = Math.max(rowsAmount, 1);
  const layout = useScrollListCalculations({
    itemsQuantity: data.length,
    itemWidth,
    itemHeight,
    itemsSpacingHorizontal,
    itemsSpacingVertical,
    horizontalSpace,
    rowsAmount: rows,
    isFixedSpaceBetweenItems,
  });
  const frame = {
    height: layout.contentHeight,
    paddingHorizontal: horizontalSpace,
    columnGap: spaceBetweenItems ?? layout.itemSpaceHorizontal,
  };

  function renderGrid(cells: ReactNode[]) {
    const columns = range(Math.ceil(cells.length / rows)).map((column) => (
      <View key={column} style={styles.column}>
        {range(Math.min(rows, cells.length - column * rows)).map((row) => (
          <View key={row}>{cells[column * rows + row]}</View>
        ))}
      </View>
    ));
    const inView = layout.itemsPerSlide / rows;
    return (
      <View style={[styles.grid, frame, containerStyle]}>
        {columns.slice(0, inView)}
        {columns.length > inView && <Later wait={inOneGo}>{columns.slice(inView)}</Later>}
      </View>
    );
  }

  return (
    <HorizontalScrollView
      {...scroller}
      indicatorRelativeWidth={layout.indicatorRelativeWidth}
      isContentFitScreen={layout.isItemsFitInSlide}
      contentSkeleton={renderGrid(
        Array(layout.itemsPerSlide).fill(itemSkeleton ?? <View style={{ width: itemWidth }} />),
      )}
    >
      {renderGrid(data.map((item, index) => renderItem(item, index)))}
    </HorizontalScrollView>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row' },
  column: { justifyContent: 'space-between' },
});
