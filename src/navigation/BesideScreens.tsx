import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { dispatch, goBack, navigate, navigationRef } from './navigationRef';
import { Routes } from './routes';
import type { AppNavigation } from './types';

type State = ReturnType<AppNavigation['getState']>;

/** Returns the innermost stack that contains the visible screen. */
function stackInFront(state: State, found = state): State {
  const inner = state.routes[state.index ?? 0]?.state as State | undefined;
  return inner ? stackInFront(inner, inner.type === 'stack' ? inner : found) : found;
}

const nothing = () => {};

/** The navigation object for components outside the navigators, such as sheets. It opens pages on top of the visible screen. */
const navigation = {
  navigate,
  goBack,
  dispatch,
  getState: () => stackInFront(navigationRef.getRootState() as State),
  getParent: () => undefined,
  isFocused: () => true,
  canGoBack: () => navigationRef.canGoBack(),
  addListener: () => nothing,
  setOptions: nothing,
  setParams: nothing,
} as unknown as AppNavigation;

const route = { key: Routes.Main, name: Routes.Main };

export const BesideScreens = ({ children }: PropsWithChildren) => (
  <NavigationContext value={navigation}>
    <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
  </NavigationContext>
);
