import type { Reducer } from '@reduxjs/toolkit';
import { type PersistedState, persistReducer, type Storage } from 'redux-persist';
import { keyValue } from '@/platform/keyValue';
import { fitting } from './fitting';
import { secureStorage } from './secureStorage';

type Entry<State> = {
  /** The only fields that are stored. Without `keep`, all fields are stored except those in `drop`. */
  keep?: (keyof State & string)[];
  drop?: (keyof State & string)[];
  /** If true, the state is stored in the keychain. Use it for credentials. */
  secure?: boolean;
  /** Corrects the stored state before it is merged into the slice. */
  revive?: (stored: Partial<State>) => Partial<State>;
};

/**
 * Skips the write that redux-persist makes right after it has read an entry. For secure entries, that write would cost an
 * encryption at each start.
 */
function withoutEcho(storage: Storage): Storage {
  let justRead: unknown;
  return {
    async getItem(key) {
      justRead = await storage.getItem(key);
      return justRead;
    },
    async setItem(key, value) {
      const isEcho = value === justRead;
      justRead = undefined;
      if (!isEcho) await storage.setItem(key, value);
    },
    removeItem(key) {
      justRead = undefined;
      return storage.removeItem(key);
    },
  };
}

export function persisted<State>(
  key: string,
  reducer: Reducer<State>,
  entry: Entry<NoInfer<State>>,
): Reducer<State> {
  const config = {
    key,
    storage: withoutEcho(entry.secure ? secureStorage : keyValue),
    whitelist: entry.keep,
    blacklist: entry.drop,
    // Waits for the stored state without a time limit. Otherwise a slow device would start without the stored state and
    // overwrite it.
    timeout: 0,
    migrate: async (stored: PersistedState) => {
      if (!stored) return stored;
      const kept = fitting(stored, reducer(undefined, { type: 'fit' }) as object) as Partial<State> &
        PersistedState;
      return { ...kept, ...entry.revive?.(kept) };
    },
  };
  return persistReducer<State>(config, reducer) as unknown as Reducer<State>;
}
