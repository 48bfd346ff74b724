import { createAction, createReducer } from '@reduxjs/toolkit';
import { put } from 'typed-redux-saga';
import { addPage, type RowKey } from '@/core/paging';
import { asRecord } from '@/core/records';
import type { LEDGER_FILTER_NAME, LUCKY_DRAW_MY_TICKETS_FILTERS } from './constants';

type ListName = 'deals' | 'draws' | 'tickets' | 'spending' | LUCKY_DRAW_MY_TICKETS_FILTERS;
export type RequestName =
  | ListName
  | 'balance'
  | 'promotions'
  | 'rewards'
  | 'vouchers'
  | 'purchase'
  | 'code'
  | 'registrations'
  | 'campaignDetails'
  | 'achievements'
  | LEDGER_FILTER_NAME;

/** How far a list is loaded. `page` is the last page that was loaded, and `asked` the last page that was requested. */
type Progress = { asked: number; page: number; hasEnded: boolean };
const UNREAD: Progress = { asked: 1, page: 0, hasEnded: false };

const setListProgressAction = createAction<{ name: RequestName } & Partial<Progress>>(
  'SET_LOYALTY_LIST_PROGRESS',
);

export const lists = createReducer({} as Partial<Record<RequestName, Progress>>, (builder) =>
  builder.addCase(setListProgressAction, (held, { payload: { name, ...progress } }) => {
    held[name] = { ...UNREAD, ...held[name], ...progress };
  }),
);

/** Runs a request and stores its loading state under `name`. For a list, `page` is the requested page. */
export function* asRequest(name: RequestName, work: () => Generator, page?: number) {
  if (page) yield* put(setListProgressAction({ name, asked: page }));
  return yield* asRecord(`card: ${name}`, work);
}

/** A loaded page of a list. If one reply contains several pages, `page` is the first page and `last` is the last page. */
type Page<Row> = { page: number; last?: number; rows: readonly Row[]; total: number };

/** Stores which page of a list was loaded, and whether the list has ended. Call this function before you store the rows. */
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
