import { toggleDebugMenuAction } from '@/configuration/flags/actions';
import { configureAppStore } from './configureAppStore';

test('subscribers are notified once for each state, also if a subscriber changes the state again', () => {
  const { store, persistor } = configureAppStore();
  persistor.pause();
  const seen: boolean[][] = [[], []];
  const isOpen = () => store.getState().debugMenu.active;
  const stop = store.subscribe(() => {
    seen[0]?.push(isOpen());
    if (isOpen()) store.dispatch(toggleDebugMenuAction());
  });
  store.subscribe(() => seen[1]?.push(isOpen()));

  store.dispatch({ type: 'changes nothing' });
  expect(seen).toEqual([[], []]);
  store.dispatch(toggleDebugMenuAction());
  expect(seen).toEqual([[true, false], [false]]);

  stop();
  store.dispatch(toggleDebugMenuAction());
  expect(seen).toEqual([
    [true, false],
    [false, true],
  ]);
});
