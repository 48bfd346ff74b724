import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/core/storeHooks';
import { useExpressDelivery } from '@/features/express/hooks/useExpressDelivery';
import { selectDefaultTovakMemberCard } from '@/features/membership/selectors';
import { openProduct } from '@/features/product/openProduct';
import { navigate } from '../navigationRef';
import { openInFront } from '../openInFront';
import { Routes } from '../routes';
import { resolvePath } from './linkTable';
import { setPathNavigator } from './pathNavigator';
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
      if (destination.name === Routes.Express) waitForLocation().then(() => enterExpress());
      else if (destination.name === Routes.HomePage) navigate(Routes.HomePage, destination.params);
      else if (destination.name === Routes.ProductDetails)
        openProduct({ id: productIdOf(destination.params) });
      else openInFront(destination.name, destination.params);
      return true;
    });
    return () => setPathNavigator(undefined);
  }, [store]);

  return children;
}
