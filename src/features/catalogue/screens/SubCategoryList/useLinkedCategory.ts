import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import type { CategoriesContract } from '@/clients/library/pageStructure/contracts';
import { CATEGORY_ID_PREFIX } from '@/configuration/constants/values';
import { leaveFor } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { trackEventAction } from '@/tracking/actions';
import { AnalyticEvents } from '@/tracking/events';
import { ModulePageType } from '@/tracking/pages';
import { collectionOf, findCategoryBySubCategoryId } from '../../categoryUtils';
import type { SubCategoryListParams } from '../../types';

/**
 * Handles a link with a `subCategoryId`. When the category tree has loaded, the screen gets the top-level `category` that
 * contains this id. If the id is a second-level category, its product list opens as a new screen.
 * `subCategoryId` is then removed from the route parameters, so that a reload of the tree does not open the list again.
 */
export function useLinkedCategory(
  navigation: AppNavigation,
  { subCategoryId, source, analytic }: SubCategoryListParams,
  categories: CategoriesContract[],
) {
  const dispatch = useDispatch();
  const hasTree = categories.length > 0;

  const resolve = useEffectEvent((id: string) => {
    const name =
      source === ModulePageType.PushNotification
        ? AnalyticEvents.NOTIFICATION_OPEN_SUB_CATEGORY
        : AnalyticEvents.DEEPLINK_OPEN_SUB_CATEGORY;
    if (source !== ModulePageType.BannerList)
      dispatch(trackEventAction({ name, dict: { subCategoryId: id } }));

    const category = findCategoryBySubCategoryId(categories, id);
    navigation.setParams({ subCategoryId: undefined, category, layout: category?.layout });
    if (!category) return leaveFor(Routes.HomePage);

    const subcategory = categories
      .flatMap(({ children }) => children ?? [])
      .findLast(({ categoryId }) => categoryId === CATEGORY_ID_PREFIX + id);
    if (!subcategory) return;
    const pageSlug = collectionOf(subcategory) && { pageSlug: subcategory.slug };
    navigation.navigate(Routes.ProductList, { subcategory, analytic: { ...analytic, ...pageSlug } });
  });

  useEffect(() => {
    if (subCategoryId && hasTree) resolve(subCategoryId);
  }, [subCategoryId, hasTree]);
}
