import { CategoryLayout } from '@/clients/library/pageStructure/contracts';
import {
  APP_ENABLE_SUGGESTED_LIST,
  SHOPPING_ENABLE_ALCOHOL_CATEGORY_FOR_ALL_USERS,
} from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { selectAccountAccessToken, selectIsFRCustomer } from '@/features/account/selectors';
import { selectHomePageStructureCategories, selectSideCategories } from '@/features/home/selectors';
import { addSuggestedListToCategories, addTovakMailToCategories } from '../categoryUtils';

/**
 * The category tree that this customer may see. A feature flag decides whether it contains alcohol. Only franchise customers
 * see the suggested list.
 */
export function useCategories() {
  const showsAlcohol = useFeatureToggle(SHOPPING_ENABLE_ALCOHOL_CATEGORY_FOR_ALL_USERS);
  const hasSuggestedList = useFeatureToggle(APP_ENABLE_SUGGESTED_LIST);
  const isFRCustomer = useAppSelector((state) =>
    Boolean(selectAccountAccessToken(state) && selectIsFRCustomer(state)),
  );
  const stored = useAppSelector(selectHomePageStructureCategories);
  const sideCategory = useAppSelector((state) => selectSideCategories(state, showsAlcohol));

  const allowed = addTovakMailToCategories(stored, showsAlcohol);
  const categoriesList = hasSuggestedList && isFRCustomer ? addSuggestedListToCategories(allowed) : allowed;
  const filteredNonHiddenCategoriesList = categoriesList.filter(
    ({ layout }) => layout !== CategoryLayout.Hidden,
  );
  return { categoriesList, sideCategory, filteredNonHiddenCategoriesList };
}
