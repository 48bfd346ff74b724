import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use } from 'react';
import { SHOPPING_ON_DEMAND_ENABLED } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { getFlexiPageName } from '@/configuration/pageHandles';
import { storeFacade } from '@/core/storeFacade';
import { useDebounce } from '@/core/useDebounce';
import { selectIsExpressMode } from '@/features/app/selectors';
import { type AppParamList, Routes } from '@/navigation/routes';
import { trackSDKEventAction } from '@/tracking/actions';
import type { EventProperties } from '@/tracking/types';

const SCROLL_EVENT_DELAY = 5000;

/** Sends an analytics event. Undefined properties are left out. */
export function track(event: string, properties: EventProperties) {
  const defined = Object.entries(properties).filter(([, value]) => value !== undefined);
  storeFacade.dispatch(trackSDKEventAction(event, Object.fromEntries(defined)));
}

export function expressField() {
  const state = storeFacade.getState();
  return state && getFeatureToggle(SHOPPING_ON_DEMAND_ENABLED) && { fromExpress: selectIsExpressMode(state) };
}

/** Like `track`, but sends one event for several scrolls with less than 5 seconds between them. */
export const useTrackScroll = () => useDebounce({ delay_ms: SCROLL_EVENT_DELAY, fn: track })[0];

/** Returns "flexipage-" and the page's handle on a flexi page, and undefined on any other screen. */
export function useFlexiPageName() {
  const route = use(NavigationRouteContext);
  if (route?.name !== Routes.FlexiPage) return undefined;
  return getFlexiPageName((route.params as AppParamList[typeof Routes.FlexiPage])?.flexiPageHandle);
}

/**
 * Returns a function that checks whether the screen is focused. Unlike `useIsFocused`, this hook causes no render when the
 * focus changes. Inside a sheet, the function always returns true, because a sheet is not a screen.
 */
export function useAskFocus() {
  const navigation = use(NavigationContext);
  return () => navigation?.isFocused() ?? true;
}
