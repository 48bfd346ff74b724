import { call, put, select } from 'typed-redux-saga';
import { appSdkClient } from '@/clients/library/appSdkClient';
import { SHOPPING_ENABLE_ALCOHOL_EXPIRY_DATE } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { describeFailure } from '@/core/describeFailure';
import { onLatest } from '@/core/watchers';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { setLoadingAction } from '@/features/app/actions';
import { untilLogout } from '@/features/auth/untilLogout';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { trackError } from '@/tracking/trackError';
import {
  checkForExistingTovakIdAction,
  setAccountLinkageToastVisible,
  setApiTriggeredDttmAction,
  setIsCheckingForExistingCardsAction,
  setIsMembershipCardsReadyAction,
  setMembershipCardsAction,
  setSyncMemberCardTriggeredAction,
  syncMembershipCardsAction,
} from './actions';
import type { TovakMembership } from './types';

const getSortedMembershipCards = (cards: readonly TovakMembership[]) => [
  ...cards.filter((card) => card.isDefault),
  ...cards.filter((card) => !card.isDefault),
];

/** The customer has cards but has chosen none. */
const showLinkageMembershipCardToast = (cards: TovakMembership[]) =>
  cards.length > 0 && !cards.some((card) => card.isDefault);

const checkEvent = (properties: { status: string; error?: string }) =>
  trackSDKEventAction(AnalyticsEvents.Onboarding.GET_MEMBERSHIP_CARD, properties);

function* checkForExistingTovakIdSaga() {
  try {
    yield* put(setIsCheckingForExistingCardsAction(true));
    if (!(yield* select(selectAccountAccessToken))) return yield* put(setMembershipCardsAction([]));
    yield* put(setLoadingAction(true));
    yield* put(setApiTriggeredDttmAction(new Date()));
    const withAlcoholExpiry = getFeatureToggle(SHOPPING_ENABLE_ALCOHOL_EXPIRY_DATE);
    const reply = yield* call(() => appSdkClient.shop.tovakUser.getMembershipCards(withAlcoholExpiry));
    if (!Array.isArray(reply)) throw new Error('The membership cards did not come as a list');
    const cards = getSortedMembershipCards(reply);
    yield* put(checkEvent({ status: 'success' }));
    yield* put(setMembershipCardsAction(cards));
    yield* put(setAccountLinkageToastVisible(showLinkageMembershipCardToast(cards)));
    yield* put(setIsMembershipCardsReadyAction(true));
  } catch (failure) {
    yield* put(setApiTriggeredDttmAction(''));
    trackError(failure);
    yield* put(checkEvent({ status: 'failed', error: describeFailure(failure) }));
  } finally {
    yield* put(setLoadingAction(false));
    yield* put(setIsCheckingForExistingCardsAction(false));
  }
}

const syncEvent = (properties: { status: string; error?: string }) =>
  trackSDKEventAction(AnalyticsEvents.Onboarding.REFETCH_MEMBERSHIP_CARD, properties);

function* syncMembershipCardSaga({ payload }: ReturnType<typeof syncMembershipCardsAction>) {
  try {
    yield* put(setSyncMemberCardTriggeredAction(true));
    yield* put(setLoadingAction(true));
    const cards = yield* call(() => appSdkClient.shop.tovakUser.syncMembershipCards());
    if (!Array.isArray(cards)) throw new Error('The membership cards did not come as a list');
    yield* put(setMembershipCardsAction(cards));
    yield* put(syncEvent({ status: 'success' }));
  } catch (failure) {
    trackError(failure);
    yield* put(syncEvent({ status: 'failed', error: describeFailure(failure) }));
  } finally {
    yield* put(setLoadingAction(false));
    payload.callback?.();
  }
}

export const membershipCardsSagas = [
  onLatest(syncMembershipCardsAction, untilLogout(syncMembershipCardSaga)),
  onLatest(checkForExistingTovakIdAction, untilLogout(checkForExistingTovakIdSaga)),
];
