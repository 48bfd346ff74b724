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

/** The tabs that exist only in regular mode. Favourites and Basket are in both modes. */
const REGULAR_TABS: readonly unknown[] = [Routes.Shopping, Routes.Orders, Routes.More];

/**
 * Switches to express or regular mode when the customer opens a tab of that mode. Also restores express mode when the customer
 * goes back to an express screen from a page that a link opened.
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

  // Leaves the express tab if the customer moves to an area without an express store.
  const isOffered = useAppSelector(isExpressDeliveryStore);
  useEffect(() => {
    if (tab === Routes.Express && !isOffered) navigate(Routes.Shopping, { screen: Routes.HomePage });
  }, [isOffered, tab]);
}
