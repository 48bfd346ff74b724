import { useMemo, useState, useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/shell/store/rootReducer';

export type { RootState };

type Select<Value> = (state: RootState) => Value;
type IsEqual<Value> = (before: Value, after: Value) => boolean;

const stamps = new WeakMap<RootState, number>();
let lastStamp = 0;

/** Tells one state from another without holding on to it. */
function stampOf(state: RootState) {
  const known = stamps.get(state);
  if (known) return known;
  stamps.set(state, ++lastStamp);
  return lastStamp;
}

/** Selects once for each state. `last` outlives a change of the selector, so that an equal value stays the same object. */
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
 * As react-redux's `useSelector`, which remembers the whole state that it last saw. React keeps a component's earlier
 * render, so with that one each mounted card held a store of its own time, with the lists of a product long closed.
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
