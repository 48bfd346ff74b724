import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/core/storeHooks';
import { handleCategoryNavigation } from '@/features/catalogue/categoryNavigation';
import { useCategories } from '@/features/catalogue/hooks/useCategories';
import { useExpressDelivery } from '@/features/express/hooks/useExpressDelivery';
import { selectDefaultTovakMemberCard } from '@/features/membership/selectors';
import { openProduct } from '@/features/product/openProduct';
import { ModulePageType } from '@/tracking/pages';
import { openOutsideExpress } from '../leftExpress';
import { type AppParamList, Routes } from '../routes';
import { resolvePath } from './linkTable';
import { setPathNavigator } from './pathNavigator';
import { openHome, openLinked } from './targets';
import { waitForLocation } from './waiting';

const productIdOf = (params: object) => (params as { productId: string }).productId;
const categoryIdOf = (params: AppParamList[typeof Routes.HomePage]) => params?.categoryId ?? '';

/** Lets code outside React components open in-app paths with `getNavigateUsingInAppPath`. */
export function ConfigureNavigateUsingInAppPath({ children }: PropsWithChildren) {
  const store = useStore<RootState>();
  const { navigateToExpressHome } = useExpressDelivery();
  const { categoriesList } = useCategories();
  const openCategory = useEffectEvent((id: string) =>
    handleCategoryNavigation(id, categoriesList, ModulePageType.DeepLink),
  );
  const enterExpress = useEffectEvent(() => navigateToExpressHome());

  useEffect(() => {
    setPathNavigator((path) => {
      const destination = resolvePath(path, Boolean(selectDefaultTovakMemberCard(store.getState())));
      if (!destination) return false;
      const { name, params } = destination;
      openOutsideExpress(() => {
        if (name === Routes.ExpressListPage) return waitForLocation().then(() => enterExpress());
        if (name === Routes.ProductDetails) return openProduct({ id: productIdOf(params) });
        // If the categories have not loaded yet, the home page opens the category later.
        if (name === Routes.HomePage) return openCategory(categoryIdOf(params)) || openHome(params);
        openLinked(name, params);
      });
      return true;
    });
    return () => setPathNavigator(undefined);
  }, [store]);

  return children;
}
