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

/** Sends a catalogue event without the properties that are undefined. */
export function track(event: string, properties: EventProperties) {
  const defined = Object.entries(properties).filter(([, value]) => value !== undefined);
  storeFacade.dispatch(trackSDKEventAction(event, Object.fromEntries(defined)));
}

export function expressField() {
  const state = storeFacade.getState();
  return state && getFeatureToggle(SHOPPING_ON_DEMAND_ENABLED) && { fromExpress: selectIsExpressMode(state) };
}

/** As `track`, once for a burst of drags. */
export const useTrackScroll = () => useDebounce({ delay_ms: SCROLL_EVENT_DELAY, fn: track })[0];

/** "flexipage-" and the handle on a flexi page; nothing on any other screen. */
export function useFlexiPageName() {
  const route = use(NavigationRouteContext);
  if (route?.name !== Routes.FlexiPage) return undefined;
  return getFlexiPageName((route.params as AppParamList[typeof Routes.FlexiPage])?.flexiPageHandle);
}

/** For timers: a change of focus draws nothing again. A sheet has no screen of its own, and counts as focused. */
export function useAskFocus() {
  const navigation = use(NavigationContext);
  return () => navigation?.isFocused() ?? true;
}
