import { createReducer } from '@reduxjs/toolkit';
import { assign } from '@/core/assign';
import { resetUserSessionAction, setSessionFetchingAction, setUserSessionAction } from './actions';
import type { Session } from './types';

export type AuthState = { session: Session | null; isSessionFetching: boolean };

const initialState: AuthState = { session: null, isSessionFetching: false };

export const authReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setUserSessionAction, assign('session'))
    .addCase(setSessionFetchingAction, assign('isSessionFetching'))
    .addCase(resetUserSessionAction, (state) => ({ ...state, session: null })),
);
