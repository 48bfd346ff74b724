import { sleep } from '@/core/sleep';
import { keychain } from '@/platform/keychain';
import { keyValue } from '@/platform/keyValue';

const INSTALLED_KEY = 'installed';

/**
 * On iOS the keychain outlives an uninstall, so a start that finds no key-value data must not trust it.
 * Entries are read while the store is created, before this run has written anything.
 */
const isFreshInstall = async () => (await keyValue.getAllKeys())?.length === 0;

/** How long to wait before each further try at a read that has failed. */
const RETRY_DELAYS = [100, 400, 1500];

/** Entries that this run could not read, with the first value that it would have written over them. */
const unread = new Map<string, string | undefined>();

async function read(key: string) {
  for (const delay of RETRY_DELAYS) {
    const value = await keychain.getItem(key);
    if (value !== undefined) return value;
    await sleep(delay);
  }
  const value = await keychain.getItem(key);
  if (value === undefined) unread.set(key, undefined);
  return value ?? null;
}

/** A state that knows nothing of an unread entry must not replace it; the next sign-in does. */
function isInitial(key: string, value: string) {
  if (!unread.has(key)) return false;
  const initial = unread.get(key) ?? value;
  unread.set(key, initial);
  if (value !== initial) unread.delete(key);
  return value === initial;
}

export const secureStorage = {
  async getItem(key: string) {
    if (!(await isFreshInstall())) return read(key);
    if (await keychain.removeItem(key)) await keyValue.setItem(INSTALLED_KEY, 'true');
    return null;
  },
  setItem: async (key: string, value: string) => isInitial(key, value) || keychain.setItem(key, value),
  removeItem: (key: string) => keychain.removeItem(key),
};
