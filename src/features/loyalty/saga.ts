import { call, put, select } from 'typed-redux-saga';
import { onEvery, onLatest } from '@/core/watchers';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { checkAppErrorAction } from '@/features/app/actions';
import { untilLogout } from '@/features/auth/untilLogout';
import {
  getCustomerLoyaltyPointsCountAction,
  getUserCampaignsAction,
  setEligibleCampaignsButNotRegisteredAction,
  setExpiringPointsAction,
  setLoyaltyPointsAction,
  setLoyaltyPointsLoadingAction,
  setRegisteredCampaignsAction,
} from './actions';
import { getUserCampaigns, getUserLoyaltyPoints } from './api';

function* getCustomerPointsCountSaga() {
  try {
    const token = yield* select(selectAccountAccessToken);
    if (!token) return;
    yield* put(setLoyaltyPointsLoadingAction(true));
    const balance = yield* call(getUserLoyaltyPoints, token);
    yield* put(setLoyaltyPointsAction(balance?.points ?? 0));
    yield* put(setExpiringPointsAction(balance?.expiringPoints ?? []));
  } catch (failure) {
    yield* put(checkAppErrorAction(failure));
  } finally {
    yield* put(setLoyaltyPointsLoadingAction(false));
  }
}

function* getUserCampaignsSaga() {
  try {
    const campaigns = (yield* call(getUserCampaigns))?.getUserCampaigns ?? [];
    yield* put(setRegisteredCampaignsAction(campaigns.filter(({ isRegistered }) => isRegistered)));
    yield* put(setEligibleCampaignsButNotRegisteredAction(campaigns.filter(({ isEligible }) => isEligible)));
  } catch (failure) {
    yield* put(checkAppErrorAction(failure));
  }
}

export const loyaltySagas = [
  onLatest(getCustomerLoyaltyPointsCountAction, untilLogout(getCustomerPointsCountSaga)),
  onEvery(getUserCampaignsAction, untilLogout(getUserCampaignsSaga)),
];
