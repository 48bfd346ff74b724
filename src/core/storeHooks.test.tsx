import { configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import { Provider, shallowEqual } from 'react-redux';
import { type RootState, useAppSelector } from './storeHooks';

type Counts = Record<string, number>;

const counting = (state: Counts = {}, { type }: UnknownAction) =>
  type === 'idle' ? state : { ...state, [type]: (state[type] ?? 0) + 1 };

/** Renders a hook with a selector that is a new function in each render. Each call of the selector returns a new list. */
async function watchCount(isEqual?: typeof shallowEqual) {
  const store = configureStore({ reducer: counting });
  const useCount = (name: string) =>
    useAppSelector((state: RootState) => [(state as unknown as Counts)[name]], isEqual);
  const hook = await renderHook(useCount, {
    initialProps: 'a',
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  return { ...hook, send: (type: string) => act(async () => void store.dispatch({ type })) };
}

it('returns a new value only if the store or the selector has changed', async () => {
  const { result, rerender, send } = await watchCount();
  await send('a');
  const first = result.current;
  expect(first).toEqual([1]);
  await send('idle');
  expect(result.current).toBe(first);
  await rerender('b');
  expect(result.current).toEqual([undefined]);
});

it('returns the same object while the selected value stays equal', async () => {
  const { result, rerender, send } = await watchCount(shallowEqual);
  await send('a');
  const first = result.current;
  await send('b');
  await rerender('b');
  expect(result.current).toBe(first);
  await send('b');
  expect(result.current).toEqual([2]);
});
