import { call, delay, put, race, select, take } from 'typed-redux-saga';
import { createOrder } from '@/clients/changeOrder';
import { queryData } from '@/clients/library/request';
import { isRefusal } from '@/clients/lostReply';
import { apolloClient } from '@/clients/registry';
import { CHECK_NETWORK_INTERVAL, THREE_SECONDS_TIMEOUT_LOADER } from '@/configuration/constants/timing';
import { onEvery } from '@/core/watchers';
import { setIsCreatedAccFromCheckoutFlow } from '@/features/account/actions';
import { selectAccountAccessToken, selectAccountData } from '@/features/account/selectors';
import { setLoadingAction } from '@/features/app/actions';
import { untilLogout } from '@/features/auth/untilLogout';
import { setFeedbackModalVisibilityAction } from '@/features/notifications/actions';
import { trackError } from '@/tracking/trackError';
import {
  getUserBusinessDataAction,
  saveBusinessDataAction,
  saveBusinessLocalDataAction,
  savedBusinessDataAction,
} from '../actions';
import { selectBusiness } from '../selectors';
import type { Business } from '../types';
import { GET_USER_KYC, UPDATE_USER_KYC } from './documents';
import { getBusinessStepPriority, parseBusinessPayload } from './steps';

const BEFORE_FEEDBACK_MS = 50;

/** The device's record stays only while it is this customer's own and has come further. */
function doesStoredWin(stored: Partial<Business> | null, local: Business, accessToken: string) {
  if (local.accessToken !== accessToken) return true;
  if (!stored?.contactName) return false;
  if (!local.businessType) return true;
  const storedPriority = getBusinessStepPriority(stored.step, stored.page);
  const localPriority = getBusinessStepPriority(local.step, local.page);
  return storedPriority !== undefined && localPriority !== undefined && storedPriority >= localPriority;
}

function* getUserBusinessDataSaga() {
  try {
    yield* put(setLoadingAction(true));
    const accessToken = yield* select(selectAccountAccessToken);
    if (!accessToken) return;
    const data = yield* call(() =>
      queryData<{ userKyc?: string }>(apolloClient, GET_USER_KYC, { accessToken }),
    );
    if (!data?.userKyc) return;
    const stored: Partial<Business> | null = JSON.parse(data.userKyc);
    if (doesStoredWin(stored, yield* select(selectBusiness), accessToken))
      yield* put(saveBusinessLocalDataAction({ ...parseBusinessPayload(stored), accessToken }));
  } catch (failure) {
    // A parser's message may quote the record, which holds a name and a phone number.
    trackError(failure instanceof SyntaxError ? new SyntaxError('The business record is not JSON') : failure);
  } finally {
    yield* put(setLoadingAction(false));
  }
}

const inOrder = createOrder();

/** Tells whether the service has answered. */
function* sendRecord(variables: { accessToken: string; userKyc: string }, quiet: boolean) {
  try {
    if (!quiet) yield* put(setLoadingAction(true));
    const request = { mutation: UPDATE_USER_KYC, variables, context: { quiet } };
    const { data } = yield* call(() => inOrder(() => apolloClient.mutate(request)));
    if (data?.userKycUpdate) yield* put(savedBusinessDataAction(true));
    return true;
  } catch (failure) {
    if (isRefusal(failure)) throw failure;
    trackError(failure);
    return false;
  } finally {
    if (!quiet) yield* put(setLoadingAction(false));
  }
}

/** The form has closed by now: a record that meets a bad line goes out by itself once that is better. */
function* saveRecord(accessToken: string) {
  const { accessToken: owner, ...record } = yield* select(selectBusiness);
  if (owner !== accessToken) yield* put(saveBusinessLocalDataAction({ accessToken }));
  const variables = { accessToken, userKyc: JSON.stringify(record) };
  for (let quiet = false; !(yield* sendRecord(variables, quiet)); quiet = true) {
    const newerSave = take(saveBusinessDataAction.type);
    const { isReplaced } = yield* race({ isReplaced: newerSave, isDue: delay(CHECK_NETWORK_INTERVAL) });
    if (isReplaced) return false;
  }
  return true;
}

function* saveBusinessDataSaga() {
  const { accessToken, isCreatedAccFromCheckoutFlow } = yield* select(selectAccountData);
  if (!accessToken || !(yield* saveRecord(accessToken))) return;
  yield* delay(THREE_SECONDS_TIMEOUT_LOADER);
  if (isCreatedAccFromCheckoutFlow) {
    yield* delay(BEFORE_FEEDBACK_MS);
    yield* put(setFeedbackModalVisibilityAction(true));
    yield* put(setIsCreatedAccFromCheckoutFlow(false));
  }
  yield* put(savedBusinessDataAction(false));
}

export const businessSagas = [
  onEvery(getUserBusinessDataAction, untilLogout(getUserBusinessDataSaga)),
  onEvery(saveBusinessDataAction, untilLogout(saveBusinessDataSaga)),
];
