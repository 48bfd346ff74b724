import { useMemo, useState, useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/shell/store/rootReducer';

export type { RootState };

type Select<Value> = (state: RootState) => Value;
type IsEqual<Value> = (before: Value, after: Value) => boolean;

const stamps = new WeakMap<RootState, number>();
let lastStamp = 0;

/**
 * Returns a number that identifies the state. `createReader` stores this number instead of the state, so that old states can be
 * removed from memory.
 */
function stampOf(state: RootState) {
  const known = stamps.get(state);
  if (known) return known;
  stamps.set(state, ++lastStamp);
  return lastStamp;
}

/**
 * Returns a function that reads the selected value, and calls `select` only if the state has changed. If the new value equals
 * `last.value`, the function returns `last.value`, so that the component does not render again.
 */
function createReader<Value>(
  getState: () => RootState,
  select: Select<Value>,
  isEqual: IsEqual<Value> | undefined,
  last: { value?: Value },
) {
  let stamp: number;
  let value: Value;
  return () => {
    const state = getState();
    const now = stampOf(state);
    if (now === stamp) return value;
    const selected = select(state);
    value = 'value' in last && isEqual?.(last.value as Value, selected) ? (last.value as Value) : selected;
    last.value = value;
    stamp = now;
    return value;
  };
}

/**
 * Works like react-redux's `useSelector`, but does not keep old states in memory. With `useSelector`, each mounted component
 * may keep an old copy of the whole Redux store.
 */
export function useAppSelector<Value>(select: Select<Value>, isEqual?: IsEqual<Value>): Value {
  const { getState, subscribe } = useStore<RootState>();
  const [last] = useState({});
  const read = useMemo(
    () => createReader(getState, select, isEqual, last),
    [getState, select, isEqual, last],
  );
  return useSyncExternalStore(subscribe, read);
}
