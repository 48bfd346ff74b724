import { configureStore, createAction } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { all, call, take } from 'redux-saga/effects';
import { checkAppErrorAction } from './actions';
import { outcomeOf } from './outcomes';
import { attachStore } from './storeFacade';
import { beside, lasting, onEvery, type Watcher } from './watchers';

const read = createAction<string>('READ');
const broken = new Error('Broken');

/**
 * Starts the watchers in a new Redux store. `reports` lists each reported error with its time, in seconds since the start. The
 * reducer throws an error if `refuses` returns true for a reported error.
 */
function start(watchers: Watcher[], refuses = (_failure: unknown) => false) {
  const began = Date.now();
  const reports: [seconds: number, failure: unknown][] = [];
  const sagas = createSagaMiddleware();
  const store = configureStore({
    reducer: (_state, action) => {
      if (!checkAppErrorAction.match(action)) return null;
      reports.push([Math.round((Date.now() - began) / 1000), action.payload]);
      if (refuses(action.payload)) throw new Error('The store is broken too');
      return null;
    },
    middleware: (defaults) => defaults({ serializableCheck: false }).concat(sagas),
  });
  attachStore(store as unknown as Parameters<typeof attachStore>[0]);
  sagas.run(function* () {
    yield all(watchers);
  });
  return { ...store, reports };
}

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test.each([false, true])(
  'after an error all watchers go on, also if the error cannot be reported: %s',
  async (isSilent) => {
    const heard: string[] = [];
    function* listen() {
      while (true) {
        const { payload } = yield take(read.type);
        if (payload === 'odd') throw broken;
        heard.push(payload);
      }
    }
    const fail = () => {
      throw broken;
    };
    const { dispatch, reports } = start(
      [
        lasting(listen),
        onEvery(read, function* ({ payload }) {
          yield* beside(fail);
          yield call(() => Promise.resolve());
          return payload;
        }),
      ],
      () => isSilent,
    );
    for (const payload of ['one', 'odd', 'two']) dispatch(read(payload));
    expect(await outcomeOf(read('three'))).toEqual({ is: 'done', result: 'three' });
    expect(heard).toEqual(['one', 'two', 'three']);
    expect(reports).toHaveLength(5);
  },
);

test('a watcher that fails at each start restarts less and less often, and immediately again after it has run for a while', async () => {
  let holds = false;
  const { dispatch, reports } = start([
    lasting(function* () {
      if (holds) yield take(read.type);
      throw broken;
    }),
  ]);
  await jest.advanceTimersByTimeAsync(20 * 60_000);
  expect(reports.slice(0, 6).map(([seconds]) => seconds)).toEqual([0, 0, 1, 3, 7, 15]);
  expect(reports.length).toBeLessThan(30);

  holds = true;
  await jest.advanceTimersByTimeAsync(5 * 60_000);
  const before = reports.length;
  for (const payload of ['one', 'two', 'in the pause']) dispatch(read(payload));
  expect(reports).toHaveLength(before + 2);
});
