import { FlashList } from '@shopify/flash-list';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import type {
  BrandCategoryTreeContract,
  CategoryTreeBrandContract,
} from '@/clients/library/pageStructure/contracts';
import { useFlashListEdgeViewableItems } from '@/configuration/utilities/useFlashListEdgeViewableItems';
import { Text } from '@/design/atoms/Text';
import { sharedStyles } from '@/design/sharedStyles';
import { fonts } from '@/design/tokens/fonts';
import { useOnPressFromConfigurableContextTarget } from '@/features/content/hooks/useOnPressFromConfigurableContextTarget';
import { SOURCE_EVENTS } from '@/tracking/events';
import { ModulePageType } from '@/tracking/pages';
import { CategoryTitle } from '../../components/items/parts';
import { CategoryTreeBrandImage } from './atoms';
import {
  type TreeListProps,
  useCategoryTreeBrandsByCategoryListActiveIndexHandler,
  useTrackBrandClick,
} from './hooks';
import { itemStyles, SectionFrame, SectionSeparator } from './layout';

export function CategoryTreeBrandsByCategoryList({ data, pageHandle, ...active }: TreeListProps) {
  const { viewableEdgeItems, handleViewableItemsChanged } = useFlashListEdgeViewableItems();
  const { listRef, handleScrollBeginDrag } = useCategoryTreeBrandsByCategoryListActiveIndexHandler(
    active.activeItemIndex,
    active.setActiveItemIndex,
    viewableEdgeItems.firstIndex,
  );
  // A browser's list reports no drags.
  const browserDrags = Platform.OS === 'web' && {
    onWheel: handleScrollBeginDrag,
    onTouchMove: handleScrollBeginDrag,
  };

  return (
    <View {...browserDrags} style={sharedStyles.flex1}>
      <FlashList
        ref={listRef}
        testID="brands_by_category"
        data={data}
        ItemSeparatorComponent={SectionSeparator}
        onViewableItemsChanged={handleViewableItemsChanged}
        onScrollBeginDrag={handleScrollBeginDrag}
        renderItem={({ item }) => <CategoryTreeCategorySection {...item} pageHandle={pageHandle} />}
      />
    </View>
  );
}

function CategoryTreeCategorySection({
  categoryTitle,
  brands,
  pageHandle,
}: BrandCategoryTreeContract & Pick<TreeListProps, 'pageHandle'>) {
  const trackClick = useTrackBrandClick(pageHandle);
  const actionOf = useOnPressFromConfigurableContextTarget({
    module: ModulePageType.AllBrandsByCategoryList,
    sourceEvent: SOURCE_EVENTS.ALL_BRANDS_BY_CATEGORY_LIST,
  });

  function onPress(brand: CategoryTreeBrandContract, index: number) {
    actionOf({ target: brand.target, index })?.();
    trackClick(brand, index);
  }

  return (
    <SectionFrame
      title={
        <Text role="heading" style={styles.title}>
          {categoryTitle}
        </Text>
      }
      cells={brands.map((brand, index) => (
        <CategoryTreeBrandItem key={index} item={brand} onPress={() => onPress(brand, index)} />
      ))}
    />
  );
}

const CategoryTreeBrandItem = ({
  item,
  onPress,
}: {
  item: CategoryTreeBrandContract;
  onPress: () => void;
}) => (
  <Pressable role="button" onPress={onPress} style={itemStyles.brand}>
    <CategoryTreeBrandImage logo={item.logo} />
    <CategoryTitle style={styles.brandTitle}>{item.title}</CategoryTitle>
  </Pressable>
);

const styles = StyleSheet.create({
  title: { ...fonts.style.tds_ui_font_heading_h3_bold, lineHeight: 30 },
  // Wider than the logo, into the gap between two, so that a long name stays in one piece.
  brandTitle: { width: 88, maxWidth: 88 },
});
