import * as SecureStore from 'expo-secure-store';
import { attempt, guard } from '../guard';
import type { Keychain } from './types';

const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

// Replaces special characters with their codes, because a key may contain only letters, digits, ".", "-" and "_".
const keyOf = (name: string) => name.replace(/[^a-z0-9-]/gi, (sign) => `_${sign.charCodeAt(0)}_`);

export const keychain: Keychain = {
  getItem: (name) =>
    guard('Reading the keychain', undefined, () => SecureStore.getItemAsync(keyOf(name), options)),
  setItem: (name, value) =>
    attempt('Writing the keychain', () => SecureStore.setItemAsync(keyOf(name), value, options)),
  removeItem: (name) =>
    attempt('Removing from the keychain', () => SecureStore.deleteItemAsync(keyOf(name), options)),
};
