import { createAction, createReducer } from '@reduxjs/toolkit';
import { call, put } from 'typed-redux-saga';
import type { LUCKY_DRAW_MY_TICKETS_FILTERS } from './constants';

export type RequestName =
  | 'promotions'
  | 'rewards'
  | 'deals'
  | 'vouchers'
  | 'purchase'
  | 'draws'
  | 'tickets'
  | LUCKY_DRAW_MY_TICKETS_FILTERS;
export type RequestState = 'running' | 'failed' | 'done';

const setRequestStateAction = createAction<{ name: RequestName; state: RequestState }>(
  'SET_LOYALTY_REQUEST_STATE',
);

/** How the last request of each kind stands, so that a screen can tell "failed" from "none". */
export const requests = createReducer({} as Partial<Record<RequestName, RequestState>>, (builder) =>
  builder.addCase(setRequestStateAction, (states, { payload }) => {
    states[payload.name] = payload.state;
  }),
);

/** Runs the work and keeps its state under the name. A failure goes on to the caller. */
export function* asRequest(name: RequestName, work: () => Generator) {
  let state: RequestState = 'done';
  try {
    yield* put(setRequestStateAction({ name, state: 'running' }));
    yield* call(work);
  } catch (failure) {
    state = 'failed';
    throw failure;
  } finally {
    yield* put(setRequestStateAction({ name, state }));
  }
}
