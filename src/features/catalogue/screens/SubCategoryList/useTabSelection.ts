import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import type { CategoriesContract } from '@/clients/library/pageStructure/contracts';
import { SHOPPING_ENABLE_FULL_HEIGHT_TAB_VIEW } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import type { RootState } from '@/core/storeHooks';
import {
  resetSearchValueAction,
  setCategoryNameAction,
  setCategorySlugAction,
} from '@/features/search/actions';
import { getFiltersSelector, searchLoaderSelector, selectSearchValue } from '@/features/search/selectors';
import { SubCategoryTabsLayoutScreenScrollContext } from '@/navigation/scrollContexts';
import { searchFilterOf } from '../../categoryNavigation';
import type { SubCategoryPress } from './useSubCategoryPress';

function isSearchOf(category: CategoriesContract, state: RootState) {
  const { attribute, values } = searchFilterOf(category);
  const applied = getFiltersSelector(state).find((filter) => filter.attribute === attribute);
  return !selectSearchValue(state) && applied?.values[0] === values[0];
}

/** The stack has one header state for all its screens: the one in front gives it its tab's look. */
function useHeaderLook(focused: CategoriesContract | undefined, isInFront: boolean) {
  const scroll = use(SubCategoryTabsLayoutScreenScrollContext);
  const isFullHeight = useFeatureToggle(SHOPPING_ENABLE_FULL_HEIGHT_TAB_VIEW);
  const { bgColor, collectionImage } = focused?.referenceCollection ?? {};
  const hasImage = !!(isFullHeight ? focused?.brandingBanner?.appImageUrl : collectionImage);
  const { setHasHeaderImage, setHeaderBackgroundColor } = scroll ?? {};

  useLayoutEffect(() => {
    if (!isInFront) return;
    setHeaderBackgroundColor?.(bgColor ?? undefined);
    setHasHeaderImage?.(hasImage);
  }, [isInFront, bgColor, hasImage, setHasHeaderImage, setHeaderBackgroundColor]);
}

/** Keeps the one search slice on the focused tab's products, and gives the handler of a press on a tab. */
export function useTabSelection(
  focused: CategoriesContract | undefined,
  tabs: MaterialTopTabBarProps['navigation'],
  press: SubCategoryPress,
) {
  const { dispatch, getState } = useStore<RootState>();
  const scroll = use(SubCategoryTabsLayoutScreenScrollContext);
  const isInFront = useIsFocused();
  const hasStarted = useRef(false);
  useHeaderLook(focused, isInFront);

  function clearSearch() {
    dispatch(setCategorySlugAction(undefined));
    dispatch(setCategoryNameAction(undefined));
    dispatch(resetSearchValueAction());
    scroll?.resetScroll();
  }

  // At first, and after a screen in front has searched for something else. It never leaves the screen.
  const select = useEffectEvent(() => {
    if (!focused || (hasStarted.current && isSearchOf(focused, getState()))) return;
    clearSearch();
    press.search(focused);
    if (!hasStarted.current) press.track(focused);
    hasStarted.current = true;
  });
  useEffect(() => {
    if (isInFront) select();
  }, [isInFront]);

  return (category: CategoriesContract, index: number) => {
    if (category === focused || searchLoaderSelector(getState())) return;
    press.onTabPress(category, index, (params) => {
      clearSearch();
      // Not a jump: that would leave the other tabs' lists mounted on the same slice.
      tabs.reset({ index: 0, routes: [{ name: category.categoryId, params }] });
    });
  };
}
