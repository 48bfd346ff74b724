import { useEffect, useEffectEvent } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

/** Calls the newest `listener` whenever the app comes to the foreground or leaves it. */
export function useAppStateChange(listener: (state: AppStateStatus) => void) {
  const onChange = useEffectEvent(listener);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', onChange);
    return () => subscription.remove();
  }, []);
}
