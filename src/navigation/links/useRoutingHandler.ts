import { useEffect, useRef } from 'react';
import { EXPRESS_HOME_DEEPLINK_VALUE } from '@/configuration/constants/values';
import { sleep } from '@/core/sleep';
import { useAppSelector } from '@/core/storeHooks';
import { closeModals } from '@/design/components/closeModals';
import { showFailure } from '@/design/flashMessage/outcomeMessages';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { useCategories } from '@/features/catalogue/hooks/useCategories';
import { useExpressDelivery } from '@/features/express/hooks/useExpressDelivery';
import { selectHasHomePageFailed, selectHomePageStructureCategories } from '@/features/home/selectors';
import { openOutsideExpress } from '../leftExpress';
import { openTarget } from './linkTable';
import { waitForLocation, waitForNavigationRef, whenState } from './waiting';

export type RoutingHandler = (value: string, argument?: string, extra?: Record<string, unknown>) => void;

/** Returns a function that opens the page which a push message, an in-app message or a link from an advertisement names. */
export function useRoutingHandler() {
  const app = {
    isSignedIn: Boolean(useAppSelector(selectAccountAccessToken)),
    categoriesList: useCategories().categoriesList,
    ...useExpressDelivery(),
  };
  // Stores the latest values, because the handler may wait a while before it opens a page.
  const newest = useRef(app);
  useEffect(() => {
    newest.current = app;
  });

  const routingHandler: RoutingHandler = async (value, argument = '', extra = {}) => {
    await waitForNavigationRef();
    if (value === EXPRESS_HOME_DEEPLINK_VALUE) await waitForLocation();
    if (value === 'category') {
      await whenState(
        (state) => selectHomePageStructureCategories(state).length > 0 || selectHasHomePageFailed(state),
      );
      // Lets the component render first, so that `newest` contains the loaded categories.
      await sleep(0);
      if (newest.current.categoriesList.length === 0) return showFailure('screens.failed');
    }
    await closeModals();
    openOutsideExpress(() => openTarget(value, { ...newest.current, argument, extra }));
  };

  return { routingHandler };
}
