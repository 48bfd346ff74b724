import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/shell/store/rootReducer';

/**
 * Runs when the screen gains focus, with the store as it is then, and not when the store changes. Unlike a "focus"
 * listener it also runs for a lazy screen, which mounts after its first focus event.
 */
export function useOnFocus(run: (state: RootState) => void) {
  const store = useStore<RootState>();
  const isFocused = useIsFocused();
  const onFocus = useEffectEvent(() => run(store.getState()));
  useEffect(() => {
    if (isFocused) onFocus();
  }, [isFocused]);
}
