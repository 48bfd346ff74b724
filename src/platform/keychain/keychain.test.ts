import { keychain } from './index.native';

const mockEntries = new Map<string, string>();
let mockWritesLeft = Number.POSITIVE_INFINITY;
let mockIsLocked = false;

jest.mock('expo-secure-store', () => ({
  async getItemAsync(key: string) {
    if (mockIsLocked) throw new Error('Locked');
    return mockEntries.get(key) ?? null;
  },
  deleteItemAsync: async (key: string) => mockEntries.delete(key),
  async setItemAsync(key: string, value: string) {
    if (!/^[\w.-]+$/.test(key) || Buffer.byteLength(value) > 2048 || mockWritesLeft-- <= 0)
      throw new Error('Refused');
    mockEntries.set(key, Buffer.from(value).toString());
  },
}));

const long = 'ก😀'.repeat(2000);

beforeEach(() => {
  mockEntries.clear();
  mockWritesLeft = Number.POSITIVE_INFINITY;
  mockIsLocked = false;
});

test('a missing entry gives null, and an entry that could not be read gives undefined', async () => {
  jest.spyOn(console, 'warn').mockImplementationOnce(() => undefined);
  expect(await keychain.getItem('auth')).toBeNull();
  mockIsLocked = true;
  expect(await keychain.getItem('auth')).toBeUndefined();
});

test('a long value can be stored under any name; the last write wins, and removing it leaves nothing behind', async () => {
  await Promise.all([
    keychain.setItem('persist:auth', `old ${long}`),
    keychain.setItem('persist:auth', long),
  ]);
  expect(await keychain.getItem('persist:auth')).toBe(long);
  await keychain.removeItem('persist:auth');
  expect([...mockEntries]).toEqual([]);
});

test('an interrupted write keeps the old value', async () => {
  jest.spyOn(console, 'warn').mockImplementationOnce(() => undefined);
  await keychain.setItem('auth', 'former');
  mockWritesLeft = 2;
  expect(await keychain.setItem('auth', long)).toBe(false);
  expect(await keychain.getItem('auth')).toBe('former');
});
