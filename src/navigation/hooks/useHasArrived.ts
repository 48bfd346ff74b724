import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue } from 'react';

/**
 * Whether the screen is focused. Becomes true a moment late, so that the screen renders before it starts its requests. Becomes
 * false at once.
 */
export function useHasArrived() {
  const isFocused = useIsFocused();
  return useDeferredValue(isFocused) && isFocused;
}
