import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/shell/store/rootReducer';

/**
 * Calls `run` with the current state each time the screen gets the focus, but not when the state changes. Unlike a "focus"
 * listener, this also works for a lazy screen, which mounts after its first focus event.
 */
export function useOnFocus(run: (state: RootState) => void) {
  const store = useStore<RootState>();
  const isFocused = useIsFocused();
  const onFocus = useEffectEvent(() => run(store.getState()));
  useEffect(() => {
    if (isFocused) onFocus();
  }, [isFocused]);
}
