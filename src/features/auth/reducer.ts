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
  /** The service could not be asked whose session it is. It is asked again by and by. */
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
