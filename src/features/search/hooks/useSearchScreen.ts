import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler, Platform } from 'react-native';
import { getMegalandingAnalyticsPayload } from '@/features/loyalty/promotions/getMegalandingAnalyticsPayload';
import type { AppNavigation } from '@/navigation/types';
import type { SearchParams } from '../types';

/** The navigation, the route and its parameters, for the event handlers of search screens. */
export function useSearchScreen<Params extends object = SearchParams>() {
  const navigation = useNavigation<AppNavigation>();
  const route = useRoute();
  return {
    navigation,
    route,
    params: (route.params ?? NO_PARAMS) as Params,
    megaLanding: () => getMegalandingAnalyticsPayload(route, navigation.getState().routes),
  };
}

const NO_PARAMS = {};

/**
 * Calls `run` before the screen is removed from its stack. `run` must read current values from the Redux store, because
 * rendered values may be outdated.
 */
export function useBeforeRemove(run: () => void) {
  const navigation = useNavigation();
  const onRemove = useEffectEvent(run);
  useEffect(() => navigation.addListener('beforeRemove', () => onRemove()), [navigation]);
}

/** Handles Android's back button while the screen has focus. */
export function useHardwareBack(goBack: () => void) {
  const isFocused = useIsFocused();
  const onPress = useEffectEvent(goBack);
  useEffect(() => {
    if (!isFocused || Platform.OS !== 'android') return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      onPress();
      return true;
    });
    return () => subscription.remove();
  }, [isFocused]);
}
