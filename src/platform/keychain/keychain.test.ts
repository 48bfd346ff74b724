import { keychain } from './index.native';

const mockEntries = new Map<string, string>();
let mockIsLocked = false;

jest.mock('expo-secure-store', () => ({
  async getItemAsync(key: string) {
    if (mockIsLocked) throw new Error('Locked');
    return mockEntries.get(key) ?? null;
  },
  deleteItemAsync: async (key: string) => mockEntries.delete(key),
  async setItemAsync(key: string, value: string) {
    if (!/^[\w.-]+$/.test(key)) throw new Error('Refused');
    mockEntries.set(key, value);
  },
}));

test('a value can be stored under any name, and removing it leaves nothing behind', async () => {
  expect(await keychain.setItem('persist:auth', '{}')).toBe(true);
  expect(await keychain.getItem('persist:auth')).toBe('{}');
  await keychain.removeItem('persist:auth');
  expect([...mockEntries]).toEqual([]);
});

test('a missing entry gives null, and an entry that could not be read gives undefined', async () => {
  jest.spyOn(console, 'warn').mockImplementationOnce(() => undefined);
  expect(await keychain.getItem('auth')).toBeNull();
  mockIsLocked = true;
  expect(await keychain.getItem('auth')).toBeUndefined();
});
