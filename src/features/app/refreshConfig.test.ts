import { startStore, type TestStore } from '@test/store';
import { getRemoteValue, getTrackableRemoteConfigs } from '@/configuration/remoteConfig';
import { sleep } from '@/core/sleep';
import { translator } from '@/localisation/translator';
import { device } from '@/platform/device';
import {
  failRemoteUpdate,
  publishRemoteValues,
  remoteConfig,
  setFetchStatus,
} from '@/platform/remoteConfig/index.fake';
import type { RemoteValues } from '@/platform/remoteConfig/types';
import { trackEventAction } from '@/tracking/actions';
import { createAppErrorAction } from './actions';
import { refreshConfig, unsubscribeConfigUpdates } from './refreshConfig';
import { ErrorType } from './types';

const maintenance = (notice: object) => ({ app_maintenance_mode: JSON.stringify(notice) });
const minimum = (version: string) => ({ app_forceupdate_version: version });

let store: TestStore;
const shownError = () => store.getState().app.error;
const onFetched = jest.fn();

async function start(values: RemoteValues = {}) {
  publishRemoteValues(values);
  await refreshConfig(onFetched);
  await jest.advanceTimersByTimeAsync(0);
}

async function update(values: RemoteValues) {
  publishRemoteValues(values);
  await jest.advanceTimersByTimeAsync(1000);
}

beforeEach(async () => {
  await translator.changeLanguage('en');
  store = await startStore();
  jest.useFakeTimers();
});

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('with only the default configuration, the current version of the app needs no update', async () => {
  jest.replaceProperty(device, 'appVersion', require('../../../app.json').expo.version);
  await start();
  expect(onFetched).toHaveBeenCalledTimes(1);
  expect(shownError()).toBeFalsy();
});

test.each([
  ['1.48.10', '1.48.9', true],
  ['1.48.9', '1.48.10', false],
  ['1.49.0', '1.49.0', false],
  ['2', '1.99.0', true],
  ['1.49.0.1', '1.49', true],
  ['', '1.0.0', false],
  ['latest', '1.0.0', false],
])(
  'with the minimum version %p, the app version %p requires an update: %p',
  async (version, appVersion, isRequired) => {
    jest.replaceProperty(device, 'appVersion', appVersion);
    await start(minimum(version));
    expect(shownError()?.errorType).toBe(isRequired ? ErrorType.updateRequired : undefined);
  },
);

test('the maintenance screen is shown before a required update, and each disappears when it no longer applies', async () => {
  await start({ ...maintenance({ active: true }), ...minimum('99.0.0') });
  expect(shownError()).toMatchObject({
    errorType: ErrorType.maintenance,
    title: 'Oops!',
    buttonTitle: 'Notify me',
  });

  await update(maintenance({ active: false }));
  expect(shownError()).toMatchObject({ errorType: ErrorType.updateRequired, buttonTitle: 'Update app' });

  await update(minimum('1.0.0'));
  expect(shownError()).toBeFalsy();
});

test.each(['', '{active: true', 'null', '"active"'])(
  'the text %p does not count as a maintenance notice',
  async (text) => {
    await start(maintenance({ active: true }));
    await update({ app_maintenance_mode: text });
    expect(shownError()).toBeFalsy();
  },
);

test('a maintenance notice is shown in the current language, with the app’s own text where the notice has none', async () => {
  await translator.changeLanguage('th');
  await start(
    maintenance({ active: true, headingTh: '', headingEn: 'Closed', textTh: 'ปิดปรับปรุง', ctaTh: {} }),
  );
  expect(shownError()).toMatchObject({
    title: translator.t('maintenance.label.weAreVerySorry'),
    message: 'ปิดปรับปรุง',
    buttonTitle: translator.t('maintenance.button.notifyMe'),
  });
});

test('an error of another kind stays visible after the configuration is fetched', async () => {
  store.dispatch(createAppErrorAction({ message: 'Down', errorType: ErrorType.serverError }));
  await start();
  expect(shownError()?.errorType).toBe(ErrorType.serverError);
});

test('the maintenance screen disappears even if the new configuration is activated slowly', async () => {
  await start(maintenance({ active: true }));
  const { activate } = remoteConfig;
  jest.spyOn(remoteConfig, 'activate').mockImplementation(() => sleep(2500).then(activate));
  await update({ app_maintenance_mode: '' });
  await jest.advanceTimersByTimeAsync(1500);
  expect(shownError()).toBeFalsy();
});

test('after a failed fetch, the defaults stay and updates are ignored', async () => {
  const onFailed = jest.fn();
  setFetchStatus('failure');
  await refreshConfig(onFetched, onFailed);
  await jest.advanceTimersByTimeAsync(0);
  await update(maintenance({ active: true }));

  expect(onFailed).toHaveBeenCalledTimes(1);
  expect(onFetched).not.toHaveBeenCalled();
  expect(shownError()).toBeFalsy();
  expect(getRemoteValue('banner_carousel_slide_timeout').asNumber()).toBe(4000);
});

test('an update error is reported, and later updates still arrive', async () => {
  await start();
  failRemoteUpdate(new Error('Stream lost'));
  expect(store.seen(trackEventAction).at(-1)?.payload).toEqual({
    name: 'refreshRemoteConfigOnConfigUpdated',
    dict: { error: '"Stream lost"', triggeredMethod: 'refreshRemoteConfigOnConfigUpdated' },
  });
  await update(maintenance({ active: true }));
  expect(shownError()?.errorType).toBe(ErrorType.maintenance);
});

test.each([
  ['after', () => start()],
  ['during', () => void refreshConfig()],
])('unsubscribing %s the fetch stops the updates', async (_when, begin) => {
  await begin();
  unsubscribeConfigUpdates();
  await jest.advanceTimersByTimeAsync(0);
  await update(maintenance({ active: true }));
  expect(shownError()).toBeFalsy();
});

test('analytics gets the A/B variant of the home page', async () => {
  await start();
  expect(getTrackableRemoteConfigs()).toEqual([{ ab_homepage_grid_layout: 'Baseline' }]);
  await update({ homepage_grid_layout: true });
  expect(getTrackableRemoteConfigs()).toEqual([{ ab_homepage_grid_layout: 'Variant A' }]);
});
