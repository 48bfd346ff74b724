import { sleep } from '@/core/sleep';
import { keychain } from '@/platform/keychain';
import { keyValue } from '@/platform/keyValue';

const INSTALLED_KEY = 'installed';

/**
 * Whether this is the first start after an installation. The key-value storage is still empty then, because this function runs
 * before the first write.
 * iOS keeps the keychain when the app is uninstalled, so the keychain may contain entries of an earlier installation.
 */
const isFreshInstall = async () => (await keyValue.getAllKeys())?.length === 0;

/** How long to wait before each retry of a failed read, in ms. */
const RETRY_DELAYS = [100, 400, 1500];

/** The keys of entries that could not be read, each with the first value that the app tried to write. */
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

/**
 * Whether `value` is just the initial state of an entry that could not be read. The initial state must not overwrite the entry.
 * A changed value may overwrite it, for example after a sign-in.
 */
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
