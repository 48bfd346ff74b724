import { createAction, createReducer } from '@reduxjs/toolkit';
import { clearAccountDataAction, leaveCardAction } from '@/core/actions';
import { type Standing, standing } from './standing';
import type { RootState } from './storeHooks';

/** The names of records that belong to the default loyalty card begin with this prefix. */
const OF_CARD = 'card: ';

/** The names of the records whose loading state is in the Redux store. */
export type RecordName =
  | 'addresses'
  | 'areas'
  | 'bank account'
  | 'basket recommendations'
  | 'cards with points'
  | 'fresh food'
  | 'instalment plans'
  | 'order details'
  | 'refund option'
  | 'top picks'
  | `choices of step ${number}`
  | `consents${string}`
  | `default card ${string}`
  | `loyalty page ${string}`
  | `messages ${string}`
  | `${typeof OF_CARD}${string}`;

const setRecordStandingAction = createAction<{ name: RecordName; standing: Standing }>('SET_RECORD_STANDING');

type Reads = { last: Standing; isHeld: boolean };

export const recordsReducer = createReducer({} as Partial<Record<RecordName, Reads>>, (builder) =>
  builder
    .addCase(setRecordStandingAction, (records, { payload: { name, standing: last } }) => {
      records[name] = { last, isHeld: last === 'loaded' || Boolean(records[name]?.isHeld) };
    })
    .addCase(leaveCardAction, (records) => {
      for (const name of Object.keys(records) as RecordName[])
        if (name.startsWith(OF_CARD)) delete records[name];
    })
    .addCase(clearAccountDataAction, () => ({})),
);

/** Runs `read` and stores its loading state under the record's name. Errors are thrown again for the caller. */
export const asRecord = <Result>(name: RecordName, read: () => Generator<unknown, Result>) =>
  standing((told) => setRecordStandingAction({ name, standing: told }), read);

/** The loading state of a record. Once loaded, a record stays `loaded` while it reloads, and also if the reload fails. */
export const selectRecord =
  (name: RecordName) =>
  ({ records: { [name]: reads } }: RootState): Standing =>
    reads?.isHeld ? 'loaded' : (reads?.last ?? 'unasked');

/** The state of the record's last read. When a loaded record reloads, this state changes, but `selectRecord` stays `loaded`. */
export const selectLastRead =
  (name: RecordName) =>
  ({ records }: RootState): Standing =>
    records[name]?.last ?? 'unasked';
