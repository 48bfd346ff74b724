import { createAction } from '@reduxjs/toolkit';
import type { Flags } from './defaultFlags';

/** Changes the flags that it names and leaves the others. */
export const setFlagsAction = createAction<Flags>('SET_FLAGS');
export const toggleDebugMenuAction = createAction('DEBUG_MENU_TOGGLE');
