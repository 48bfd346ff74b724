import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import type {
  BrandCategoryTreeContract,
  CategoryTreeBrandContract,
} from '@/clients/library/pageStructure/contracts';
import { getFlexiPageName } from '@/configuration/pageHandles';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';

/** The props of both lists: the category menu and the brands. Both lists share the index of the active category. */
export type TreeListProps = {
  data: readonly BrandCategoryTreeContract[];
  activeItemIndex: number;
  setActiveItemIndex: (index: number) => void;
  pageHandle?: string;
};

type List = FlashListRef<BrandCategoryTreeContract>;

/** Scrolls the category menu until the active row is visible, and no further. */
export function useCategoryTreeVerticalMenuActiveIndexHandler(
  activeItemIndex: number,
  { firstIndex, lastIndex }: { firstIndex: number; lastIndex: number },
) {
  const listRef = useRef<List>(null);
  const handled = useRef(activeItemIndex);
  useEffect(() => {
    if (handled.current === activeItemIndex) return;
    handled.current = activeItemIndex;
    if (firstIndex < activeItemIndex && activeItemIndex < lastIndex) return;
    const viewPosition = firstIndex >= activeItemIndex ? 0 : 1;
    listRef.current?.scrollToIndex({ index: activeItemIndex, viewPosition, animated: true });
  }, [activeItemIndex, firstIndex, lastIndex]);
  return { listRef };
}

/**
 * Scrolls the brand list to the category that was pressed in the menu. When the customer scrolls the brand list by hand, the
 * first visible category becomes active.
 */
export function useCategoryTreeBrandsByCategoryListActiveIndexHandler(
  activeItemIndex: number,
  setActiveItemIndex: (index: number) => void,
  viewableIndex: number,
) {
  const listRef = useRef<List>(null);
  const handled = useRef(activeItemIndex);
  const [isFollowing, setIsFollowing] = useState(true);

  useEffect(() => {
    if (handled.current === activeItemIndex) return;
    handled.current = activeItemIndex;
    setIsFollowing(false);
    listRef.current?.scrollToIndex({ index: activeItemIndex, animated: true });
  }, [activeItemIndex]);

  const follow = useEffectEvent((index: number) => {
    handled.current = index;
    setActiveItemIndex(index);
  });
  useEffect(() => {
    if (isFollowing) follow(viewableIndex);
  }, [isFollowing, viewableIndex]);

  return { listRef, handleScrollBeginDrag: () => setIsFollowing(true) };
}

export function useTrackBrandCategoryClick(pageHandle?: string) {
  const dispatch = useDispatch();
  return ({ analyticsName: name }: BrandCategoryTreeContract, indexClicked: number) => {
    const properties = { name, pageName: getFlexiPageName(pageHandle), indexClicked };
    dispatch(trackSDKEventAction(AnalyticsEvents.Shopping.BRAND_CATEGORY_CLICK, properties));
  };
}

export function useTrackBrandClick(pageHandle?: string) {
  const dispatch = useDispatch();
  return ({ title: name, target }: CategoryTreeBrandContract, indexClicked: number) => {
    const properties = { name, pageName: getFlexiPageName(pageHandle), indexClicked, ...target };
    dispatch(trackSDKEventAction(AnalyticsEvents.Shopping.BRAND_CLICK, properties));
  };
}
