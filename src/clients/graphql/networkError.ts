import { CombinedGraphQLErrors, type ErrorLike, ServerError } from '@apollo/client';
import { PRODUCT_NAME } from '@/configuration/constants/product';
import { APOLLO_ERROR_TYPES, UNAUTHORIZED_ERROR } from '@/configuration/constants/values';
import { sleep } from '@/core/sleep';
import { showDetailedMessage } from '@/design/flashMessage/showFlashMessage';
import { translator } from '@/localisation/translator';
import { network } from '@/platform/network';
import { NETWORK_REQUEST_FAILED, TIMEOUT_EXCEEDED } from '@/platform/network/transmit';
import { isLogoutRequested } from '../logoutRequest';

/** Whether a call failed because no reply came. */
export const isUnanswered = (failure: unknown) =>
  failure instanceof Error &&
  [NETWORK_REQUEST_FAILED, TIMEOUT_EXCEEDED].some((text) => failure.message.includes(text));

/** Whether a service refused the session or the token of a call. */
export const isTokenRefused = (failure: unknown) =>
  CombinedGraphQLErrors.is(failure) && failure.errors.some(({ message }) => message === UNAUTHORIZED_ERROR);

/**
 * Whether a change failed because the session could not be renewed. Returns false while the app logs the customer out, because
 * the logout shows its own message.
 */
export const isUnrenewed = (failure: unknown) => isTokenRefused(failure) && !isLogoutRequested();

/**
 * Whether the GraphQL client already shows an error message for a failed query. If not, for example after a gateway's error
 * page, the screen must show the error.
 */
export const isQueryFailureTold = (failure: unknown) =>
  (CombinedGraphQLErrors.is(failure) && !isUnrenewed(failure)) || isUnanswered(failure);

export async function showUnreachable(failure: ErrorLike) {
  // Waits until the caller has shown its general error message, so that the more helpful message appears last.
  await sleep(0);
  showDetailedMessage({
    type: 'warning',
    icon: 'warning',
    message: (await network.isInternetReachable())
      ? translator.t('global.message.serviceNotAvailable', { appName: PRODUCT_NAME })
      : translator.t('global.message.noInternet'),
    details: {
      messageType: APOLLO_ERROR_TYPES.NETWORK_ERROR,
      code: ServerError.is(failure) ? String(failure.statusCode) : undefined,
      description: failure.message,
    },
  });
}
