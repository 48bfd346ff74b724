/*
 * Loads the consents and saves the customer's answers. A load puts its list in the store and, for
 * the shop's consents, decides whether the consent popup opens. A save takes its turn in a queue,
 * merges in answers given on other devices, sends the whole list and then stores what was sent.
 * Loads go through the same queue object, so an old reply cannot replace newer answers. Failures
 * are tracked here and do not reach the code that dispatched the action.
 */
import { call, put, select } from 'typed-redux-saga';
import { saveAndCheck } from '@/clients/lostReply';
import { APP_ENABLE_FUNDOVA_CONSENT } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { asRecord } from '@/core/records';
import { createTurns, UNTIL_ANSWERED } from '@/core/turns';
import { onEvery, onPages } from '@/core/watchers';
import { showFailure } from '@/design/flashMessage/outcomeMessages';
import { selectAccountData } from '@/features/account/selectors';
import { setPopupAndScreenOrderAction } from '@/features/app/actions';
import { PopupOrScreen } from '@/features/app/types';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { getConsentBoolValue } from '@/tracking/consent';
import { trackError } from '@/tracking/trackError';
import {
  consentsSavedAction,
  dropTicksAction,
  getUserAgreementsAction,
  setConsentsAgreeAction,
  setNewUserAction,
  setPayLaterListAction,
  setPrivacyListAction,
  setUserAgreementsAction,
  toggleAllToOnPrivacyAction,
  trackConsentUpdateEventAction,
} from './actions';
import { fetchConsents, saveConsents } from './api';
import {
  extractConsentValue,
  getConsentOptions,
  isNewUser,
  showPDPAConsentPopup,
  sortConsents,
  withAnswer,
} from './consents';
import { selectPrivacyConsentsAgree, selectShownConsents, selectTicks } from './selectors';
import { ConsentFlow, type ConsentOption, PrivacySettingsLocation } from './types';

/**
 * The queue of saves. Each save sends all answers, so an older save must not arrive last. A load during a save is repeated,
 * because its reply may contain the old answers.
 */
const saves = createTurns(UNTIL_ANSWERED);

/**
 * Returns the flow for the pay-later consents, or undefined for the shop's consents. If `APP_ENABLE_FUNDOVA_CONSENT` is off,
 * the pay-later programme uses the shop's consents.
 */
const flowOf = (isPayLater?: boolean) =>
  isPayLater && getFeatureToggle(APP_ENABLE_FUNDOVA_CONSENT) ? ConsentFlow.FUNDOVA : undefined;

/**
 * Puts the list in the store before asking for the popup, so the popup finds its consents there.
 * `isNewUser` keeps its earlier value when no popup is due.
 */
function* storeConsents(list: ConsentOption[]) {
  yield* put(setPrivacyListAction(list));
  const isPopupDue = showPDPAConsentPopup(list);
  if (isPopupDue) yield* put(setNewUserAction(isNewUser(list)));
  yield* put(setConsentsAgreeAction(!isPopupDue));
  if (isPopupDue) yield* put(setPopupAndScreenOrderAction(PopupOrScreen.PRIVACY_POLICY));
}

function* storePayLaterConsents(list: ConsentOption[], comeTicked?: boolean) {
  yield* put(setPayLaterListAction(list));
  // Must follow the list, because the reducer ticks the consents that it finds in `payLaterList`.
  // The ticks stay unsaved until the customer confirms.
  if (comeTicked) yield* put(toggleAllToOnPrivacyAction(ConsentFlow.FUNDOVA));
}

function* getUserAgreementsSaga({ payload }: ReturnType<typeof getUserAgreementsAction>) {
  const { accessToken, authToken } = yield* select(selectAccountData);
  // Returns before the record starts, so a visitor's screen sees no failed load.
  if (!accessToken || !authToken) return;
  const flow = flowOf(payload.fundovaFlow);

  try {
    yield* asRecord(`consents ${flow ?? ''}`, function* () {
      const list = sortConsents(yield* saves.betweenTurns(() => call(fetchConsents, flow)));
      // An empty reply ends the load without an error and keeps the consents of an earlier one.
      if (list.length === 0) return;
      if (flow) yield* storePayLaterConsents(list, payload.defaultConsentStatus);
      else yield* storeConsents(list);
    });
  } catch (failure) {
    // The failure has passed through `asRecord` by now, so ending it here does not hide it from
    // the record.
    trackError(failure);
  }
}

