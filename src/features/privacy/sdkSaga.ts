import { Platform } from 'react-native';
import { call, put, select } from 'typed-redux-saga';
import {
  ONE_TRUST_DOMAIN_IDENTIFIER_ANDROID,
  ONE_TRUST_DOMAIN_IDENTIFIER_IOS,
  ONE_TRUST_STORAGE_LOCATION,
} from '@/configuration/configKeys';
import { currentEnvConfig } from '@/configuration/environment';
import { onEvery } from '@/core/watchers';
import { selectAccountData } from '@/features/account/selectors';
import { currentLanguage } from '@/localisation/translator';
import { consent } from '@/platform/consent';
import { trackError } from '@/tracking/trackError';
import {
  checkCookiesAction,
  initializePrivacySDKAction,
  setInitializedPrivacyCookiesSDKAction,
  setShowCookiesBannerAction,
} from './actions';
import { CONSENT_REGION } from './constants';
import { selectShowCookiesBanner } from './selectors';

function* initializePrivacySDKActionSaga() {
  const { email, authToken } = yield* select(selectAccountData);
  const domainKey =
    Platform.OS === 'ios' ? ONE_TRUST_DOMAIN_IDENTIFIER_IOS : ONE_TRUST_DOMAIN_IDENTIFIER_ANDROID;
  const outcome = yield* call(consent.startSDK, {
    storageLocation: currentEnvConfig[ONE_TRUST_STORAGE_LOCATION] ?? '',
    domainIdentifier: currentEnvConfig[domainKey] ?? '',
    language: currentLanguage(),
    params: {
      ...CONSENT_REGION,
      profileSyncParams: { identifier: email ?? '', syncProfileAuth: authToken ?? '' },
    },
  });
  yield* put(setInitializedPrivacyCookiesSDKAction(outcome === 'started'));
  if (outcome === 'failed') trackError('The consent SDK did not start');
}

function* checkCookiesSaga() {
  const mayShow = yield* select(selectShowCookiesBanner);
  const isNeeded = yield* call(consent.shouldShowBanner);
  if (isNeeded === undefined) trackError('The consent SDK did not answer the banner check');
  else if (!isNeeded) yield* put(setShowCookiesBannerAction(false));
  else if (mayShow) consent.showBannerUI(CONSENT_REGION);
}

export const privacySdkSagas = [
  onEvery(initializePrivacySDKAction, initializePrivacySDKActionSaga),
  onEvery(checkCookiesAction, checkCookiesSaga),
];
