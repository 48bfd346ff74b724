import { useDispatch } from 'react-redux';
import { LOYALTY_DASHBOARD_PATH } from '@/features/loyalty/constants';
import { checkIfValidUrl, extractFlexiPageHandleNameFromDeepLink } from '@/navigation/links/linkText';
import { getInAppPathFromDeeplinkUri } from '@/navigation/links/normalize';
import { openInAppPath } from '@/navigation/links/pathNavigator';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { linking } from '@/platform/linking';
import { trackEventAction } from '@/tracking/actions';
import { AnalyticEvents } from '@/tracking/events';
import { NotificationType } from '../../constants';
import type { NotificationRecord } from '../../types';

/** Whether to send an analytics event after opening `path`. The product page and the express shop send their own event. */
const isCounted = (path: string) => !/^\/(product\b|express_home$)/.test(path);

async function openOutside(link: string) {
  if (checkIfValidUrl(link) && (await linking.canOpenURL(link))) linking.openURL(link);
}

/** Returns a function that opens the link of a message. */
export function useOpenNotification() {
  const dispatch = useDispatch();

  return ({ id, title, type, deepLinkUrl }: NotificationRecord) => {
    const link = deepLinkUrl ?? '';
    const path = getInAppPathFromDeeplinkUri(link) ?? '';
    const flexiPageHandle = extractFlexiPageHandleNameFromDeepLink(link);
    if (path === '/fp' && flexiPageHandle) return navigate(Routes.FlexiPage, { flexiPageHandle });

    const showHistory = type === NotificationType.POINTS_CREDITED;
    if (path === LOYALTY_DASHBOARD_PATH)
      navigate(Routes.Loyalty, { screen: Routes.LoyaltyReview, params: { showHistory } });
    else if (!openInAppPath(path)) return openOutside(link);

    if (!isCounted(path)) return;
    const dict = { id, deepLink: link, notificationTitle: title };
    dispatch(trackEventAction({ name: AnalyticEvents.PN_OPEN_DEEPLINK_FROM_MESSAGE_CENTER, dict }));
  };
}
