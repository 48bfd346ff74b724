import { remoteValue } from './remoteValue';
import type { FetchStatus, RemoteConfig, RemoteValues } from './types';

const listeners = new Set<Parameters<RemoteConfig['onUpdate']>[0]>();

const initial = () => ({
  status: 'no_fetch_yet' as FetchStatus,
  defaults: {} as RemoteValues,
  published: {} as RemoteValues,
  active: {} as RemoteValues,
});
let state = initial();

/** Applies values immediately, as a successful fetch does. */
export function setRemoteValues(values: RemoteValues) {
  state.published = { ...state.published, ...values };
  state.active = state.published;
  state.status = 'success';
}

/** Sets the status of the last fetch. After 'failure' or 'throttled', the next fetches fail too. */
export function setFetchStatus(status: FetchStatus) {
  state.status = status;
}

/** Simulates that the retailer changes values. The app is notified, and the new values apply when the app activates them. */
export function publishRemoteValues(values: RemoteValues) {
  state.published = { ...state.published, ...values };
  for (const listener of listeners) listener.updated();
}

export function failRemoteUpdate(error: unknown) {
  for (const listener of listeners) listener.failed(error);
}

export function resetRemoteConfig() {
  state = initial();
  listeners.clear();
}

export const remoteConfig: RemoteConfig = {
  setMinimumFetchInterval: async () => true,
  async setDefaults(defaults) {
    state.defaults = defaults;
    return true;
  },
  async fetchAndActivate() {
    if (state.status === 'failure' || state.status === 'throttled') return false;
    setRemoteValues({});
    return true;
  },
  async activate() {
    state.active = state.published;
    return true;
  },
  lastFetchStatus: () => state.status,
  getValue: (key) => remoteValue(state.active[key] ?? state.defaults[key]),
  onUpdate(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
