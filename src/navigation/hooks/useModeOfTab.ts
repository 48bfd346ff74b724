import { useEffect, useSyncExternalStore } from 'react';
import { storeFacade } from '@/core/storeFacade';
import { useAppSelector } from '@/core/storeHooks';
import { selectIsExpressMode } from '@/features/app/selectors';
import { AppMode } from '@/features/app/types';
import { switchAppMode } from '@/features/express/switchAppMode';
import { isExpressDeliveryStore } from '@/features/location/selectors';
import {
  hasLeftExpress,
  navigate,
  noteLeftExpress,
  onNavigation,
  screenInFront,
  tabInFront,
} from '../navigationRef';
import { Routes } from '../routes';

/** The lists and the basket serve both modes. */
const REGULAR_TABS: readonly unknown[] = [Routes.Shopping, Routes.Orders, Routes.More];

/**
 * The mode goes with the tab, however the customer comes to it: by a button, a link or the system's way back. A page
 * above the tabs may be a link's and be shown in the other mode.
 */
export function useModeOfTab() {
  const tab = useSyncExternalStore(onNavigation, tabInFront);
  const screen = useSyncExternalStore(onNavigation, () => screenInFront()?.key);

  useEffect(() => {
    const state = storeFacade.getState();
    if (!state) return;
    const isExpress = selectIsExpressMode(state);
    const belongsToExpress = hasLeftExpress(screen) || tab === Routes.Express;
    if (belongsToExpress && !isExpress && isExpressDeliveryStore(state)) switchAppMode(AppMode.express);
    if (REGULAR_TABS.includes(tab) && isExpress) switchAppMode(AppMode.regular);
    if (tab) noteLeftExpress();
  }, [tab, screen]);

  // The customer may move to an area without an express store.
  const isOffered = useAppSelector(isExpressDeliveryStore);
  useEffect(() => {
    if (tab === Routes.Express && !isOffered) navigate(Routes.Shopping, { screen: Routes.HomePage });
  }, [isOffered, tab]);
}
