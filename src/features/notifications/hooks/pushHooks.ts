import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { describeFailure } from '@/core/describeFailure';
import { useAppSelector } from '@/core/storeHooks';
import { pointToSettings } from '@/design/pointToSettings';
import { selectAccountAccessToken, selectAccountCustomerId } from '@/features/account/selectors';
import { GetOneSignalUserDetails, PUSH_CARD_ALIAS } from '@/features/auth/pushIdentity';
import { selectDefaultTovakMemberCard } from '@/features/membership/selectors';
import { useLanguage } from '@/localisation/locale';
import { push } from '@/platform/push';
import { trackEventAction } from '@/tracking/actions';
import { AnalyticEvents } from '@/tracking/events';
import { setNotificationDisablePopup, updateOneSignalConfigurationAction } from '../actions';
import { selectNotification } from '../selectors';

export function useInitializeOneSignalForLoginUser() {
  const token = useAppSelector(selectAccountAccessToken);
  const customerId = useAppSelector(selectAccountCustomerId);
  useEffect(() => {
    if (token && customerId) GetOneSignalUserDetails(String(customerId));
  }, [token, customerId]);
}

/** Sends the id of the customer's default member card to the service for push notifications, once after each login. */
export function useUpdateOnesignalDetails() {
  const dispatch = useDispatch();
  const card = useAppSelector(selectDefaultTovakMemberCard);
  const isSignedIn = Boolean(useAppSelector(selectAccountAccessToken));
  const isTold = useAppSelector((state) => selectNotification(state).updateOneSignalConfiguration);
  const isDue = useIsFocused() && isSignedIn && !isTold;

  useEffect(() => {
    if (!isDue || !card) return;
    if (card.id) {
      push.addAlias(PUSH_CARD_ALIAS, card.id);
      push.addTags({ active_tmid: card.id });
    }
    dispatch(updateOneSignalConfigurationAction(true));
  }, [isDue, card, dispatch]);
}

export function useUpdateLanguageOnOnesignal() {
  const language = useLanguage();
  useEffect(() => void push.setLanguage(language), [language]);
}

/**
 * Asks for the permission to send notifications. If the customer has blocked notifications, a message points to the settings,
 * once per installation.
 */
export function useRequestNotification() {
  const dispatch = useDispatch();
  const count = useAppSelector((state) => selectNotification(state).disabledPopupCount);

  useEffect(() => {
    let isLatest = true;
    push.requestPermission().then((response) => {
      if (isLatest && count === 0 && response.status === 'blocked') {
        dispatch(setNotificationDisablePopup(count + 1));
        pointToSettings('maintenance.message.disabledNotifications');
      }
      const dict = response.status === 'failed' ? { error: describeFailure(response.failure) } : { response };
      dispatch(trackEventAction({ name: AnalyticEvents.REQUEST_NOTIFICATION_PERMISSION, dict }));
    });
    return () => {
      isLatest = false;
    };
  }, [count, dispatch]);
}
