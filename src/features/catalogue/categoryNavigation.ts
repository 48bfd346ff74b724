import { type CategoriesContract, CategoryLayout } from '@/clients/library/pageStructure/contracts';
import { CATEGORY_ID_PREFIX } from '@/configuration/constants/values';
import { storeFacade } from '@/core/storeFacade';
import {
  applyFilterActionV2,
  setCategoryNameAction,
  setCategorySlugAction,
  setCategoryTierSourceEvent,
  setIsCallSearchPerform,
  setIsCustomFilterAction,
  setIsGlobalSearchAction,
  setSubCategoryCollection,
} from '@/features/search/actions';
import { FILTER_ATTRIBUTES } from '@/features/search/constants';
import { collectionFilter } from '@/features/search/navigationHelpers';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { findCategoryAndTierOneLayoutById, findCategoryTierBySlug } from './categoryUtils';

/** Sets the search up so that the screen opened next lists the category, or the collection it stands for. */
export function dispatchSearchByCategory({
  title,
  slug,
  isCollectionCategory,
  referenceCollection,
}: CategoriesContract) {
  const { dispatch } = storeFacade;
  dispatch(setCategoryNameAction(title ?? ''));
  dispatch(setIsCustomFilterAction(true));
  dispatch(setIsGlobalSearchAction(false));
  dispatch(setIsCallSearchPerform(true));
  dispatch(setCategoryTierSourceEvent(findCategoryTierBySlug(slug)));

  if (isCollectionCategory && referenceCollection?.collectionName) {
    const { collectionName, collectionId } = referenceCollection;
    dispatch(setCategorySlugAction(undefined));
    dispatch(setSubCategoryCollection(collectionName));
    dispatch(applyFilterActionV2([collectionFilter(collectionName, collectionId)]));
  } else {
    dispatch(setSubCategoryCollection(''));
    dispatch(setCategorySlugAction(slug));
    dispatch(applyFilterActionV2([{ attribute: FILTER_ATTRIBUTES.CATEGORY, values: [slug] }]));
  }
}

/** Opens a category of the tree as its top level's layout asks. A link may give the id as its bare number. */
export function handleCategoryNavigation(id: string, categories: CategoriesContract[], source: string) {
  const found = findCategoryAndTierOneLayoutById(/^\d+$/.test(id) ? CATEGORY_ID_PREFIX + id : id, categories);
  const { targetedCategory: category, hierarchyCategory } = found;
  if (!id || !category) return;
  const listParams = { category, layout: category.layout, source };
  const categoryName = category.title || undefined;

  if (found.levelOneCategoryLayout !== CategoryLayout.Side) {
    if (category.children?.length) return navigate(Routes.SubCategoryList, listParams);
    storeFacade.dispatch(setIsGlobalSearchAction(false));
    storeFacade.dispatch(setCategorySlugAction(category.slug));
    return navigate(Routes.Search, { categoryName });
  }
  if (found.isTierOneCategory) return navigate(Routes.CategoryList, listParams);

  dispatchSearchByCategory(category);
  navigate(Routes.Search, {
    categoryName,
    defaultSelectedCategorySlug: category.slug,
    categoryData: hierarchyCategory.length === 3 ? hierarchyCategory[1] : category,
  });
}
