import { renderWithStore, startStore } from '@test/store';
import { act } from '@testing-library/react-native';
import { device } from '@/platform/device';
import { setRemoteValues } from '@/platform/remoteConfig/index.fake';
import { setFetchedRemoteDataAction } from './actions';
import { getRAMSpecificConfiguration, useFetchRamSpecificConfiguration } from './ramSpecificConfiguration';
import { selectShoppingRamSpecificConfig } from './selectors';

const entry = (min_ram: number, max_ram: number) => ({
  ram_range: { min_ram, max_ram },
  shopping: { carousel_product_count: min_ram },
});
const entries = [entry(0, 2047), entry(2048, 4096), entry(4000, 8192)];
const list = JSON.stringify(entries);

afterEach(() => jest.restoreAllMocks());

test.each([
  ['the upper bound', 2047, list, entries[0]],
  ['the lower bound', 2048, list, entries[1]],
  ['a gap', 2047.5, list, undefined],
  ['an overlap', 4050, list, entries[1]],
  ['a device that does not report its memory', 0, list, undefined],
  ['an entry without a range', 2048, '[{}]', undefined],
  ['a text that is not JSON', 2048, '[{', undefined],
])('choosing an entry by the memory of the device: %s', async (_name, megabytes, text, expected) => {
  jest.replaceProperty(device, 'totalMemory', megabytes * 1024 ** 2);
  setRemoteValues({ ram_specific_configuration: text });
  expect(await getRAMSpecificConfiguration()).toEqual(expected);
});

test('the choice is stored when the remote configuration has arrived', async () => {
  const store = await startStore();
  setRemoteValues({ ram_specific_configuration: list });
  function Root() {
    useFetchRamSpecificConfiguration();
    return null;
  }
  renderWithStore(<Root />, store);
  await act(async () => {});
  expect(selectShoppingRamSpecificConfig(store.getState())).toBeUndefined();

  await act(async () => store.dispatch(setFetchedRemoteDataAction(true)));
  expect(selectShoppingRamSpecificConfig(store.getState())).toEqual({ carousel_product_count: 2048 });
});
