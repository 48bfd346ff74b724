import type { Reducer } from '@reduxjs/toolkit';
import { type PersistedState, persistReducer, type Storage } from 'redux-persist';
import { keyValue } from '@/platform/keyValue';
import { fitting } from './fitting';
import { secureStorage } from './secureStorage';

type Entry<State> = {
  /** The fields that survive a restart; or all but those of `drop`. */
  keep?: (keyof State & string)[];
  drop?: (keyof State & string)[];
  /** For entries that hold credentials. */
  secure?: boolean;
  /** Corrects what was stored, and fits the slice, before it is merged. */
  revive?: (stored: Partial<State>) => Partial<State>;
};

/** redux-persist writes every entry back as soon as it has read it, which would encrypt the secure ones at each start. */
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
    // A time-out would open the gate on a slow device and then overwrite the entry with initial values.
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
