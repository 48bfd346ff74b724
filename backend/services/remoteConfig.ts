import { json, jsonBody } from '../core/replies';
import { memory } from '../core/state';
import type { Service } from '../core/types';
import { type RemoteValues, remoteValues } from '../data/remoteValues';

const state = memory(() => ({ values: remoteValues }));

/** Changes some of the remote values. A running app receives the change within a few seconds. */
export function changeRemoteValues(values: RemoteValues) {
  state.values = { ...state.values, ...values };
}

/** Replaces "{origin}" in the values with the URL at which the request reached this back end. */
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
