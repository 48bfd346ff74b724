import { call, put, select } from 'typed-redux-saga';
import { APP_ENABLE_FUNDOVA_CONSENT, APP_ENABLE_SEGMENT_USERID } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { onEvery, onLatest } from '@/core/watchers';
import { showFlashMessage } from '@/design/flashMessage/showFlashMessage';
import { selectAccountData } from '@/features/account/selectors';
import { setPopupAndScreenOrderAction } from '@/features/app/actions';
import { PopupOrScreen } from '@/features/app/types';
import { untilLogout } from '@/features/auth/untilLogout';
import { translator } from '@/localisation/translator';
import { identifyAnalyticsUserAction, trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { getConsentBoolValue } from '@/tracking/consent';
import { trackError } from '@/tracking/trackError';
import {
  getUserAgreementsAction,
  setConsentsAgreeAction,
  setNewUserAction,
  setPrivacyListAction,
  setSavedPrivacyListAction,
  setUserAgreementsAction,
  toggleAllToOnPrivacyAction,
  togglePrivacyAction,
  trackConsentUpdateEventAction,
} from './actions';
import { fetchConsents, saveConsents } from './api';
import { getConsentOptions, isNewUser, showPDPAConsentPopup, sortConsents, withAnswer } from './consents';
import { privacySdkSagas } from './sdkSaga';
import { selectPrivacyConsentsAgree, selectPrivacyPrivacyList, selectSavedPrivacyList } from './selectors';
import { ConsentFlow, type ConsentOption, PrivacySettingsLocation } from './types';

const allGiven = (list: ConsentOption[]) => list.map((consent) => withAnswer(consent, true));

function* getUserAgreementsSaga({ payload }: ReturnType<typeof getUserAgreementsAction>) {
  const { accessToken, authToken } = yield* select(selectAccountData);
  if (!accessToken || !authToken) return;
  const isPayLater = payload.fundovaFlow && getFeatureToggle(APP_ENABLE_FUNDOVA_CONSENT);

  try {
    const list = sortConsents(yield* call(fetchConsents, isPayLater ? ConsentFlow.FUNDOVA : undefined));
    if (list.length === 0) return;
    yield* put(setSavedPrivacyListAction(list));
    yield* put(setPrivacyListAction(isPayLater && payload.defaultConsentStatus ? allGiven(list) : list));

    const isPopupDue = showPDPAConsentPopup(list);
    if (isPopupDue) yield* put(setNewUserAction(isNewUser(list)));
    yield* put(setConsentsAgreeAction(!isPopupDue));
    if (isPopupDue) yield* put(setPopupAndScreenOrderAction(PopupOrScreen.PRIVACY_POLICY));
  } catch (failure) {
    trackError(failure);
  }
}

type SaveAction = ReturnType<typeof setUserAgreementsAction>;

function* reportSave({ flow, location }: SaveAction['payload']) {
  if (!getFeatureToggle(APP_ENABLE_SEGMENT_USERID))
    yield* put(identifyAnalyticsUserAction(yield* select(selectAccountData)));
  const isPayLater = flow === ConsentFlow.FUNDOVA && getFeatureToggle(APP_ENABLE_FUNDOVA_CONSENT);
  yield* put(
    trackConsentUpdateEventAction(
      isPayLater ? { location: flow, flow } : { location: location || PrivacySettingsLocation.SETTINGS },
    ),
  );
}

function* revert(sent: ConsentOption[]) {
  // Answers that were changed since have a save of their own to come.
  if (sent === (yield* select(selectPrivacyPrivacyList)))
    yield* put(setPrivacyListAction(yield* select(selectSavedPrivacyList)));
  showFlashMessage({
    type: 'danger',
    icon: 'danger',
    message: translator.t('global.message.somethingWentWrong'),
  });
}

function* setUserAgreementsSaga({ payload }: SaveAction) {
  const list = yield* select(selectPrivacyPrivacyList);
  let saved = false;
  try {
    const update = yield* call(saveConsents, list);
    if (update) {
      saved = true;
      yield* put(setSavedPrivacyListAction(list));
      if (update.receipt && !(yield* select(selectPrivacyConsentsAgree)))
        yield* put(setConsentsAgreeAction(true));
      yield* reportSave(payload);
    }
  } catch (failure) {
    trackError(failure);
  }
  if (!saved && payload.revertsOnFailure) yield* revert(list);
  payload.onSet?.(saved);
}

function* trackConsentUpdateEventSaga({ payload }: ReturnType<typeof trackConsentUpdateEventAction>) {
  const consentOptions = JSON.stringify(getConsentOptions(yield* select(selectPrivacyPrivacyList)));
  yield* put(
    trackSDKEventAction(AnalyticsEvents.Onboarding.PDPA_CONSENT_UPDATE, {
      location: payload.location,
      consentOptions,
    }),
  );
}

function* togglePrivacySaga({ payload: id }: ReturnType<typeof togglePrivacyAction>) {
  const list = yield* select(selectPrivacyPrivacyList);
  const toggle = (consent: ConsentOption) =>
    consent.id === id ? withAnswer(consent, !getConsentBoolValue(consent)) : consent;
  yield* put(setPrivacyListAction(list.map(toggle)));
}

function* toggleAllToOnPrivacySaga() {
  yield* put(setPrivacyListAction(allGiven(yield* select(selectPrivacyPrivacyList))));
}

const privacySagas = [
  onLatest(getUserAgreementsAction, untilLogout(getUserAgreementsSaga)),
  onEvery(setUserAgreementsAction, untilLogout(setUserAgreementsSaga)),
  onEvery(toggleAllToOnPrivacyAction, toggleAllToOnPrivacySaga),
  onEvery(trackConsentUpdateEventAction, trackConsentUpdateEventSaga),
  onEvery(togglePrivacyAction, togglePrivacySaga),
];

export const privacyRootSaga = [...privacySdkSagas, ...privacySagas];
