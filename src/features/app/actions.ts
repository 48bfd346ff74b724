import { createAction } from '@reduxjs/toolkit';
import type {
  AppError,
  AppMode,
  InfoNotifications,
  MessageDetails,
  PopupOrScreen,
  RamSpecificConfig,
  ScreenshotPreventType,
} from './types';

export const setLoadingAction = createAction<boolean>('SET_SCREEN_LOADING');
export const setBasketLoadingAction = createAction<boolean>('SET_BASKET_LOADING_ACTION');
export const setPromotionLoadingAction = createAction<boolean>('SET_PROMOTION_LOADING_ACTION');
export const setLoadingPageSourceAction = createAction<string>('SET_LOADING_PAGE_SOURCE');

export const setPrevRouteAction = createAction<string>('SET_PREV_ROUTE');
export const resetPrevRouteAction = createAction('RESET_PREV_ROUTE');

export const openLineAppAction = createAction('OPEN_LINE_APP');
export const openSupportPhoneAction = createAction('OPEN_SUPPORT_PHONE');
export const openJoinSellerLinkAction = createAction('OPEN_JOIN_SELLER_LINK');
export const openJoinOsteloLinkAction = createAction('OPEN_JOIN_OSTELO_LINK');
export const openOsteloLinkAction = createAction('OPEN_OSTELO_LINK');

export const createAppErrorAction = createAction<AppError>('CREATE_APP_ERROR');
export const resetAppErrorAction = createAction('RESET_APP_ERROR');
export const toggleFlashMessageDetailsAction = createAction<boolean>('TOGGLE_FLASH_MESSAGE_DETAILS');
export const setFlashMessageDetailsAction = createAction<MessageDetails | undefined>(
  'SET_FLASH_MESSAGE_DETAILS',
);

export const dismissInfoNotificationAction =
  createAction<Partial<InfoNotifications>>('DISMISS_INFO_NOTIFICATION');
export const setScreenshotPreventActive = createAction<ScreenshotPreventType>(
  'SET_SCREENSHOT_PREVENT_ACTIVE',
);
export const setAppReviewedDateAction = createAction<string>('SET_APP_REVIEW_DATE');
export const refreshAppDataAction = createAction('REFRESH_APP_DATA_ACTION');
export const setAppRefresh = createAction<boolean>('SET_APP_REFRESH');
export const setAppMode = createAction<AppMode>('SET_APP_MODE');
export const setTabNavigationBarHidden = createAction<boolean>('SET_TAB_NAVIGATION_BAR_HIDDEN');

export const setEnvAction = createAction<string>('SET_ENV');
export const setSplashSreenClosedAction = createAction<boolean>('SET_SPLASH_SCREEN_CLOSED');
export const setFetchedRemoteDataAction = createAction<boolean>('SET_FETCHED_REMOTE_DATA');
/** Reports that the first fetch of the remote configuration has succeeded or failed, or that the app no longer waits for it. */
export const settleRemoteDataAction = createAction('SETTLE_REMOTE_DATA');
export const setAuthDataWasFetchedAction = createAction<boolean>('SET_AUTH_DATA_WAS_FETCHED');
export const setPopupAndScreenOrderAction = createAction<PopupOrScreen>('SET_POPUP_SCREEN_ORDER');
export const setRamSpecificConfigAction = createAction<RamSpecificConfig | undefined>(
  'SET_RAM_SPECIFIC_CONFIG',
);
