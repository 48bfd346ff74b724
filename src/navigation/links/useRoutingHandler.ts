import { useEffect, useRef } from 'react';
import { EXPRESS_HOME_DEEPLINK_VALUE } from '@/configuration/constants/values';
import { useAppSelector } from '@/core/storeHooks';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { selectIsExpressMode } from '@/features/app/selectors';
import { AppMode } from '@/features/app/types';
import { useCategories } from '@/features/catalogue/hooks/useCategories';
import { useExpressDelivery } from '@/features/express/hooks/useExpressDelivery';
import { getCurrentRouteName, navigate } from '../navigationRef';
import { Routes } from '../routes';
import { openTarget } from './targets';
import { until, waitForLocation, waitForNavigationRef } from './waiting';

export type RoutingHandler = (value: string, argument?: string, extra?: Record<string, unknown>) => void;

/** Sends the customer to the screen that a push message, an attribution link or an in-app message names. */
export function useRoutingHandler() {
  const app = {
    isSignedIn: Boolean(useAppSelector(selectAccountAccessToken)),
    isExpressMode: useAppSelector(selectIsExpressMode),
    categoriesList: useCategories().categoriesList,
    ...useExpressDelivery({ navigation: { navigate } }),
  };
  // A request that starts the app is carried out with what is known after its wait, not before.
  const newest = useRef(app);
  useEffect(() => {
    newest.current = app;
  });

  async function leaveExpressMode() {
    newest.current.updateStoreCodesAndAppMode(AppMode.regular);
    navigate(Routes.HomePage);
    // Until then a screen would open in the express tab, which is about to be dropped.
    await until(() => getCurrentRouteName() === Routes.HomePage);
  }

  const routingHandler: RoutingHandler = async (value, argument = '', extra = {}) => {
    await waitForNavigationRef();
    if (newest.current.isExpressMode) await leaveExpressMode();
    if (value === EXPRESS_HOME_DEEPLINK_VALUE) await waitForLocation();
    if (value === 'category') await until(() => newest.current.categoriesList.length > 0);
    openTarget(value, { ...newest.current, argument, extra });
  };

  return { routingHandler };
}
