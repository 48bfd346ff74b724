import { type CategoriesContract, CategoryLayout } from '@/clients/library/pageStructure/contracts';
import { CATEGORY_ID_PREFIX } from '@/configuration/constants/values';
import { SEARCH_PERSONALISATION_FILTER_FLAG } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { storeFacade } from '@/core/storeFacade';
import { selectAccountAccessToken } from '@/features/account/selectors';
import {
  applyFilterActionV2,
  setCategoryNameAction,
  setCategorySlugAction,
  setCategoryTierSourceEvent,
  setIsCallSearchPerform,
  setIsCustomFilterAction,
  setIsGlobalSearchAction,
  setPersonalise,
  setSubCategoryCollection,
} from '@/features/search/actions';
import { FILTER_ATTRIBUTES } from '@/features/search/constants';
import { collectionFilter, navigateToPlpSearchByCollection } from '@/features/search/navigationHelpers';
import type { AppliedFilter } from '@/features/search/types';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import {
  collectionOf,
  findCategoryAndTierOneLayoutById,
  findCategoryAndTierOneLayoutBySlug,
  findCategoryTierBySlug,
} from './categoryUtils';

/** The filter that limits a search to the category, or to the collection that it stands for. */
export function searchFilterOf(category: CategoriesContract): AppliedFilter {
  const collection = collectionOf(category);
  return collection
    ? collectionFilter(collection.collectionName, collection.collectionId)
    : { attribute: FILTER_ATTRIBUTES.CATEGORY, values: [category.slug] };
}

/** Sets the search up so that the screen opened next lists the category, or the collection it stands for. */
export function dispatchSearchByCategory(category: CategoriesContract) {
  const { dispatch } = storeFacade;
  const { title, slug } = category;
  const collection = collectionOf(category);
  dispatch(setCategoryNameAction(title ?? ''));
  dispatch(setIsCustomFilterAction(true));
  dispatch(setIsGlobalSearchAction(false));
  dispatch(setIsCallSearchPerform(true));
  dispatch(setCategoryTierSourceEvent(findCategoryTierBySlug(slug)));
  dispatch(setSubCategoryCollection(collection?.collectionName ?? ''));
  dispatch(setCategorySlugAction(collection ? undefined : slug));
  dispatch(applyFilterActionV2([searchFilterOf(category)]));
}

/** Limits the search to the category's reference collection, and opens nothing. */
export function dispatchCollectionFilter({ referenceCollection }: CategoriesContract) {
  const { collectionName, collectionId } = referenceCollection ?? {};
  if (collectionName) navigateToPlpSearchByCollection(collectionName, undefined, undefined, collectionId);
}

export function personaliseForMember() {
  const state = storeFacade.getState();
  if (state && selectAccountAccessToken(state) && getFeatureToggle(SEARCH_PERSONALISATION_FILTER_FLAG))
    storeFacade.dispatch(setPersonalise(true));
}

/** A new `key` makes a category list that is open already take the category. */
export const categoryListParams = (category: CategoriesContract, source?: string) => ({
  category,
  subCategoryId: undefined,
  source,
  layout: category.layout,
  key: `${Routes.CategoryList}-${Math.random() * 10000}`,
});

/** The search page with a row of chips: a third-level category is shown among its siblings. */
const chipsParams = (category: CategoriesContract, hierarchy: CategoriesContract[]) => ({
  categoryName: category.title || undefined,
  defaultSelectedCategorySlug: category.slug,
  categoryData: hierarchy.length === 3 ? hierarchy[1] : category,
});

/** Opens a category whose top level has the side layout, and says whether it did. */
export function navigateToCategoryRevampSearch(
  defaultSelectedCategorySlug: string,
  categories: CategoriesContract[],
  source: string | undefined,
  open: (name: typeof Routes.CategoryList | typeof Routes.Search, params: object) => void,
  sourceEvent?: string,
) {
  const found = findCategoryAndTierOneLayoutBySlug(defaultSelectedCategorySlug, categories);
  const category = found.targetedCategory;
  if (!category || found.levelOneCategoryLayout !== CategoryLayout.Side) return false;

  if (found.isTierOneCategory) {
    open(Routes.CategoryList, { ...categoryListParams(category, source), analytic: { sourceEvent } });
  } else {
    dispatchSearchByCategory(category);
    open(Routes.Search, { ...chipsParams(category, found.hierarchyCategory), pageAnalytic: { sourceEvent } });
  }
  return true;
}

/** Opens a category of the tree as its top level's layout asks. A link may give the id as its bare number. */
export function handleCategoryNavigation(id: string, categories: CategoriesContract[], source: string) {
  const found = findCategoryAndTierOneLayoutById(/^\d+$/.test(id) ? CATEGORY_ID_PREFIX + id : id, categories);
  const category = found.targetedCategory;
  if (!id || !category) return;

  const isSide = found.levelOneCategoryLayout === CategoryLayout.Side;
  if (isSide && found.isTierOneCategory)
    return navigate(Routes.CategoryList, categoryListParams(category, source));
  if (!isSide && category.children?.length)
    return navigate(Routes.SubCategoryList, { category, layout: category.layout, source });

  dispatchSearchByCategory(category);
  navigate(
    Routes.Search,
    isSide ? chipsParams(category, found.hierarchyCategory) : { categoryName: category.title || undefined },
  );
}
