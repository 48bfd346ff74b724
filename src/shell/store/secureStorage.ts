import { keychain } from '@/platform/keychain';
import { keyValue } from '@/platform/keyValue';

const INSTALLED_KEY = 'installed';

/**
 * On iOS the keychain outlives an uninstall, so a start that finds no key-value data must not trust it.
 * Entries are read while the store is created, before this run has written anything.
 */
const isFreshInstall = async () => (await keyValue.getAllKeys())?.length === 0;

export const secureStorage = {
  async getItem(key: string) {
    if (!(await isFreshInstall())) return keychain.getItem(key);
    if (await keychain.removeItem(key)) await keyValue.setItem(INSTALLED_KEY, 'true');
    return null;
  },
  setItem: (key: string, value: string) => keychain.setItem(key, value),
  removeItem: (key: string) => keychain.removeItem(key),
};