type SaveAction = ReturnType<typeof setUserAgreementsAction>;

/**
 * Sends the answers and, if the outcome is unclear, compares them with the stored ones. One
 * difference is enough for `find` to return undefined.
 */
const sendAnswers = (list: ConsentOption[], flow?: ConsentFlow) =>
  saveAndCheck<Awaited<ReturnType<typeof saveConsents>>>({
    send: () => saveConsents(list),
    async find() {
      const stored = await fetchConsents(flow);
      const isStored = (sent: ConsentOption) =>
        extractConsentValue(stored, sent.id) === getConsentBoolValue(sent);
      // The text is not empty, so `save` handles this like a receipt from the service.
      return list.every(isStored) ? { receipt: 'stored' } : undefined;
    },
  });

/**
 * Returns the answers to save. Answers that the customer has not changed are loaded again, because another device may have
 * changed them.
 */
async function withOthersAnswers(list: ConsentOption[], ticked: string[], flow?: ConsentFlow) {
  // A failure here ends the save before anything is sent.
  const stored = await fetchConsents(flow);
  // For a ticked consent the left side is false, so the displayed answer is used. An unticked one
  // takes the stored answer, or the displayed one if the service does not list it.
  return list.map(
    (consent) => (!ticked.includes(consent.id) && stored.find(({ id }) => id === consent.id)) || consent,
  );
}

/**
 * Returns true only if the service has the answers. Failures become false, so the caller has one
 * path for them.
 */
function* save(shown: ConsentOption[], flow?: ConsentFlow) {
  try {
    // Read before the queue, like `shown`, so that both describe the same moment.
    const ticked = Object.keys(yield* select(selectTicks));
    let list = shown;
    const update = yield* saves.inTurn(function* () {
      // Loads inside the turn, after earlier saves have ended. Outside it, the load could return
      // answers that a waiting save is about to change.
      list = yield* call(withOthersAnswers, shown, ticked, flow);
      return yield* sendAnswers(list, flow);
    });
    // A null update is a failure, but `{ receipt: null }` passes: it counts as saved and merely
    // leaves `consentsAgree` unchanged.
    if (!update || !('receipt' in update)) return false;
    // Stores a consent without an answer as refused, as the service does.
    yield* put(consentsSavedAction(list.map((consent) => withAnswer(consent, getConsentBoolValue(consent)))));
    if (update.receipt && !(yield* select(selectPrivacyConsentsAgree)))
      yield* put(setConsentsAgreeAction(true));
    return true;
  } catch (failure) {
    trackError(failure);
    return false;
  }
}

function* setUserAgreementsSaga({ payload }: SaveAction) {
  const flow = flowOf(payload.flow === ConsentFlow.FUNDOVA);
  // Reads the answers before this save waits in the queue, because the customer may change the switches meanwhile.
  const list = yield* select(selectShownConsents, flow);
  const isSaved = yield* save(list, flow);
  if (isSaved) {
    // The flow comes first, then the caller's location. `||` also skips an empty text, so `''`
    // becomes the settings location.
    const location = flow || payload.location || PrivacySettingsLocation.SETTINGS;
    yield* put(trackConsentUpdateEventAction({ location, flow }));
  } else {
    // Passing the sent list drops only the ticks that still equal it, so a switch changed during
    // the save keeps its new position.
    if (payload.revertsOnFailure) yield* put(dropTicksAction(list));
    showFailure();
  }
  return isSaved;
}

function* trackConsentUpdateEventSaga({
  payload: { location, flow },
}: ReturnType<typeof trackConsentUpdateEventAction>) {
  // Reads the displayed answers when the event is handled, including switches that are not saved
  // yet.
  const consentOptions = JSON.stringify(getConsentOptions(yield* select(selectShownConsents, flow)));
  yield* put(
    trackSDKEventAction(AnalyticsEvents.Onboarding.PDPA_CONSENT_UPDATE, { location, consentOptions }),
  );
}

/**
 * Loads are told apart by their resolved flow. With the flag off, both kinds of request therefore
 * count as the same list.
 */
export const privacySagas = [
  onPages(
    getUserAgreementsAction,
    { isFirstPage: () => true, listOf: ({ payload }) => flowOf(payload.fundovaFlow) },
    getUserAgreementsSaga,
  ),
  onEvery(setUserAgreementsAction, setUserAgreementsSaga),
  onEvery(trackConsentUpdateEventAction, trackConsentUpdateEventSaga),
];
