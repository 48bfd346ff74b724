import { createAction, createReducer } from '@reduxjs/toolkit';
import { put } from 'typed-redux-saga';
import { addPage, type RowKey } from '@/core/paging';
import { type Standing, standing } from '@/core/standing';
import type { LEDGER_FILTER_NAME, LUCKY_DRAW_MY_TICKETS_FILTERS } from './constants';

type ListName = 'deals' | 'draws' | 'tickets' | 'spending' | LUCKY_DRAW_MY_TICKETS_FILTERS;
export type RequestName =
  | ListName
  | 'promotions'
  | 'rewards'
  | 'vouchers'
  | 'purchase'
  | 'code'
  | 'registrations'
  | 'campaignDetails'
  | 'achievements'
  | LEDGER_FILTER_NAME;

const setRequestStandingAction = createAction<{ name: RequestName; standing: Standing; page?: number }>(
  'SET_LOYALTY_REQUEST_STANDING',
);
const setListProgressAction = createAction<{ name: ListName; page: number; hasEnded: boolean }>(
  'SET_LOYALTY_LIST_PROGRESS',
);

/** `page` is the last one that has come, `asked` the last one that was asked for. */
type Progress = { asked: number; page: number; hasEnded: boolean };
const UNREAD: Progress = { asked: 1, page: 0, hasEnded: false };

/** How the last request of each kind stands, so that a screen can tell "failed" from "none". */
export const requests = createReducer({} as Partial<Record<RequestName, Standing>>, (builder) =>
  builder.addCase(setRequestStandingAction, (held, { payload }) => {
    held[payload.name] = payload.standing;
  }),
);

export const lists = createReducer({} as Partial<Record<RequestName, Progress>>, (builder) =>
  builder
    .addCase(setRequestStandingAction, (held, { payload: { name, page } }) => {
      if (page) held[name] = { ...(held[name] ?? UNREAD), asked: page };
    })
    .addCase(setListProgressAction, (held, { payload: { name, ...progress } }) => {
      held[name] = { ...UNREAD, ...held[name], ...progress };
    }),
);

/** Runs the work and keeps its standing under the name. A failure goes on to the caller. */
export const asRequest = (name: RequestName, work: () => Generator, page?: number) =>
  standing((told) => setRequestStandingAction({ name, standing: told, page }), work);

/** `last` is the last of several pages that came in one. */
type Page<Row> = { page: number; last?: number; rows: readonly Row[]; total: number };

/** Notes how far a list is when a page has come, before that is stored beside the rows held. */
export function* notePage<Row>(
  name: ListName,
  { page, last = page, rows, total }: Page<Row>,
  held: readonly Row[],
  keyOf: (row: Row) => RowKey,
) {
  const list = addPage({ rows: held }, { page, rows }, keyOf);
  const hasEnded = list.hasEnded || list.rows.length >= total;
  yield* put(setListProgressAction({ name, page: last, hasEnded }));
}
