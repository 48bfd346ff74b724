import { ownValue } from '@/core/ownValue';
import { attempt } from '../guard';
import { sampleOrigin } from '../host';
import { remoteValue } from './remoteValue';
import type { FetchStatus, RemoteConfig, RemoteValues } from './types';

const STORAGE_KEY = 'remoteConfig';
const POLL_INTERVAL = 3000;
const FETCH_TIMEOUT = 60_000;

type Kept = { status: FetchStatus; values: RemoteValues };

type Storage = { getItem(key: string): string | null; setItem(key: string, text: string): void };

async function download(): Promise<RemoteValues> {
  const reply = await fetch(`${sampleOrigin}/remote-config`, {
    cache: 'no-store',
    signal: AbortSignal.timeout(FETCH_TIMEOUT),
  });
  if (!reply.ok) throw new Error(`The remote configuration answered ${reply.status}`);
  return { ...(await reply.json()) };
}

/** Loads the remote configuration from the sample back end. Without a `storage`, the values are lost when the app ends. */
export function sampleRemoteConfig(storage?: Storage): RemoteConfig {
  function restore(): Kept {
    try {
      const { status, values } = JSON.parse(storage?.getItem(STORAGE_KEY) ?? '');
      return { status, values: { ...values } };
    } catch {
      return { status: 'no_fetch_yet', values: {} };
    }
  }

  let kept = restore();
  let fetched = kept.values;
  let defaults: RemoteValues = {};

  function keep(change: Partial<Kept>) {
    kept = { ...kept, ...change };
    return attempt('Keeping the remote configuration', () =>
      storage?.setItem(STORAGE_KEY, JSON.stringify(kept)),
    );
  }

  return {
    // Does nothing. The sample back end has no quota, so every fetch sends a request.
    setMinimumFetchInterval: async () => true,

    async setDefaults(values) {
      defaults = values;
      return true;
    },

    async fetchAndActivate() {
      const succeeded = await attempt('Fetching the remote configuration', async () => {
        fetched = await download();
      });
      await keep(succeeded ? { status: 'success', values: fetched } : { status: 'failure' });
      return succeeded;
    },

    async activate() {
      await keep({ values: fetched });
      return true;
    },

    lastFetchStatus: () => kept.status,
    getValue: (key) => remoteValue(ownValue(kept.values, key) ?? ownValue(defaults, key)),

    onUpdate({ updated, failed }) {
      let isEnded = false;
      let isReachable = true;

      async function poll() {
        try {
          const latest = await download();
          isReachable = true;
          if (isEnded || JSON.stringify(latest) === JSON.stringify(fetched)) return;
          fetched = latest;
          updated();
        } catch (error) {
          // Reports an outage only once. The fetch status does not change, because the app would otherwise switch features off
          // when the connection is lost.
          if (isReachable && !isEnded) failed(error);
          isReachable = false;
        } finally {
          if (!isEnded) timer = setTimeout(poll, POLL_INTERVAL);
        }
      }

      let timer = setTimeout(poll, POLL_INTERVAL);
      return () => {
        isEnded = true;
        clearTimeout(timer);
      };
    },
  };
}
