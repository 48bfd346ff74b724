import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { APP_ENABLE_SEGMENT_USERID, REFETCH_ZIP_CODES_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { getTrackableRemoteConfigs } from '@/configuration/remoteConfig';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { showFlashMessage } from '@/design/flashMessage/showFlashMessage';
import { selectAccountCustomerId, selectAccountData } from '@/features/account/selectors';
import { resetPrevRouteAction, setAppMode } from '@/features/app/actions';
import {
  selectAppIsSplashedClosed,
  selectAppPreviousRoute,
  selectIsExpressMode,
} from '@/features/app/selectors';
import { AppMode } from '@/features/app/types';
import {
  getStoreCodesAction,
  getZipCodesByStoresAction,
  setStoreCodesAction,
} from '@/features/location/actions';
import {
  selectMultiStoreLocation,
  selectMultiStoreZipcode,
  selectRegularMultiStoreStores,
} from '@/features/location/selectors';
import { checkCookiesAction, setConsentUpdatedAlertAction } from '@/features/privacy/actions';
import {
  selectInitilizedPrivacyCookiesSDK,
  selectPrivacyConsentsAgree,
  selectPrivacyUpdateStatus,
} from '@/features/privacy/selectors';
import { resetFilterAction } from '@/features/search/actions';
import { translator } from '@/localisation/translator';
import { useOnFocus } from '@/navigation/hooks/useOnFocus';
import { type AppParamList, Routes } from '@/navigation/routes';
import { startBackgroundTimer } from '@/platform/backgroundTimer';
import {
  identifyAnalyticsUserAction,
  identifySegmentAnalyticsAction,
  trackEventAction,
} from '@/tracking/actions';
import { AnalyticEvents } from '@/tracking/events';
import { ModulePageType } from '@/tracking/pages';
import { segmentClient } from '@/tracking/segmentClient';
import { selectCustomProperties } from '@/tracking/selectors';

const COOKIE_CHECK_DELAY = 500;

export function useRefetchZipcodesOnFocus() {
  const isOn = useFeatureToggle(REFETCH_ZIP_CODES_ENABLED);
  useDispatchWhen(useIsFocused() && isOn, getZipCodesByStoresAction);
}

export function useConsentUpdatedAlert() {
  const dispatch = useDispatch();
  const isUpdated = useAppSelector(selectPrivacyUpdateStatus);

  useEffect(() => {
    if (!isUpdated) return;
    showFlashMessage({
      type: 'success',
      icon: 'success',
      message: translator.t('privacy.privacySavedMessage'),
    });
    dispatch(setConsentUpdatedAlertAction(false));
  }, [dispatch, isUpdated]);
}

/** The stores of a stored location may have changed since it was chosen. */
export function useFetchZipCodeDetails() {
  const location = useAppSelector(selectMultiStoreLocation);
  const { zipcode = 0, subdistrict } = location ?? {};
  useDispatchWhen(
    zipcode && subdistrict,
    () =>
      getStoreCodesAction({
        zipcode,
        subdistrict,
        location: location ?? undefined,
        hideSuccessMessage: true,
      }),
    [zipcode, subdistrict],
  );
}

export function useResetStoresOnExpressMode() {
  const dispatch = useDispatch();
  useOnFocus((state) => {
    if (!selectIsExpressMode(state)) return;
    dispatch(setStoreCodesAction(selectRegularMultiStoreStores(state)));
    dispatch(setAppMode(AppMode.regular));
  });
}

export function useCheckCookiesInfo() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const mayAsk = useAppSelector(
    (state) =>
      selectAppIsSplashedClosed(state) &&
      Boolean(selectMultiStoreZipcode(state)) &&
      selectInitilizedPrivacyCookiesSDK(state),
  );

  useEffect(() => {
    if (!mayAsk || !isFocused) return;
    return startBackgroundTimer(() => dispatch(checkCookiesAction()), COOKIE_CHECK_DELAY);
  }, [dispatch, mayAsk, isFocused]);

  useOnFocus((state) => {
    if (selectAppPreviousRoute(state) === Routes.PrivacySettings || !selectPrivacyConsentsAgree(state))
      dispatch(resetPrevRouteAction());
  });
}

export function useIdentifyAnalyticsUser() {
  const byIdOnly = useFeatureToggle(APP_ENABLE_SEGMENT_USERID);
  const customerId = useAppSelector(selectAccountCustomerId);
  const account = useAppSelector(selectAccountData);
  const variants = useAppSelector(() => JSON.stringify(getTrackableRemoteConfigs()));
  useDispatchWhen(byIdOnly, () => identifySegmentAnalyticsAction(customerId), [customerId]);
  useDispatchWhen(!byIdOnly, () => identifyAnalyticsUserAction(account), [JSON.stringify(account), variants]);
}

export function useHandleDeepLinksAndNotificationsAnalytics(params: AppParamList[typeof Routes.HomePage]) {
  const isFromPush = params?.source === ModulePageType.PushNotification && !params.categoryId;
  useDispatchWhen(true, resetFilterAction, [params]);
  useDispatchWhen(isFromPush, () => trackEventAction({ name: AnalyticEvents.NOTIFICATION_OPEN_HOME }), [
    params,
  ]);
}

export function useSegmentUpdate() {
  const properties = useAppSelector(selectCustomProperties);
  useEffect(() => {
    segmentClient.updateCustomProperties(properties);
  }, [properties]);
}
