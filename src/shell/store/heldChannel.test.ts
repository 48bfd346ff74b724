import { configureStore, createAction } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { all, call, put } from 'redux-saga/effects';
import { onEvery, onLatest, onOneAtATime } from '@/core/watchers';
import { heldChannel } from './heldChannel';

const note = createAction<string>('NOTE');
const search = createAction<string>('SEARCH');
const buy = createAction<string>('BUY');

async function logOf(startsLate: boolean) {
  const log: string[] = [];
  function* worker({ payload }: { payload: string }) {
    yield put(note(`start ${payload}`));
    yield call(() => Promise.resolve());
    yield put(note(`end ${payload}`));
  }
  function* root() {
    yield all([
      onEvery(note, ({ payload }) => log.push(payload)),
      onLatest(search, worker),
      onOneAtATime(buy, ({ payload }) => payload, worker),
    ]);
  }

  const channel = heldChannel();
  const sagas = createSagaMiddleware({ channel });
  const store = configureStore({ reducer: () => null, middleware: (defaults) => defaults().concat(sagas) });
  const start = () => channel.release(() => sagas.run(root));

  if (!startsLate) start();
  for (const action of [search('ri'), note('typed'), search('rice'), buy('oil'), buy('oil')])
    store.dispatch(action);
  if (startsLate) start();
  store.dispatch(note('later'));
  await new Promise((resolve) => setTimeout(resolve));
  return log;
}

test.each([false, true])(
  'sagas handle actions in order, cancel an older search and ignore a double tap (sagas start late: %s)',
  async (late) => {
    expect(await logOf(late)).toEqual([
      'start ri',
      'typed',
      'start rice',
      'start oil',
      'later',
      'end rice',
      'end oil',
    ]);
  },
);
