import { attempt, guard } from '../guard';
import { inTurn } from './inTurn';
import type { Keychain } from './types';

// A stored value, encrypted with a key that scripts cannot export. This module replaces the keychain, which browsers do not
// have.
type Sealed = { key: CryptoKey; iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

const settled = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

let database: Promise<IDBDatabase> | undefined;

async function entries(mode: IDBTransactionMode) {
  if (!database) {
    const opening = indexedDB.open('keychain');
    opening.onupgradeneeded = () => opening.result.createObjectStore('entries');
    database = settled(opening);
  }
  return (await database).transaction('entries', mode).objectStore('entries');
}

async function read(name: string) {
  const sealed: Sealed | undefined = await settled((await entries('readonly')).get(name));
  if (!sealed) return null;
  return new TextDecoder().decode(
    await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, sealed.key, sealed.data),
  );
}

async function write(name: string, value: string) {
  const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(value));
  await settled((await entries('readwrite')).put({ key, iv, data } satisfies Sealed, name));
}

const remove = async (name: string) => settled((await entries('readwrite')).delete(name));

export const keychain: Keychain = {
  getItem: (name) => guard('Reading the keychain', undefined, () => inTurn(name, () => read(name))),
  setItem: (name, value) => attempt('Writing the keychain', () => inTurn(name, () => write(name, value))),
  removeItem: (name) => attempt('Removing from the keychain', () => inTurn(name, () => remove(name))),
};
