import { createAction } from '@reduxjs/toolkit';
import type { Flags } from './defaultFlags';

/** Changes only the flags in the payload. */
export const setFlagsAction = createAction<Flags>('SET_FLAGS');
export const toggleDebugMenuAction = createAction('DEBUG_MENU_TOGGLE');
