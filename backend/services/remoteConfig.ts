import { json, jsonBody } from '../core/replies';
import { memory } from '../core/state';
import type { Service } from '../core/types';
import { type RemoteValues, remoteValues } from '../data/remoteValues';

const state = memory(() => ({ values: remoteValues }));

/** A running app hears of the change within a few seconds. */
export function changeRemoteValues(values: RemoteValues) {
  state.values = { ...state.values, ...values };
}

export const remoteConfig: Service = {
  routes: [
    { method: 'GET', path: '/remote-config', answer: () => json(state.values) },
    {
      method: 'PATCH',
      path: '/remote-config',
      answer(request) {
        changeRemoteValues(jsonBody<RemoteValues>(request));
        return json(state.values);
      },
    },
  ],
};
