import { createReducer } from '@reduxjs/toolkit';
import { getCurrentEnv } from '@/configuration/environment';
import { assign } from '@/core/assign';
import * as actions from './actions';
import {
  type AppError,
  AppMode,
  type InfoNotifications,
  type MessageDetails,
  PopupOrScreen,
  type RamSpecificConfig,
  ScreenshotPreventType,
} from './types';

export type AppState = {
  loading: boolean;
  basketLoading: boolean;
  promotionLoading: boolean;
  loadingPageSource?: string;
  previousRoute?: string;
  infoNotifications: InfoNotifications;
  appMode: AppMode;
  error?: AppError;
  screenshotPrevent: ScreenshotPreventType;
  flashMessage: { details: { visible: boolean; data?: MessageDetails } };
  appReviewedDate: string | null;
  env: string;
  splashClosed: boolean;
  isAuthDataWasFetched: boolean;
  isFetchedRemoteData: boolean;
  isRemoteDataSettled: boolean;
  popupOrScreen: PopupOrScreen;
  isTabNavigationBarHidden: boolean;
  ramSpecificConfig?: RamSpecificConfig;
  isAppRefresh: boolean;
};

const initialState: AppState = {
  loading: true,
  basketLoading: false,
  promotionLoading: false,
  infoNotifications: { basketDeliveryFee: true },
  appMode: AppMode.regular,
  screenshotPrevent: ScreenshotPreventType.disabled,
  flashMessage: { details: { visible: false } },
  appReviewedDate: null,
  env: getCurrentEnv(),
  splashClosed: false,
  isAuthDataWasFetched: false,
  isFetchedRemoteData: false,
  isRemoteDataSettled: false,
  popupOrScreen: PopupOrScreen.NONE,
  isTabNavigationBarHidden: false,
  isAppRefresh: false,
};

export const appReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setLoadingAction, (state, { payload }) => {
      state.loading = payload;
      if (!payload) state.loadingPageSource = undefined;
    })
    .addCase(actions.setBasketLoadingAction, assign('basketLoading'))
    .addCase(actions.setPromotionLoadingAction, assign('promotionLoading'))
    .addCase(actions.setLoadingPageSourceAction, assign('loadingPageSource'))
    .addCase(actions.setPrevRouteAction, assign('previousRoute'))
    .addCase(actions.resetPrevRouteAction, (state) => {
      state.previousRoute = undefined;
    })
    .addCase(actions.dismissInfoNotificationAction, (state, { payload }) => {
      Object.assign(state.infoNotifications, payload);
    })
    .addCase(actions.createAppErrorAction, assign('error'))
    .addCase(actions.resetAppErrorAction, (state) => {
      state.error = undefined;
    })
    .addCase(actions.setScreenshotPreventActive, assign('screenshotPrevent'))
    .addCase(actions.toggleFlashMessageDetailsAction, (state, { payload }) => {
      state.flashMessage.details.visible = payload;
    })
    .addCase(actions.setFlashMessageDetailsAction, (state, { payload }) => {
      state.flashMessage.details.data = payload;
    })
    // No screen asks for a review in the app store, so only `src/unused/app` dispatches this action.
    .addCase(actions.setAppReviewedDateAction, assign('appReviewedDate'))
    .addCase(actions.setEnvAction, assign('env'))
    .addCase(actions.setSplashSreenClosedAction, assign('splashClosed'))
    .addCase(actions.setFetchedRemoteDataAction, assign('isFetchedRemoteData'))
    .addCase(actions.settleRemoteDataAction, (state) => {
      state.isRemoteDataSettled = true;
    })
    .addCase(actions.setAuthDataWasFetchedAction, assign('isAuthDataWasFetched'))
    .addCase(actions.setPopupAndScreenOrderAction, (state, { payload }) => {
      // Allows only one start-up popup or screen at a time. The first request blocks all others until `NONE` is dispatched.
      if (state.popupOrScreen === PopupOrScreen.NONE || payload === PopupOrScreen.NONE)
        state.popupOrScreen = payload;
    })
    .addCase(actions.setTabNavigationBarHidden, assign('isTabNavigationBarHidden'))
    .addCase(actions.setRamSpecificConfigAction, assign('ramSpecificConfig'))
    .addCase(actions.setAppRefresh, assign('isAppRefresh'))
    .addCase(actions.setAppMode, assign('appMode')),
);
