import { createAction, createReducer } from '@reduxjs/toolkit';
import { clearAccountDataAction, leaveCardAction } from '@/core/actions';
import { type Standing, standing } from './standing';
import type { RootState } from './storeHooks';

/** So begin the names of what belongs to the default card. */
const OF_CARD = 'card: ';

/** The records of which a screen asks how they stand. What makes another record of it is part of the name. */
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

/** Reads a record and keeps under its name how it stands. A failure goes on to the caller. */
export const asRecord = <Result>(name: RecordName, read: () => Generator<unknown, Result>) =>
  standing((told) => setRecordStandingAction({ name, standing: told }), read);

/** What is held goes on counting as loaded while it is read anew, and also when that fails. */
export const selectRecord =
  (name: RecordName) =>
  ({ records: { [name]: reads } }: RootState): Standing =>
    reads?.isHeld ? 'loaded' : (reads?.last ?? 'unasked');

/** How the last read stands, whatever is held. */
export const selectLastRead =
  (name: RecordName) =>
  ({ records }: RootState): Standing =>
    records[name]?.last ?? 'unasked';
