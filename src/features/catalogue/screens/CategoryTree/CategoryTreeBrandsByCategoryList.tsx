import { Platform, Pressable, View } from 'react-native';
import type {
  BrandCategoryTreeContract,
  CategoryTreeBrandContract,
} from '@/clients/library/pageStructure/contracts';
import { useFlashListEdgeViewableItems } from '@/core/useFlashListEdgeViewableItems';
import { FlashList } from '@/design/lists/FlashList';
import { sharedStyles } from '@/design/sharedStyles';
import { useOnPressFromConfigurableContextTarget } from '@/features/content/hooks/useOnPressFromConfigurableContextTarget';
import { SOURCE_EVENTS } from '@/tracking/events';
import { ModulePageType } from '@/tracking/pages';
import { CategoryTreeBrandImage, CategoryTreeBrandTitle, CategoryTreeTitle } from './atoms';
import {
  type TreeListProps,
  useCategoryTreeBrandsByCategoryListActiveIndexHandler,
  useTrackBrandClick,
} from './hooks';
import { BRAND_BONES, itemStyles, SectionFrame, SectionSeparator } from './layout';

export function CategoryTreeBrandsByCategoryList({ data, pageHandle, ...active }: TreeListProps) {
  const { viewableEdgeItems, handleViewableItemsChanged } = useFlashListEdgeViewableItems();
  const { listRef, handleScrollBeginDrag } = useCategoryTreeBrandsByCategoryListActiveIndexHandler(
    active.activeItemIndex,
    active.setActiveItemIndex,
    viewableEdgeItems.firstIndex,
  );
  // Detects drags in browsers, where the list does not call `onScrollBeginDrag`.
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
        bones={BRAND_BONES}
        ItemSeparatorComponent={SectionSeparator}
        onViewableItemsChanged={handleViewableItemsChanged}
        onScrollBeginDrag={handleScrollBeginDrag}
        renderItem={({ item }) => <CategoryTreeCategorySection {...item} pageHandle={pageHandle} />}
      />
    </View>
  );
}

export function CategoryTreeCategorySection({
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
      title={<CategoryTreeTitle categoryTitle={categoryTitle} />}
      cells={brands.map((brand, index) => (
        <CategoryTreeBrandItem key={index} item={brand} onPress={() => onPress(brand, index)} />
      ))}
    />
  );
}

export const CategoryTreeBrandItem = ({
  item,
  onPress,
}: {
  item: CategoryTreeBrandContract;
  onPress: () => void;
}) => (
  <Pressable role="button" onPress={onPress} style={itemStyles.brand}>
    <CategoryTreeBrandImage logo={item.logo} />
    <CategoryTreeBrandTitle title={item.title} />
  </Pressable>
);
