import { Pressable } from 'react-native';
import type { BrandCategoryTreeContract } from '@/clients/library/pageStructure/contracts';
import { useFlashListEdgeViewableItems } from '@/core/useFlashListEdgeViewableItems';
import { FlashList } from '@/design/lists/FlashList';
import {
  CategoryTreeVerticalMenuItemImage,
  CategoryTreeVerticalMenuItemMarker,
  CategoryTreeVerticalMenuItemTitle,
} from './atoms';
import {
  type TreeListProps,
  useCategoryTreeVerticalMenuActiveIndexHandler,
  useTrackBrandCategoryClick,
} from './hooks';
import { itemStyles } from './layout';

export function CategoryTreeVerticalMenu({
  data,
  activeItemIndex,
  setActiveItemIndex,
  pageHandle,
}: TreeListProps) {
  const { viewableEdgeItems, handleViewableItemsChanged } = useFlashListEdgeViewableItems();
  const { listRef } = useCategoryTreeVerticalMenuActiveIndexHandler(activeItemIndex, viewableEdgeItems);
  const trackClick = useTrackBrandCategoryClick(pageHandle);

  function onPress(index: number, item: BrandCategoryTreeContract) {
    setActiveItemIndex(index);
    trackClick(item, index);
  }

  return (
    <FlashList
      ref={listRef}
      data={data}
      showsVerticalScrollIndicator={false}
      onViewableItemsChanged={handleViewableItemsChanged}
      renderItem={({ item, index }) => (
        <CategoryTreeVerticalMenuItem
          item={item}
          index={index}
          active={index === activeItemIndex}
          onPress={onPress}
        />
      )}
    />
  );
}

type ItemProps = {
  item: BrandCategoryTreeContract;
  index: number;
  active: boolean;
  onPress: (index: number, item: BrandCategoryTreeContract) => void;
};

export const CategoryTreeVerticalMenuItem = ({ item, index, active, onPress }: ItemProps) => (
  <Pressable
    role="tab"
    aria-selected={active}
    onPress={() => onPress(index, item)}
    style={itemStyles.menuRow}
  >
    {active && <CategoryTreeVerticalMenuItemMarker />}
    <CategoryTreeVerticalMenuItemImage logo={item.logo} />
    <CategoryTreeVerticalMenuItemTitle categoryTitle={item.categoryTitle} active={active} />
  </Pressable>
);
