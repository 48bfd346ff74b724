import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { GET_WELCOME_POINTS_REWARD_ENABLED } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { outcomeOf } from '@/core/outcomes';
import { useAppSelector } from '@/core/storeHooks';
import { showFailure, showSuccess } from '@/design/flashMessage/outcomeMessages';
import { setUserOnboardedAction } from '@/features/account/actions';
import { selectAccountIsOnboarded } from '@/features/account/selectors';
import { PUSH_CARD_ALIAS } from '@/features/auth/pushIdentity';
import { getWelcomePointsRewardEarnedAction } from '@/features/loyalty/actions';
import { push } from '@/platform/push';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { StatusEventType } from '@/tracking/events';
import { linkMemberCardAction, setSyncMemberCardTriggeredAction } from '../actions';
import { selectAccountLinkageIsSyncCardTriggerd } from '../selectors';
import type { TovakMembership } from '../types';

/**
 * Lets the customer choose the default card. When the sheet opens again, the chosen card is still marked, even if the customer
 * has not confirmed it.
 */
export function useCardChoice(cards: readonly TovakMembership[], onClose: () => void) {
  const dispatch = useDispatch();
  const isOnboarded = useAppSelector(selectAccountIsOnboarded);
  const isSyncPending = useAppSelector(selectAccountLinkageIsSyncCardTriggerd);
  const [pickedNumber, setPickedNumber] = useState('');
  const isUnconfirmed = useRef(false);

  const report = (status: string) =>
    dispatch(trackSDKEventAction(AnalyticsEvents.Onboarding.SWITCH_TMID_CARD, { status }));

  function pick({ cardNumber }: TovakMembership) {
    setPickedNumber(cardNumber);
    isUnconfirmed.current = true;
    report(StatusEventType.INITIATED);
  }

  function close() {
    if (isUnconfirmed.current) report(StatusEventType.FAILED);
    isUnconfirmed.current = false;
    onClose();
  }

  async function link(id: string) {
    const outcome = await outcomeOf(linkMemberCardAction({ id }));
    if (outcome.is === 'done') (outcome.result ? onLinked : onRefused)(id);
  }

  function onLinked(id: string) {
    report(StatusEventType.SUCCESS);
    push.addAlias(PUSH_CARD_ALIAS, id);
    showSuccess('accountLinkage.message.successfullyChangedTMIDCard');
    const isFirstDefault = !cards.some((card) => card.isDefault);
    if (isFirstDefault && getFeatureToggle(GET_WELCOME_POINTS_REWARD_ENABLED))
      dispatch(getWelcomePointsRewardEarnedAction());
  }

  function onRefused() {
    report(StatusEventType.FAILED);
    if (!isOnboarded) dispatch(setUserOnboardedAction(true));
    showFailure();
  }

  function confirm() {
    isUnconfirmed.current = false;
    if (isSyncPending) dispatch(setSyncMemberCardTriggeredAction(false));
    const picked = cards.find(({ cardNumber }) => cardNumber === pickedNumber);
    if (picked && !picked.isDefault) void link(picked.id);
    close();
  }

  const isMarked = (card: TovakMembership) =>
    pickedNumber ? card.cardNumber === pickedNumber : card.isDefault;

  return { isMarked, pick, confirm, close };
}
