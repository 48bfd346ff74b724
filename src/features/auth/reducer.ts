import { createReducer } from '@reduxjs/toolkit';
import { assign } from '@/core/assign';
import {
  resetUserSessionAction,
  sessionUnansweredAction,
  setSessionFetchingAction,
  setUserSessionAction,
} from './actions';
import type { Session } from './types';

export type AuthState = {
  session: Session | null;
  isSessionFetching: boolean;
  /** If true, the service could not be reached to load the session. The app tries again every few seconds. */
  isUnanswered: boolean;
};

const initialState: AuthState = { session: null, isSessionFetching: false, isUnanswered: false };

export const authReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setUserSessionAction, (state, { payload }) => ({
      ...state,
      session: payload,
      isUnanswered: false,
    }))
    .addCase(sessionUnansweredAction, (state) => ({ ...state, isUnanswered: true }))
    .addCase(setSessionFetchingAction, assign('isSessionFetching'))
    .addCase(resetUserSessionAction, (state) => ({ ...state, session: null })),
);
