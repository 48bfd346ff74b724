import { keychain } from '@/platform/keychain';
import { keyValue } from '@/platform/keyValue';

const INSTALLED_KEY = 'installed';

// Taken while the store is created, before anything of this run has been written.
let storedKeys: Promise<readonly string[] | null> | undefined;

/** On iOS the keychain outlives an uninstall; a start that finds no key-value data must not trust it. */
async function isFreshInstall() {
  storedKeys ??= keyValue.getAllKeys();
  return (await storedKeys)?.length === 0;
}

export const secureStorage = {
  async getItem(key: string) {
    if (!(await isFreshInstall())) return keychain.getItem(key);
    if (await keychain.removeItem(key)) await keyValue.setItem(INSTALLED_KEY, 'true');
    return null;
  },
  setItem: (key: string, value: string) => keychain.setItem(key, value),
  removeItem: (key: string) => keychain.removeItem(key),
};
