import { createReducer, type UnknownAction } from '@reduxjs/toolkit';
import { clearAccountDataAction } from '@/core/actions';
import { assign } from '@/core/assign';
import { dayjs } from '@/localisation/dates';
import { removeEventAction, storeEventAction } from '@/tracking/actions';
import type { CatalogueEvent } from '@/tracking/types';
import * as actions from './actions';

export const analyticsLogReducer = createReducer(
  { isActiveAnalyticLog: false, isInternalUser: false },
  (builder) =>
    builder
      .addCase(actions.analyticsLogAction, (state) => {
        state.isActiveAnalyticLog = !state.isActiveAnalyticLog;
      })
      .addCase(actions.internalUserCheckAction, assign('isInternalUser'))
      .addCase(clearAccountDataAction, (state) => {
        state.isInternalUser = false;
      }),
);

/** `uid` is a random number and may not be unique. */
export type LogRecord = CatalogueEvent & { insertDate: string; uid: number };

const UID_RANGE = 100_000_000;

const toLogRecord = (event: CatalogueEvent): LogRecord => ({
  ...event,
  insertDate: dayjs().format('YYYY-MM-DD HH:mm:ss'),
  uid: Math.floor(Math.random() * UID_RANGE),
});

/**
 * The reducer of the event log. It does not use `createReducer`, because that would freeze the logged events, and the code that
 * sent an event may still change it.
 */
export function analyticsEventsReducer(state: { data: LogRecord[] } = { data: [] }, action: UnknownAction) {
  if (storeEventAction.match(action)) return { data: [toLogRecord(action.payload), ...state.data] };
  return removeEventAction.match(action) ? { data: [] } : state;
}
