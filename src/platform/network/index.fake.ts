import { answerInProcess } from '@test/backend';
import type { Network } from './types';

const listeners = new Set<(connected: boolean) => void>();
let online = true;

export function setOnline(value: boolean) {
  online = value;
  for (const listener of listeners) listener(value);
}

export const network: Network = {
  fetch: (input, init) =>
    online ? answerInProcess(input, init) : Promise.reject(new TypeError('Failed to fetch')),
  isInternetReachable: async () => online,
  watch(_ping, listener) {
    listeners.add(listener);
    listener(online);
    return () => listeners.delete(listener);
  },
};
