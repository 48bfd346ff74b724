/*
 * Runs a two-pane category browser. The side list and the expandable menu share one press handler,
 * which changes the current category in local state, and the right pane shows that category's
 * banners and children. Pressing a child leaves this state alone and navigates, either to a flexi
 * page or through the category opener. Both kinds of press are reported to analytics first or
 * alongside. A waiting view is shown until some category with children is available.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { CategoriesContract } from '@/clients/library/pageStructure/contracts';
import { sleep } from '@/core/sleep';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { setTabNavigationBarHidden } from '@/features/app/actions';
import { setEventDataAction } from '@/features/search/actions';
import { SEARCH_PERFORM_SOURCE_EVENT } from '@/features/search/constants';
import { BAR_HIDING_TIME } from '@/navigation/hooks/useShoppingNavigation';
import { navigateToFlexiPage } from '@/navigation/links/flexiPage';
import { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import { trackPageViewEventAction } from '@/tracking/actions';
import { CATEGORY_SOURCE_EVENTS } from '@/tracking/events';
import { type Open, openCategoryOf } from '../../categoryNavigation';
import { collectionOf } from '../../categoryUtils';
import { WaitingForCategories } from '../../components/WaitingForCategories';
import { useCategories } from '../../hooks/useCategories';
import { useCategoryScrollAnalytics } from '../../hooks/useCategoryScrollAnalytics';
import { useTrackCategoryNavigation } from '../../hooks/useTrackCategoryNavigation';
import { SUB_CATEGORY_GRID } from '../../metrics';
import type { CategoryListParams } from '../../types';
import { CategoryBanners } from './CategoryBanners';
import { ExpandableCategoryMenu } from './ExpandableCategoryMenu';
import { SubCategoryGroups } from './SubCategoryGroups';
import { TopLevelCategoryCarousel } from './TopLevelCategoryCarousel';

const { TIER_1, TIER_2 } = CATEGORY_SOURCE_EVENTS;

/**
 * Returns the chosen category, or the first category if none is chosen. The category is read from the current tree, so that its
 * titles are in the current language.
 */
function useCurrentCategory({ category, key }: CategoryListParams, sideCategory: CategoriesContract[]) {
  // The choice is stored with the `key` of the route parameters it came from, so that new
  // parameters can be told from ones already used.
  const [choice, setChoice] = useState({ category, key });
  // Setting state during render makes React render again at once with the new choice. The key
  // comparison ends this after one pass and keeps old parameters from undoing a later press in the
  // list.
  if (category && key && key !== choice.key) setChoice({ category, key });

  // Falls back to the category from the parameters if the side list does not contain it.
  const chosen =
    sideCategory.find(({ categoryId }) => categoryId === choice.category?.categoryId) ?? choice.category;
  // A chosen category without children is passed over in favour of the first one in the list that
  // has some. If there is none, `current` is undefined.
  const current = [chosen, ...sideCategory].find((candidate) => candidate?.children?.length);
  // Spreading `choice` keeps its key, so the same route parameters are not applied again.
  return [current, (next: CategoriesContract) => setChoice({ ...choice, category: next })] as const;
}

/**
 * The screen for top-level categories with the side layout. These categories are listed at the left, and the children of the
 * selected category at the right.
 */
export function CategoryList({ navigation, route }: ScreenProps<typeof Routes.CategoryList>) {
  const dispatch = useDispatch();
  const { sideCategory } = useCategories();
  const [current, choose] = useCurrentCategory(route.params ?? {}, sideCategory);
  const dispatchAnalytics = useTrackCategoryNavigation();
  const { onScrollStart } = useCategoryScrollAnalytics();

  useEffect(() => {
    dispatch(trackPageViewEventAction({ currentPage: Routes.CategoryList, currentId: Routes.CategoryList }));
  }, [dispatch]);

  // The expandable menu can also pass a category without children. Such a press is reported but
  // leaves the selection as it is.
  function onVerticalItemPress(category: CategoriesContract, indexClicked: number) {
    if (category.children?.length) choose(category);
    dispatchAnalytics(category, { sourceEvent: TIER_1, indexClicked, menuGroup: category.menuGroup });
  }

  async function onItemPress(category: CategoriesContract, indexClicked: number) {
    if (!current) return;
    dispatchAnalytics(category, { sourceEvent: TIER_2, indexClicked, menuGroup: category.menuGroup });
    // A collection category skips this branch even if it has a page handle, and opens through
    // `openCategoryOf` below.
    if (!category.isCollectionCategory && category.flexiPageHandle) {
      dispatch(setTabNavigationBarHidden(true));
      // Waits for the tab bar to hide before the page opens.
      await sleep(BAR_HIDING_TIME);
      return navigateToFlexiPage({ navigation, pageHandle: category.flexiPageHandle });
    }
    const sourceEvent = route.params?.analytic?.sourceEvent;
    dispatch(setEventDataAction({ sourceEvent: SEARCH_PERFORM_SOURCE_EVENT.CATEGORY_SEARCH }));
    // `pageSlug` is added only for a category with a collection. Spreading a falsy value adds no
    // property.
    const analytic = { sourceEvent, ...(collectionOf(category) && { pageSlug: category.slug }) };
    // The path runs from the parent to the pressed child.
    openCategoryOf([current, category], navigation.navigate as Open, { analytic });
  }

  if (!current) return <WaitingForCategories />;
  // The `key` on the right pane remounts it for each category, so it starts at the top and its
  // banners report their impressions afresh. The menu comes last so that its layer lies over both
  // panes.
  return (
    <View style={styles.screen}>
      <TopLevelCategoryCarousel
        categoriesList={sideCategory}
        selectedCategoryIndex={current.categoryId}
        onPressCategoryItem={onVerticalItemPress}
        onScrollStart={() => onScrollStart(TIER_1)}
      />
      <ScrollView
        key={current.categoryId}
        bounces={false}
        showsVerticalScrollIndicator={false}
        onScroll={() => onScrollStart(TIER_2)}
        scrollEventThrottle={100}
        contentContainerStyle={styles.page}
      >
        <CategoryBanners category={current} />
        <SubCategoryGroups subCategories={current.children} onItemPress={onItemPress} />
      </ScrollView>
      <ExpandableCategoryMenu categoriesList={sideCategory} onPressCategoryItem={onVerticalItemPress} />
    </View>
  );
}

/**
 * The horizontal padding is the `GRID_MARGIN` that `gridOf` subtracts twice from the window width.
 * The two must stay equal, or the column count no longer fits the real space.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, flexDirection: 'row', backgroundColor: colors.tds_global_color_white },
  page: {
    gap: spaces.tds_global_space_20,
    paddingVertical: spaces.tds_global_space_16,
    paddingHorizontal: SUB_CATEGORY_GRID.GRID_MARGIN,
  },
});
