import { changeRemoteValues } from '@backend/services/remoteConfig';
import { answerInProcess, backend } from '@test/backend';

const listener = { updated: jest.fn(), failed: jest.fn() };

function openPage() {
  let page!: typeof import('./index');
  jest.isolateModules(() => {
    page = require('./index.ts');
  });
  return page.remoteConfig;
}

beforeEach(() => {
  const stored = new Map<string, string>();
  Object.assign(globalThis, {
    fetch: answerInProcess,
    localStorage: { getItem: stored.get.bind(stored), setItem: stored.set.bind(stored) },
  });
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
});

afterEach(() => jest.useRealTimers());

test('values and status survive a reload, and a failed fetch keeps the values', async () => {
  changeRemoteValues({ limit: 260 });
  await openPage().fetchAndActivate();

  const reloaded = openPage();
  expect(reloaded.lastFetchStatus()).toBe('success');
  backend.fault({ on: '/remote-config', status: 503 });
  expect(await reloaded.fetchAndActivate()).toBe(false);
  expect(openPage().lastFetchStatus()).toBe('failure');
  expect(openPage().getValue('limit').asNumber()).toBe(260);
});

test('each update is announced once, also after an outage, and its values apply after they are activated', async () => {
  const page = openPage();
  await page.fetchAndActivate();
  const unsubscribe = page.onUpdate(listener);

  const endOutage = backend.fault({ on: '/remote-config', drop: true });
  await jest.advanceTimersByTimeAsync(10_000);
  expect(listener.failed).toHaveBeenCalledTimes(1);
  expect(page.lastFetchStatus()).toBe('success');

  endOutage();
  changeRemoteValues({ flag: true });
  await jest.advanceTimersByTimeAsync(10_000);
  expect(listener.updated).toHaveBeenCalledTimes(1);
  expect(page.getValue('flag').asBoolean()).toBe(false);
  await page.activate();
  expect(page.getValue('flag').asBoolean()).toBe(true);

  unsubscribe();
  changeRemoteValues({ flag: false });
  await jest.advanceTimersByTimeAsync(10_000);
  expect(listener.updated).toHaveBeenCalledTimes(1);
});
