import type { Action } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';

/**
 * Dispatches an action when `condition` becomes truthy. While `condition` is truthy, dispatches the action again when one of
 * `triggers` changes.
 */
export function useDispatchWhen(condition: unknown, createAction: () => Action, triggers: unknown[] = []) {
  const dispatch = useDispatch();
  const send = useEffectEvent(() => dispatch(createAction()));
  const holds = Boolean(condition);

  useEffect(() => {
    if (holds) send();
  }, [holds, ...triggers]);
}
