import { StackActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { navigate, navigationRef } from '@/navigation/navigationRef';
import { type RouteName, Routes } from '@/navigation/routes';
import type { AppNavigation } from '@/navigation/types';
import { startBackgroundTimer } from '@/platform/backgroundTimer';

const AFTER_RESET_MS = 100;

export function resetToMain() {
  if (navigationRef.isReady()) navigationRef.resetRoot({ index: 0, routes: [{ name: Routes.Main }] });
}

/** The ways out of a web-view screen. Each sets the closing mark first, so that the removal guard lets it pass. */
export function useExit(navigation: AppNavigation, routeKey: string) {
  // Not state: the guard is asked within the same call that sets it.
  const closing = useRef(false);
  const setClosing = () => {
    closing.current = true;
  };

  // A late answer of a service, or a navigation just before, may find the screen gone: no other must be popped then.
  function leaveBy(action: ReturnType<typeof StackActions.pop | typeof StackActions.popToTop>) {
    setClosing();
    const { key, routes } = navigation.getState();
    const place = routes.findIndex((route) => route.key === routeKey);
    if (place > 0) navigation.dispatch({ ...action, source: routeKey, target: key });
    else if (place === 0) resetToMain();
  }

  return {
    isClosing: () => closing.current,
    setClosing,
    pop: () => leaveBy(StackActions.pop()),
    popToTop: () => leaveBy(StackActions.popToTop()),
    /** The page goes first: the place may lie open below it, in the tab that it covers. */
    to(name: RouteName, params?: object) {
      leaveBy(StackActions.pop());
      navigate(name, params);
    },
    throughMainTo(name: RouteName, params?: object) {
      setClosing();
      resetToMain();
      startBackgroundTimer(() => navigate(name, params), AFTER_RESET_MS);
    },
  };
}

export type Exit = ReturnType<typeof useExit>;

type Removal = { data: { action: { type: string } }; preventDefault(): void };

/**
 * Until the screen is closing, the system's back button and other removals run `close` instead. The way to a
 * named screen is let through: a link or a push click would be lost.
 */
export function useRemovalGuard(navigation: AppNavigation, exit: Exit, close: () => void) {
  const onRemove = useEffectEvent((event: Removal) => {
    if (exit.isClosing() || event.data.action.type === 'NAVIGATE') return;
    event.preventDefault();
    close();
  });
  useEffect(() => navigation.addListener('beforeRemove', onRemove), [navigation]);
}
