import type { Action } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';

/** Dispatches an action when `condition` becomes truthy, and again when one of `triggers` changes while it is truthy. */
export function useDispatchWhen(condition: unknown, createAction: () => Action, triggers: unknown[] = []) {
  const dispatch = useDispatch();
  const send = useEffectEvent(() => dispatch(createAction()));
  const holds = Boolean(condition);

  useEffect(() => {
    if (holds) send();
  }, [holds, ...triggers]);
}
