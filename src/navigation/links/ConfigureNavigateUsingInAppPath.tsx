import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/core/storeHooks';
import { useExpressDelivery } from '@/features/express/hooks/useExpressDelivery';
import { selectDefaultTovakMemberCard } from '@/features/membership/selectors';
import { openProduct } from '@/features/product/openProduct';
import { openOutsideExpress } from '../leftExpress';
import { Routes } from '../routes';
import { resolvePath } from './linkTable';
import { setPathNavigator } from './pathNavigator';
import { openLinked } from './targets';
import { waitForLocation } from './waiting';

const productIdOf = (params: object) => (params as { productId: string }).productId;

/** Gives code outside screens the way to open an in-app path: `getNavigateUsingInAppPath`. */
export function ConfigureNavigateUsingInAppPath({ children }: PropsWithChildren) {
  const store = useStore<RootState>();
  const { navigateToExpressHome } = useExpressDelivery();
  const enterExpress = useEffectEvent(() => navigateToExpressHome());

  useEffect(() => {
    setPathNavigator((path) => {
      const destination = resolvePath(path, Boolean(selectDefaultTovakMemberCard(store.getState())));
      if (!destination) return false;
      const { name, params } = destination;
      openOutsideExpress(() => {
        if (name === Routes.ExpressListPage) return waitForLocation().then(() => enterExpress());
        if (name === Routes.ProductDetails) return openProduct({ id: productIdOf(params) });
        openLinked(name, params);
      });
      return true;
    });
    return () => setPathNavigator(undefined);
  }, [store]);

  return children;
}
