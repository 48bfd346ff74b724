import { createAction } from '@reduxjs/toolkit';
import { runSaga, stdChannel } from 'redux-saga';
import { addPage, NO_PAGES, onPages, type Paged, withPage } from './paging';

test.each([
  ['the first page replaces all rows', ['a', 'b'], ['c'], true, ['c']],
  ['a later page adds only new rows', ['a', 'b'], ['b', 'c', 'c'], false, ['a', 'b', 'c']],
  ['rows without a key are always added', [null], [null], false, [null, null]],
])('%s', (_, held, fresh, isFirstPage, rows) => {
  expect(withPage<string | null>(held, fresh, isFirstPage, (row) => row)).toEqual(rows);
});

test('a list ends with a page that has no new rows; a new row counts even if the app hides it', () => {
  const read = (held: Paged<string>, page: number, sent: string[]) =>
    addPage(held, { page, sent, rows: sent.filter((row) => row !== 'hidden') }, (row) => row);
  const first = read(NO_PAGES, 1, ['a']);
  const second = read(first, 2, ['hidden']);
  expect([first, second].map(({ hasEnded }) => hasEnded)).toEqual([false, false]);
  for (const sent of [['hidden'], ['a'], []]) expect(read(second, 3, sent).hasEnded).toBe(true);
  expect(read(second, 1, ['a'])).toEqual(first);
});

test('loading the first page cancels the running load of the same list, and a later page is ignored during a load', async () => {
  const ask = createAction<{ tab: string; page: number }>('ASK');
  const channel = stdChannel();
  const stored: string[] = [];
  const task = runSaga({ channel }, function* () {
    yield onPages(
      ask,
      { isFirstPage: ({ payload }) => payload.page === 1, listOf: ({ payload }) => payload.tab },
      function* ({ payload }) {
        yield Promise.resolve();
        stored.push(`${payload.tab} ${payload.page}`);
      },
    );
  });
  const send = async (...requests: [string, number][]) => {
    for (const [tab, page] of requests) channel.put(ask({ tab, page }));
    await new Promise((resolve) => setTimeout(resolve));
    return stored.splice(0);
  };

  expect(await send(['all', 2], ['unpaid', 2], ['all', 1])).toEqual(['unpaid 2', 'all 1']);
  expect(await send(['all', 2], ['all', 2])).toEqual(['all 2']);
  task.cancel();
});
