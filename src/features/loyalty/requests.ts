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

/** `page` is the last one that has come, `asked` the last one that was asked for. */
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

/** Runs the work as a record of the default card. `page` is the one of a list that is asked for. */
export function* asRequest(name: RequestName, work: () => Generator, page?: number) {
  if (page) yield* put(setListProgressAction({ name, asked: page }));
  return yield* asRecord(`card: ${name}`, work);
}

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
