import { currentEnv } from '@/configuration/environment';
import type { RootState } from '@/core/storeHooks';
import { selectMultiStoreSelectedStoreCode } from '@/features/location/selectors';
import { navigationRef } from '@/navigation/navigationRef';
import { device } from '@/platform/device';
import { EventTypeValue } from './events';
import { DeviceType, PlatformType } from './pages';
import { selectCustomProperties } from './selectors';

export const focusedRouteName = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;

const deviceContext = () => ({
  deviceType: device.isTablet ? DeviceType.TABLET : DeviceType.MOBILE,
  platform: PlatformType.APP,
  deviceOs: device.osName,
});

type Moment = { pageName: string | undefined; deviceId: string };

/** The common properties of all events in `events.ts`. Personal data in these properties is not masked yet. */
export function eventContext(state: RootState, { pageName, deviceId }: Moment) {
  const { customerId, loggedOutUserId, customer } = state.account.data;
  return {
    pageName,
    pageURL: '',
    source: 'app',
    ...deviceContext(),
    browser: '',
    OSVersion: device.osVersion,
    refName: state.app.previousRoute || '',
    userId: customerId || loggedOutUserId || '',
    storeId: selectMultiStoreSelectedStoreCode(state) || '',
    zipCode: state.multiStore.zipCode || '',
    appVersion: device.appVersion,
    customerType: state.business.businessType || '',
    deviceId,
    environment: currentEnv,
    phone: customer?.phone || customer?.mobile || '',
    email: customer?.email || '',
    notificationStateOnApp: state.notification.enable,
    notificationToken: state.notification.token,
    subdistrict: state.multiStore.location?.subdistrict || '',
    ...selectCustomProperties(state),
    sessionExpiresIn: state.auth.session?.expiresIn,
  };
}

export function catalogueContext(state: RootState, moment: Moment) {
  const context = eventContext(state, moment);
  return {
    ...context,
    isTovakClickUser: state.account.data.isTovakClickUser === false ? 'N' : 'Y',
    storeCode: context.storeId,
    timestamp: Date.now(),
  };
}

export function bulkContext(state: RootState) {
  const { customerId } = state.account.data;
  return {
    pageName: focusedRouteName() ?? '',
    ...deviceContext(),
    userId: customerId || '',
    appVersion: device.appVersion,
    isLoggedIn: Boolean(customerId),
    eventType: EventTypeValue.bulk,
  };
}
