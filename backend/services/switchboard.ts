import { traffic } from '../core/faults';
import { html, Refusal } from '../core/replies';
import { memory } from '../core/state';
import type { Service } from '../core/types';
import { remoteValues } from '../data/remoteValues';
import { expireTokens, revokeSessions } from './auth';
import { reviewSubmitted } from './members/papers';
import { deliverNewest } from './orders/book';
import { changeRemoteValues } from './remoteConfig';

const SERVICES = '/api/';

function restore() {
  traffic.faults = [];
  changeRemoteValues(remoteValues);
}

const switches = new Map<string, () => unknown>([
  ['Everything is fine', restore],
  ['Maintenance', () => changeRemoteValues({ app_maintenance_mode: '{"active":true}' })],
  ['A newer version is required', () => changeRemoteValues({ app_forceupdate_version: '99.0.0' })],
  ['Services answer 503', () => traffic.faults.push({ on: SERVICES, status: 503 })],
  ['Services take three seconds', () => traffic.faults.push({ on: SERVICES, delayMs: 3000 })],
  ['Services drop the connection', () => traffic.faults.push({ on: SERVICES, drop: true })],
  ['Tokens have run out', expireTokens],
  ['Sessions are revoked', revokeSessions],
  ['The newest order is delivered', deliverNewest],
  ['The reviewer verifies the submitted documents', () => reviewSubmitted('VERIFIED')],
  [
    'The reviewer rejects the submitted documents',
    () => reviewSubmitted('REJECTED', 'The picture is too blurred to read.'),
  ],
]);

const state = memory(() => ({ last: 'Everything is fine' }));

const page = () =>
  html(`<!doctype html><title>Switchboard</title><meta name="viewport" content="width=device-width">
    <form method="post" style="display:grid;gap:8px;max-width:320px;margin:48px auto;font:16px system-ui">
      <h1>Switchboard</h1><p>Last pressed: <b>${state.last}</b></p>
      ${[...switches.keys()].map((name) => `<button name="switch" value="${name}" style="font:inherit;padding:12px">${name}</button>`).join('')}
    </form>`);

/** A page for testing by hand, with buttons that cause failures and other events. */
export const switchboard: Service = {
  routes: [
    { method: 'GET', path: '/switchboard', answer: page },
    {
      method: 'POST',
      path: '/switchboard',
      answer(request) {
        const name = new URLSearchParams(request.body).get('switch') ?? '';
        const flip = switches.get(name);
        if (!flip) throw new Refusal(400, 'There is no such switch');
        flip();
        state.last = name;
        return page();
      },
    },
  ],
};
