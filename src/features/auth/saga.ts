import { shallowEqual } from 'react-redux';
import { call, fork, put, select, take } from 'typed-redux-saga';
import { isUnanswered } from '@/clients/graphql/networkError';
import { updateApolloClient, updateAuthServiceClient } from '@/clients/registry';
import { CHECK_NETWORK_INTERVAL } from '@/configuration/appConstants';
import { SHOPPING_ENABLE_SEGMENT_BASED_TARGET } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { onLatest, onQuiet } from '@/core/watchers';
import { showFlashMessage } from '@/design/flashMessage/showFlashMessage';
import {
  clearSensitiveDataAction,
  setCustomerCredentialsAction,
  setCustomerTypeAction,
  setTokenAction,
} from '@/features/account/actions';
import { selectAccountAccessToken, selectUserSegments } from '@/features/account/selectors';
import type { Customer } from '@/features/account/types';
import { setAuthDataWasFetchedAction, setLoadingAction } from '@/features/app/actions';
import { addPendingBasketItemAction } from '@/features/basket/actions';
import { getHomePageStructureAction } from '@/features/home/actions';
import { getUserBusinessDataAction } from '@/features/membership/actions';
import { translator } from '@/localisation/translator';
import { errorMonitoring } from '@/platform/errorMonitoring';
import {
  authorizeAction,
  customerUnansweredAction,
  getSessionAction,
  getUserSessionAction,
  logoutAction,
  resetUserSessionAction,
  sessionUnansweredAction,
  setSessionFetchingAction,
  setUserSessionAction,
} from './actions';
import { fetchCustomer, fetchSession } from './api';
import { setCookies } from './identityCookies';
import { logoutSaga } from './logoutSaga';
import { GetOneSignalUserDetails } from './pushIdentity';
import { selectIsSessionFetching, selectSessionId } from './selectors';
import type { Session } from './types';
import { untilLogout } from './untilLogout';

function* storeSession(session: Session) {
  const idToken = session.idToken ?? '';
  updateApolloClient(idToken);
  updateAuthServiceClient(session.sessionId);
  yield* put(setTokenAction({ accessToken: idToken, authToken: idToken }));
  yield* put(setUserSessionAction(session));
  yield* put(getUserSessionAction());
}

function* getSessionSaga({ payload }: ReturnType<typeof getSessionAction>) {
  try {
    // The run that this one cancelled takes its mark back only after this one has started.
    yield* call(() => Promise.resolve());
    if (yield* select(selectIsSessionFetching)) return;
    yield* put(setSessionFetchingAction(true));
    yield* put(setLoadingAction(true));

    updateAuthServiceClient(payload.sessionId);
    const session = yield* call(fetchSession, payload);
    if (!session) return;
    yield* fork(setCookies, session.idToken ?? '');
    // No waiting from here on: the new session id makes the root component ask again, which cancels this run.
    yield* storeSession(session);
    payload.callback?.();
  } catch (failure) {
    const message = translator.t('global.message.somethingWentWrong');
    if (!payload.quiet) showFlashMessage({ type: 'danger', icon: 'danger', message });
    if (isUnanswered(failure)) yield* put(sessionUnansweredAction());
  } finally {
    yield* put(setLoadingAction(false));
    yield* put(setSessionFetchingAction(false));
  }
}

/** A customer who started the app while the service was out of reach is signed in once it is back. */
function* retryStoredSessionSaga() {
  const sessionId = yield* select(selectSessionId);
  const isBusyOrDone = (yield* select(selectIsSessionFetching)) || (yield* select(selectAccountAccessToken));
  if (sessionId && !isBusyOrDone) yield* put(getSessionAction({ sessionId, refresh: false, quiet: true }));
}

function* storeCustomer(customer: Customer) {
  const formerSegments = yield* select(selectUserSegments);
  errorMonitoring.setUser({ email: customer.email ?? undefined });
  yield* put(
    setCustomerCredentialsAction({
      username: [customer.firstName, customer.lastName].join('_'),
      email: customer.email ?? '',
      customer,
      customerId: customer.cognitoUserId,
      customerIdV2: customer.cognitoUserId,
    }),
  );
  yield* put(setCustomerTypeAction(customer.customerType));
  GetOneSignalUserDetails(customer.cognitoUserId);
  // The home page's content is targeted by segment.
  if (!shallowEqual(formerSegments ?? null, customer.segments ?? null))
    yield* put(getHomePageStructureAction());
}

function* loadCustomer(quiet?: boolean) {
  try {
    const customer = yield* call(
      fetchCustomer,
      getFeatureToggle(SHOPPING_ENABLE_SEGMENT_BASED_TARGET),
      quiet,
    );
    if (customer) yield* storeCustomer(customer);
    // A refusal that started a renewal must leave the session alone: without one, the next refusal logs out.
    else if (!(yield* select(selectIsSessionFetching))) yield* put(resetUserSessionAction());
  } catch {
    yield* put(customerUnansweredAction());
  }
}

function* getUserSessionSaga() {
  try {
    yield* put(setLoadingAction(true));
    yield* loadCustomer();
    yield* put(setAuthDataWasFetchedAction(true));
  } finally {
    yield* put(setLoadingAction(false));
  }
}

/** Only a refusal ends the session. After any other failure the stored customer stays, and is asked for again. */
function* retryCustomerSaga() {
  if (yield* select(selectAccountAccessToken)) yield* loadCustomer(true);
}

function* authorizeSaga() {
  yield* put(getUserSessionAction());
  yield* take(setCustomerCredentialsAction.type);
  yield* put(addPendingBasketItemAction());
  yield* put(clearSensitiveDataAction());
  yield* put(getUserBusinessDataAction());
}

export const authSaga = [
  onLatest(logoutAction, logoutSaga),
  onLatest(getUserSessionAction, untilLogout(getUserSessionSaga)),
  onLatest(authorizeAction, untilLogout(authorizeSaga)),
  onLatest(getSessionAction, untilLogout(getSessionSaga)),
  onQuiet(CHECK_NETWORK_INTERVAL, sessionUnansweredAction, retryStoredSessionSaga),
  onQuiet(CHECK_NETWORK_INTERVAL, customerUnansweredAction, untilLogout(retryCustomerSaga)),
];
