import type { UnknownAction } from '@reduxjs/toolkit';
import { rootReducer } from '@/shell/store/rootReducer';

/** Returns the state of a new Redux store after these actions, without sagas or storage. */
export const stateAfter = (...actions: UnknownAction[]) =>
  actions.reduce((state, action) => rootReducer(state, action), rootReducer(undefined, { type: 'START' }));
