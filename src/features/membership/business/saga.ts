import { call, delay, put, select } from 'typed-redux-saga';
import { queryData } from '@/clients/library/request';
import { apolloClient } from '@/clients/registry';
import { THREE_SECONDS_TIMEOUT_LOADER } from '@/configuration/constants/timing';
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

/** Tells whether the service answered. */
function* sendRecord(accessToken: string) {
  try {
    yield* put(setLoadingAction(true));
    const { accessToken: owner, ...record } = yield* select(selectBusiness);
    if (owner !== accessToken) yield* put(saveBusinessLocalDataAction({ accessToken }));
    const variables = { accessToken, userKyc: JSON.stringify(record) };
    const { data } = yield* call(() => apolloClient.mutate({ mutation: UPDATE_USER_KYC, variables }));
    if (data?.userKycUpdate) yield* put(savedBusinessDataAction(true));
    return true;
  } catch (failure) {
    trackError(failure);
    return false;
  } finally {
    yield* put(setLoadingAction(false));
  }
}

function* saveBusinessDataSaga() {
  const { accessToken, isCreatedAccFromCheckoutFlow } = yield* select(selectAccountData);
  if (!accessToken || !(yield* call(sendRecord, accessToken))) return;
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
