import { useRef } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { useAppStateChange as useEveryAppStateChange } from '@/core/useAppStateChange';

export function useAppStateChange(
  fromStates: readonly AppStateStatus[],
  toStates: readonly AppStateStatus[],
  onChange: () => void,
) {
  const former = useRef(AppState.currentState);
  useEveryAppStateChange((state) => {
    if (fromStates.includes(former.current) && toStates.includes(state)) onChange();
    former.current = state;
  });
}
