import { CommonActions, type NavigationState } from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import { Routes } from './routes';
import type { AppNavigation } from './types';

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

/** Opens a product list from the product page, on top of it. */
export const navigateToSearchFromPDP = ({ navigation, navigationParams }: SearchRequest) =>
  navigation.navigate(Routes.Search, navigationParams);
