import { call, put, select } from 'typed-redux-saga';
import { isRefusal, sendNew } from '@/clients/lostReply';
import { onLatest, onOneAtATime } from '@/core/watchers';
import { hideMessage, showFlashMessage } from '@/design/flashMessage/showFlashMessage';
import { selectAccountAccessToken } from '@/features/account/selectors';
import { setLoadingAction } from '@/features/app/actions';
import { cardChanges } from '@/features/membership/cards/changes';
import { selectDefaultTovakMemberCard } from '@/features/membership/selectors';
import { LOCALE } from '@/localisation/language';
import { isTHLocaleUsing } from '@/localisation/locale';
import { translator } from '@/localisation/translator';
import { Routes } from '@/navigation/routes';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { StatusEventType, TrackEventType } from '@/tracking/events';
import { trackError } from '@/tracking/trackError';
import * as actions from '../actions';
import { ActivateWelcomeCampaignResponseType } from '../loyaltyEnums';
import { ofCard } from '../ofCard';
import { asRequest } from '../requests';
import { activateCode, getRewards } from './api';

/** These pages show an error below their code field, so they need no message. */
const SOURCES_WITH_FIELD_ERROR: string[] = [Routes.LoyaltyReview, Routes.LoyaltyRewardCenter];

function showRefusal(sourceEvent: string, reason?: string) {
  if (SOURCES_WITH_FIELD_ERROR.includes(sourceEvent)) return hideMessage();
  const message = reason || translator.t('loyalty.welcomeCampaign.activateModal.inputInvalid');
  showFlashMessage({ type: 'danger', icon: 'danger', message });
}

type Answer = Awaited<ReturnType<typeof activateCode>>;

/**
 * Activates a reward code. A code works only once, so the service refuses a second attempt after a lost reply. `sendNew` then
 * looks for a new reward, to find out whether the first attempt has succeeded.
 */
const activate = (code: string, cardNumber = '') =>
  sendNew<Answer, { name: string }>({
    kind: `reward of ${cardNumber}`,
    key: code,
    refuses: ({ refusal }) =>
      refusal?.code === ActivateWelcomeCampaignResponseType.DUPLICATE_ACTIVATION_ERROR,
    send: () => activateCode(code),
    list: getRewards,
    idOf: ({ name }) => name,
    replyOf: ({ name }) => ({
      activation: { campaignSlug: name, activationStatus: true },
      refusal: undefined,
    }),
  });

function* activateWelcomeCampingKitSaga({
  payload: { code, sourceEvent, pageName },
}: ReturnType<typeof actions.activateWelcomeCampingKitAction>) {
  const card = yield* select(selectDefaultTovakMemberCard);
  const outcome = (status: string) =>
    trackSDKEventAction(AnalyticsEvents.CampaignAndEngagement.REWARDS_CENTER_ACTIVATE, {
      eventType: TrackEventType.VIEW,
      tovakCard: card?.cardNumber ?? '',
      sourceEvent: sourceEvent || Routes.LoyaltyReview,
      status,
      pageName: pageName || Routes.LoyaltyReview,
    });

  try {
    yield* put(actions.setWelcomeCampaignResponseMessageAction(''));
    yield* put(setLoadingAction(true));
    if (!(yield* select(selectAccountAccessToken))) return;
    const { activation, refusal } = yield* activate(code, card?.cardNumber);

    if (activation?.activationStatus) {
      yield* put(actions.getCustomerLoyaltyPointsCountAction());
      yield* put(actions.setActivateWelcomeCampaignKitDetails(activation));
      yield* put(actions.setShowWelcomeCampaignBannerAction(ActivateWelcomeCampaignResponseType.SUCCESS));
      yield* put(outcome(StatusEventType.SUCCESS));
    } else {
      // `reason` is undefined if the service refused the code without an error text.
      const reason = refusal?.error?.[isTHLocaleUsing() ? LOCALE.TH : LOCALE.EN];
      showRefusal(sourceEvent, reason);
      yield* put(actions.setShowWelcomeCampaignBannerAction(refusal?.code ?? ''));
      if (reason) yield* put(actions.setWelcomeCampaignResponseMessageAction(reason));
      yield* put(outcome(StatusEventType.FAILED));
      // Loads the points again, because an earlier attempt with this code may have succeeded although its reply was lost.
      if (refusal?.code === ActivateWelcomeCampaignResponseType.DUPLICATE_ACTIVATION_ERROR)
        yield* put(actions.getCustomerLoyaltyPointsCountAction());
    }
  } catch (failure) {
    trackError(failure);
    // Loads the points again, because the code may have been activated although the request failed.
    yield* put(actions.getCustomerLoyaltyPointsCountAction());
    if (!isRefusal(failure)) yield* put(actions.getRewardsForRewardCenterAction());
  } finally {
    yield* put(setLoadingAction(false));
  }
}

function* getRewardsForRewardCenter() {
  try {
    yield* put(actions.setRewardsForRewardCenterAction([]));
    if (!(yield* select(selectAccountAccessToken))) return;
    yield* put(actions.setGetRewardsForRewardCenterLoadingAction(true));
    yield* put(actions.setRewardsForRewardCenterAction(yield* call(getRewards)));
  } catch (failure) {
    hideMessage();
    throw failure;
  } finally {
    yield* put(actions.setGetRewardsForRewardCenterLoadingAction(false));
  }
}

export const rewardCodeSagas = [
  onOneAtATime(
    actions.activateWelcomeCampingKitAction,
    // Activates only one code at a time. After a lost reply, the app looks for a new reward. With two codes at the same time,
    // the app could find the reward of the other code.
    () => '',
    (action) =>
      // The default card cannot change during the activation, because this card gets the reward.
      asRequest('code', () => cardChanges.inTurn(() => activateWelcomeCampingKitSaga(action))),
  ),
  onLatest(
    actions.getRewardsForRewardCenterAction,
    ofCard(() => asRequest('rewards', getRewardsForRewardCenter)),
  ),
];
