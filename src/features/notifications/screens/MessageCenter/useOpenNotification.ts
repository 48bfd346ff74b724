import { useDispatch } from 'react-redux';
import { EXPRESS_HOME_DEEPLINK_VALUE } from '@/configuration/constants/values';
import { useExpressDelivery } from '@/features/express/hooks/useExpressDelivery';
import { LOYALTY_DASHBOARD_PATH } from '@/features/loyalty/constants';
import { openProduct } from '@/features/product/openProduct';
import { checkIfValidUrl, extractFlexiPageHandleNameFromDeepLink } from '@/navigation/links/linkText';
import { getInAppPathFromDeeplinkUri } from '@/navigation/links/normalize';
import { getNavigateUsingInAppPath } from '@/navigation/links/pathNavigator';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { linking } from '@/platform/linking';
import { trackEventAction } from '@/tracking/actions';
import { AnalyticEvents } from '@/tracking/events';
import { NotificationType } from '../../constants';
import type { NotificationRecord } from '../../types';

/** Tells whether the app has a screen for the path. */
function openPath(path: string, { type }: NotificationRecord) {
  // A bare "/category" is what every ordinary web address comes out as.
  if (!path || path === '/category') return false;
  if (path !== LOYALTY_DASHBOARD_PATH) return getNavigateUsingInAppPath()?.(path) ?? false;
  const showHistory = type === NotificationType.POINTS_CREDITED;
  navigate(Routes.Loyalty, { screen: Routes.LoyaltyReview, params: { showHistory } });
  return true;
}

async function openOutside(link: string) {
  if (checkIfValidUrl(link) && (await linking.canOpenURL(link))) linking.openURL(link);
}

/** Gives what a press on a message does: it opens what the message links to. */
export function useOpenNotification() {
  const dispatch = useDispatch();
  const { navigateToExpressHome } = useExpressDelivery();

  return (notification: NotificationRecord) => {
    const link = notification.deepLinkUrl ?? '';
    const path = getInAppPathFromDeeplinkUri(link) ?? '';
    const productId = path.includes('/product') ? path.split('productId=')[1] : undefined;

    if (path === '/fp')
      return navigate(Routes.FlexiPage, { flexiPageHandle: extractFlexiPageHandleNameFromDeepLink(link) });
    if (path === `/${EXPRESS_HOME_DEEPLINK_VALUE}`) return navigateToExpressHome();
    if (productId) return openProduct({ id: productId });
    if (!openPath(path, notification)) return openOutside(link);

    const dict = { id: notification.id, deepLink: link, notificationTitle: notification.title };
    dispatch(trackEventAction({ name: AnalyticEvents.PN_OPEN_DEEPLINK_FROM_MESSAGE_CENTER, dict }));
  };
}
