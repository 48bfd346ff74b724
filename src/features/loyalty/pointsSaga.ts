/*
 * Resets loyalty data in the store: the clear action sets the points to 0, and a logout dispatches
 * the member card action for checkout without a card.
 */
import { put } from 'typed-redux-saga';
import { onEvery, onLatest } from '@/core/watchers';
import { logoutAction } from '@/features/auth/actions';
import { clearLoyaltyPointsAction, setLoyaltyPointsAction, setMemberCardForCheckoutAction } from './actions';

function* clearLoyaltyPointsSaga() {
  yield* put(setLoyaltyPointsAction(0));
}

function* clearMemberCardForCheckoutSaga() {
  yield* put(setMemberCardForCheckoutAction());
}

export const pointsSagas = [
  onEvery(clearLoyaltyPointsAction, clearLoyaltyPointsSaga),
  onLatest(logoutAction, clearMemberCardForCheckoutSaga),
];
