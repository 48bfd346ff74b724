import { useEffect, useRef } from 'react';
import { handleCategoryNavigation } from '@/features/catalogue/categoryNavigation';
import { useCategories } from '@/features/catalogue/hooks/useCategories';
import type { AppParamList, Routes } from '@/navigation/routes';
import { ModulePageType } from '@/tracking/pages';

/** Opens the category that a deep link names, once the categories are loaded. */
export function useHandleDeeplinksAndNotifications(params: AppParamList[typeof Routes.HomePage]) {
  const { categoriesList } = useCategories();
  // The `params` of the last link that was opened, so that a reload of the categories does not open the same link again.
  const handled = useRef<object>(undefined);

  useEffect(() => {
    if (!params?.categoryId || categoriesList.length === 0 || handled.current === params) return;
    handled.current = params;
    handleCategoryNavigation(params.categoryId, categoriesList, ModulePageType.DeepLink);
  }, [params, categoriesList]);
}
