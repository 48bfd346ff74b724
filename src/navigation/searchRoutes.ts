import { CommonActions, type NavigationState } from '@react-navigation/native';
import {
  SHOPPING_ENABLE_STICKY_CTA_PDP,
  SHOPPING_PDP_REVAMP_SCREEN_ENABLED,
} from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { navigationRef } from './navigationRef';
import { Routes } from './routes';
import type { AppNavigation } from './types';

const SEARCH_ROUTE_KEY = [Routes.Main, Routes.Shopping, Routes.Search].join('.');

type RouteTree = readonly { name: string; key?: string; state?: { routes: RouteTree } }[];

export function isRouteNameInStack(query: { routes: RouteTree; routeName: string; key?: string }): boolean {
  return query.routes.some(
    ({ name, key, state }) =>
      name === query.routeName ||
      (query.key !== undefined && key === query.key) ||
      isRouteNameInStack({ ...query, routes: state?.routes ?? [] }),
  );
}

/** Takes the search results, and unless `onlySearchPLP` the search page, out of the shopping stack. */
export function resetSearchRoutesInStack({ onlySearchPLP = false } = {}) {
  if (!navigationRef.isReady()) return;
  const tabs = navigationRef.getRootState()?.routes.find(({ name }) => name === Routes.Main)?.state;
  const stack = tabs?.routes.find(({ name }) => name === Routes.Shopping)?.state as
    | NavigationState
    | undefined;
  if (!stack?.key) return;

  const unwanted: string[] = onlySearchPLP ? [Routes.Search] : [Routes.Search, Routes.SearchPage];
  const kept = stack.routes.filter(({ name }) => !unwanted.includes(name));
  if (kept.length === stack.routes.length) return;
  const state =
    kept.length > 0
      ? { ...stack, routes: kept, index: kept.length - 1 }
      : { routes: [{ name: Routes.HomePage }] };
  navigationRef.dispatch({ ...CommonActions.reset(state), target: stack.key });
}

type SearchRequest = { navigation: AppNavigation; navigationParams?: object; isExpressMode?: boolean };

/** Opens a product list from the product page, which may stand above the tabs. */
export function navigateToSearchFromPDP({ navigation, navigationParams, isExpressMode }: SearchRequest) {
  const openSearch = () => navigation.navigate(Routes.Search, navigationParams);
  if (!getFeatureToggle(SHOPPING_ENABLE_STICKY_CTA_PDP)) return openSearch();

  const state = navigation.getState();
  if (isRouteNameInStack({ routes: state.routes, routeName: Routes.Search, key: SEARCH_ROUTE_KEY })) {
    if (state.routes[state.index]?.name !== Routes.Search) resetSearchRoutesInStack({ onlySearchPLP: true });
    return openSearch();
  }
  // Inside a tab the list goes on top of the page. Only the root stack can hold a second set of tabs.
  if (getFeatureToggle(SHOPPING_PDP_REVAMP_SCREEN_ENABLED) || !state.routeNames.includes(Routes.Main))
    return openSearch();

  const list = {
    key: SEARCH_ROUTE_KEY,
    name: Routes.Main,
    params: {
      screen: isExpressMode ? Routes.Express : Routes.Shopping,
      params: { screen: Routes.Search, params: navigationParams },
    },
  };
  const routes = [...state.routes, list];
  navigation.dispatch({
    ...CommonActions.reset({ ...state, routes, index: routes.length - 1 }),
    target: state.key,
  });
}
