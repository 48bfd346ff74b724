import { useEffect, useRef } from 'react';
import { EXPRESS_HOME_DEEPLINK_VALUE } from '@/configuration/constants/values';
import { sleep } from '@/core/sleep';
import { useAppSelector } from '@/core/storeHooks';
import { showFailure } from '@/design/flashMessage/outcomeMessages';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { selectIsExpressMode } from '@/features/app/selectors';
import { AppMode } from '@/features/app/types';
import { useCategories } from '@/features/catalogue/hooks/useCategories';
import { useExpressDelivery } from '@/features/express/hooks/useExpressDelivery';
import { switchAppMode } from '@/features/express/switchAppMode';
import { selectHasHomePageFailed, selectHomePageStructureCategories } from '@/features/home/selectors';
import { setExpressLeft } from '../openInFront';
import { openTarget } from './linkTable';
import { waitForLocation, waitForNavigationRef, whenState } from './waiting';

export type RoutingHandler = (value: string, argument?: string, extra?: Record<string, unknown>) => void;

/** Sends the customer to the screen that a push message, an attribution link or an in-app message names. */
export function useRoutingHandler() {
  const app = {
    isSignedIn: Boolean(useAppSelector(selectAccountAccessToken)),
    isExpressMode: useAppSelector(selectIsExpressMode),
    categoriesList: useCategories().categoriesList,
    ...useExpressDelivery(),
  };
  // A request that starts the app is carried out with what is known after its wait, not before.
  const newest = useRef(app);
  useEffect(() => {
    newest.current = app;
  });

  const routingHandler: RoutingHandler = async (value, argument = '', extra = {}) => {
    await waitForNavigationRef();
    // The page is shown in the regular mode; the express shop below it has its own again with the way back.
    if (newest.current.isExpressMode) {
      setExpressLeft(true);
      switchAppMode(AppMode.regular);
    }
    if (value === EXPRESS_HOME_DEEPLINK_VALUE) await waitForLocation();
    if (value === 'category') {
      await whenState(
        (state) => selectHomePageStructureCategories(state).length > 0 || selectHasHomePageFailed(state),
      );
      // The hook above draws the tree first.
      await sleep(0);
      if (newest.current.categoriesList.length === 0) return showFailure('screens.failed');
    }
    openTarget(value, { ...newest.current, argument, extra });
  };

  return { routingHandler };
}
