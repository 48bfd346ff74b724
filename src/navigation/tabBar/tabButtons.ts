import type { NavigationState } from '@react-navigation/native';
import { Routes } from '../routes';

export const TOVAK_MALL_TAB_BAR_KEY = 'VorovIrar';
export const HOME_TAB_BAR_KEY = 'Home';

export type TabRoute = NavigationState['routes'][number];

export type TabTitle =
  | (typeof Routes)['Shopping' | 'Express' | 'Favourites' | 'Basket' | 'Orders' | 'More']
  | typeof TOVAK_MALL_TAB_BAR_KEY
  | typeof HOME_TAB_BAR_KEY;

/** A button of the tab bar. The mall's button has no `tab`, because the mall is a page. */
export type TabButton = { title: TabTitle; tab?: TabRoute; focused: boolean };

export type BarMode = {
  isExpressMode: boolean;
  hasMall: boolean;
  isSearchFilterApplied: boolean;
  isVorovIrarTabButtonActive: boolean;
};

function titlesOf({ isExpressMode, hasMall }: BarMode): TabTitle[] {
  if (isExpressMode) return [HOME_TAB_BAR_KEY, Routes.Express, Routes.Favourites, Routes.Basket];
  const second = hasMall ? TOVAK_MALL_TAB_BAR_KEY : Routes.Favourites;
  return [Routes.Shopping, second, Routes.Basket, Routes.Orders, Routes.More];
}

export function getTabButtons({ routes, index }: NavigationState, mode: BarMode): TabButton[] {
  const isInMall = !mode.isExpressMode && mode.isVorovIrarTabButtonActive;
  // During a search, the button of the Shopping or Express tab leads back to the tab's first screen, so it does not look
  // selected.
  const searchedTab = mode.isSearchFilterApplied && (mode.isExpressMode ? Routes.Express : Routes.Shopping);

  return titlesOf(mode).flatMap((title): TabButton[] => {
    if (title === TOVAK_MALL_TAB_BAR_KEY) return [{ title, focused: isInMall }];
    const tab = routes.find(({ name }) => name === (title === HOME_TAB_BAR_KEY ? Routes.Shopping : title));
    return tab ? [{ title, tab, focused: tab === routes[index] && !isInMall && title !== searchedTab }] : [];
  });
}

/** Whether a screen was opened with `withTabBar: false`. */
export const hasNoTabBar = (screen?: { params?: object }) =>
  (screen?.params as { withTabBar?: boolean } | undefined)?.withTabBar === false;

/** Whether the tab shows a screen without a tab bar. */
export const declinesTabBar = ({ state }: TabRoute) =>
  hasNoTabBar(state?.routes[state.index ?? state.routes.length - 1]);

/**
 * Whether the tab contains only its first screen, without parameters. Also true for a tab that has not mounted yet and has no
 * parameters.
 */
export const holdsOnly = ({ state, params }: TabRoute, firstScreen: string) =>
  state ? state.routes.every((route) => route.name === firstScreen && !route.params) : !params;
