import { useDispatch } from 'react-redux';
import type { CategoriesContract } from '@/clients/library/pageStructure/contracts';
import { push } from '@/platform/push';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import {
  getCategoryHierarchyTreeTitlesFromDictionary,
  getCategoryParentAndTitleDictionary,
} from '../categoryUtils';
import { useCategories } from './useCategories';

const IN_APP_MESSAGE_TRIGGER = 'categoryNavigation';

/**
 * Returns a function that reports a press on a category to analytics, with the category's titles from the top level down and
 * the given `properties`.
 */
export function useTrackCategoryNavigation() {
  const dispatch = useDispatch();
  const dictionary = getCategoryParentAndTitleDictionary(useCategories().categoriesList);

  return ({ categoryId }: CategoriesContract, properties?: object) => {
    if (categoryId) push.addTrigger(IN_APP_MESSAGE_TRIGGER, categoryId);
    const titles = getCategoryHierarchyTreeTitlesFromDictionary(dictionary, categoryId);
    dispatch(trackSDKEventAction(AnalyticsEvents.Shopping.CATEGORY_NAVIGATION, { ...titles, ...properties }));
  };
}
