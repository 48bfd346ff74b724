import { renderWithStore, startStore } from '@test/store';
import { act, renderHook } from '@testing-library/react-native';
import { View } from 'react-native';
import { remoteConfig, setFetchStatus, setRemoteValues } from '@/platform/remoteConfig/index.fake';
import { setFlagsAction, toggleDebugMenuAction } from './actions';
import { defaultFlags } from './defaultFlags';
import { ConnectedFlagsProvider, useFlags } from './FlagsProvider';
import * as flagKeys from './flagKeys';
import { getFeatureToggle, getFirebaseRemoteConfigValue } from './getFeatureToggle';
import { useFeatureToggle } from './useFeatureToggle';

const FLAG = flagKeys.SHOPPING_PDP_REVAMP_ENABLED;

test.each([
  ['development', true, true, true],
  ['development', false, true, false],
  ['qa', true, false, false],
  ['qa', 'true', true, false],
  ['preProduction', false, true, true],
  ['production', false, true, true],
  ['production', true, false, false],
  ['staging', true, true, false],
])('in %s, debug switch %p and remote value %p make the flag %p', async (env, debug, remote, expected) => {
  (await startStore()).dispatch(setFlagsAction({ [FLAG]: debug as boolean }));
  setRemoteValues({ [FLAG]: remote });
  expect(getFeatureToggle(FLAG, undefined, env)).toBe(expected);
});

test('after a failed fetch, all remote flags are off, except in environments where a flag is always on', async () => {
  await startStore();
  setRemoteValues({ [FLAG]: true });
  expect(getFeatureToggle(FLAG)).toBe(true);

  setFetchStatus('failure');
  expect(getFeatureToggle(FLAG)).toBe(false);
  expect(getFirebaseRemoteConfigValue(FLAG)).toBeUndefined();
  expect(getFeatureToggle(FLAG, undefined, 'qa', ['qa'])).toBe(true);
  expect(getFeatureToggle(FLAG, undefined, 'production', ['qa'])).toBe(false);
});

test("a separate debug flag replaces the flag's debug-menu switch, but not its remote value", async () => {
  await startStore();
  setRemoteValues({ unlisted: true });
  expect(getFeatureToggle('unlisted')).toBe(false);
  expect(getFeatureToggle('unlisted', FLAG)).toBe(true);
});

test('no two flags share a key, and remote values are not listed as flags', () => {
  const keys = Object.values(flagKeys);
  expect(new Set(keys).size).toBe(keys.length);
  expect(Object.keys(defaultFlags)).not.toContain(flagKeys.BC_BASKET_SIZE_THRESHOLD);
});

test('a debug-menu switch is kept after a restart, but the menu is closed', async () => {
  const first = await startStore();
  first.dispatch(setFlagsAction({ [FLAG]: false }));
  first.dispatch(toggleDebugMenuAction());
  expect(first.getState().debugMenu.active).toBe(true);
  await first.persistor.flush();

  const { flags, debugMenu } = (await startStore()).getState();
  expect(flags).toEqual({ ...defaultFlags, [FLAG]: false });
  expect(debugMenu.active).toBe(false);
});

test('useFlags returns the flags of the Redux store inside the provider, and the defaults outside', async () => {
  const store = await startStore();
  let isOn: boolean | undefined;
  function Reader() {
    isOn = useFlags()[flagKeys.STORYBOOK_FLAG];
    return null;
  }
  renderWithStore(
    <ConnectedFlagsProvider>
      <Reader />
    </ConnectedFlagsProvider>,
    store,
  );
  act(() => void store.dispatch(setFlagsAction({ [flagKeys.STORYBOOK_FLAG]: true })));

  expect(isOn).toBe(true);
  expect(renderHook(useFlags).result.current[flagKeys.STORYBOOK_FLAG]).toBe(false);
});

test('a change of the Redux store reads a flag once for all its components, and renders them all if the flag changes', async () => {
  const store = await startStore();
  const values: boolean[] = [];
  function Reader({ index }: { index: number }) {
    values[index] = useFeatureToggle(FLAG);
    return null;
  }
  const readers = [0, 1, 2].map((index) => <Reader key={index} index={index} />);
  const shown = renderWithStore(<View>{readers}</View>, store);
  expect(values).toEqual([false, false, false]);

  const read = jest.spyOn(remoteConfig, 'getValue');
  setRemoteValues({ [FLAG]: true });
  act(() => void store.dispatch(toggleDebugMenuAction()));
  expect(values).toEqual([true, true, true]);

  read.mockClear();
  act(() => void store.dispatch(toggleDebugMenuAction()));
  expect(read.mock.calls.filter(([key]) => key === FLAG)).toHaveLength(1);

  shown.rerender(<View>{readers.slice(1)}</View>);
  setRemoteValues({ [FLAG]: false });
  act(() => void store.dispatch(toggleDebugMenuAction()));
  expect(values).toEqual([true, false, false]);
  read.mockRestore();
});
