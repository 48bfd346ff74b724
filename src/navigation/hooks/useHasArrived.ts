import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue } from 'react';

/** The screen's focus, lost at once but regained a moment late: the screen shows before it starts its requests. */
export function useHasArrived() {
  const isFocused = useIsFocused();
  return useDeferredValue(isFocused) && isFocused;
}
