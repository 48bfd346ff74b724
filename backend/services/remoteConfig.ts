import { json, jsonBody } from '../core/replies';
import { memory } from '../core/state';
import type { Service } from '../core/types';
import { type RemoteValues, remoteValues } from '../data/remoteValues';

const state = memory(() => ({ values: remoteValues }));

/** A running app hears of the change within a few seconds. */
export function changeRemoteValues(values: RemoteValues) {
  state.values = { ...state.values, ...values };
}

/** "{origin}" in a text stands for the address at which this back end was reached. */
const valuesAt = (origin: string) =>
  Object.fromEntries(
    Object.entries(state.values).map(([key, value]) => [
      key,
      typeof value === 'string' ? value.replace('{origin}', origin) : value,
    ]),
  );

export const remoteConfig: Service = {
  routes: [
    { method: 'GET', path: '/remote-config', answer: ({ url }) => json(valuesAt(url.origin)) },
    {
      method: 'PATCH',
      path: '/remote-config',
      answer(request) {
        changeRemoteValues(jsonBody<RemoteValues>(request));
        return json(valuesAt(request.url.origin));
      },
    },
  ],
};
