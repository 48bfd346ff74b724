import type { UnknownAction } from '@reduxjs/toolkit';
import { rootReducer } from '@/shell/store/rootReducer';

/** The state of a fresh store after these actions, without sagas or storage. */
export const stateAfter = (...actions: UnknownAction[]) =>
  actions.reduce((state, action) => rootReducer(state, action), rootReducer(undefined, { type: 'START' }));
