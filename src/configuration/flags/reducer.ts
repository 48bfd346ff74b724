import { createReducer } from '@reduxjs/toolkit';
import { setFlagsAction, toggleDebugMenuAction } from './actions';
import { defaultFlags } from './defaultFlags';

export const flagsReducer = createReducer(defaultFlags, (builder) =>
  builder.addCase(setFlagsAction, (flags, { payload }) => ({ ...flags, ...payload })),
);

export const debugMenuReducer = createReducer({ active: false }, (builder) =>
  builder.addCase(toggleDebugMenuAction, ({ active }) => ({ active: !active })),
);
