// Unused. Instead, `platform/push` sets up push messages and their permission automatically.
import { createAction } from '@reduxjs/toolkit';

export const configurePushNotificationsAction = createAction('CONFIGURE_PUSH_NOTIFICATIONS');
export const checkNotificationPermissionAction = createAction('CHECK_NOTIFICATION_PERMISSION');
export const setEnableNotificationAction = createAction('SET_ENABLE_NOTIFICATION');
export const setNotificationTokenAction = createAction('SET_NOTIFICATION_TOKEN');
export const inactivateDeviceTokenAction = createAction('INACTIVATE_DEVICE_TOKEN');
export const setNotificationsHistoryListAction = createAction('SET_NOTIFICATIONS_HISTORY_LIST_ACTION');
