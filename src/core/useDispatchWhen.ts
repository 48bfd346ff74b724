import type { Action } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';

/** Dispatches when `condition` comes to hold, and again when one of `triggers` changes while it does. */
export function useDispatchWhen(condition: unknown, createAction: () => Action, triggers: unknown[] = []) {
  const dispatch = useDispatch();
  const send = useEffectEvent(() => dispatch(createAction()));
  const holds = Boolean(condition);

  useEffect(() => {
    if (holds) send();
  }, [holds, ...triggers]);
}
