import { createAction } from '@reduxjs/toolkit';
import type { NotificationDisplayStatus } from './constants';
import type { FeedbackRecord, NotificationHistory, RemoteNotification, UnreadCounts } from './types';

export const getNotificationTokenAction = createAction('GET_NOTIFICATION_TOKEN');
export const setPressedNotificationAction = createAction<boolean>('SET_PRESSED_NOTIFICATION');
export const setCurrentRemoteNotificationAction = createAction<RemoteNotification | null>(
  'SET_CURRENT_REMOTE_NOTIFICATION',
);
export const getNotificationsHistoryListAction = createAction<{
  offset?: number;
  limit?: number;
  refresh?: boolean;
  status?: NotificationDisplayStatus;
}>('GET_NOTIFICATIONS_HISTORY_LIST_ACTION');
export const getNotificationUnreadCountAction = createAction('GET_NOTIFICATION_UNREAD_COUNT_ACTION');
export const setNotificationUnreadTotalCountAction = createAction<{ unreadTotalCount: number }>(
  'SET_NOTIFICATION_UNREAD_TOTAL_COUNT',
);
export const setNotificationsHistoryListLoadingAction = createAction<{ loading: boolean }>(
  'SET_NOTIFICATIONS_HISTORY_LIST_LOADING_ACTION',
);
export const setNotificationsHistoryListRefreshingAction = createAction<{ refreshing: boolean }>(
  'SET_NOTIFICATIONS_HISTORY_LIST_REFRESHING_ACTION',
);
export const setNotificationsHistoryListPaginationAction = createAction<{ pagination: boolean }>(
  'SET_NOTIFICATIONS_HISTORY_LIST_PAGINATION_ACTION',
);
export const setFailedNotificationsPageAction = createAction<NotificationDisplayStatus | null>(
  'SET_FAILED_NOTIFICATIONS_PAGE',
);
export const setAllNotificationHistoryAction = createAction<NotificationHistory>(
  'SET_ALL_NOTIFICATION_HISTORY_ACTION',
);
export const setAlertNotificationHistoryAction = createAction<NotificationHistory>(
  'SET_ALERT_NOTIFICATION_HISTORY_ACTION',
);
export const setPromotionNotificationHistoryAction = createAction<NotificationHistory>(
  'SET_PROMOTION_NOTIFICATION_HISTORY_ACTION',
);
export const setIsDeletePressAction = createAction<{ isDeletePress: boolean }>('SET_IS_DELETE_PRESS_ACTION');
export const setUnreadCountInfoAction = createAction<{ countInfo: UnreadCounts }>('SET_UNREAD_COUNT_INFO');
export const updateOneSignalConfigurationAction = createAction<boolean>('UPDATE_ONE_SIGNAL_CONFIGURATION');
export const setNotificationDisablePopup = createAction<number>('SET_NOTIFICATION_DISABLE_POPUP');

/** Requests to open or close the feedback modal. The modal opens only if the customer has not voted recently. */
export const setFeedbackModalVisibilityAction = createAction<boolean>('SET_FEEDBACK_MODAL_VISIBILITY');
export const setFeedbackModalVisibleAction = createAction<boolean>('SET_FEEDBACK_MODAL_VISIBLE');
export const sendFeedbackAction = createAction<{ feedback: string; isGood: boolean }>('SEND_FEEDBACK');
export const triggerAppStoreReviewAction = createAction('TRIGGER_APP_STORE_REVIEW');
export const setFeedbackErrorAction = createAction<boolean>('SET_FEEDBACK_ERROR');
export const checkForExistingUserFeedbackInfoAction = createAction<{ email: string }>(
  'CHECK_FOR_EXISTING_USER_FEEDBACK_INFO',
);
export const addNewUserFeedbackInfoAction = createAction<FeedbackRecord>('ADD_NEW_USER_INFO');
export const setFeedbackInfoForCurrentUser = createAction<FeedbackRecord>(
  'SET_FEEDBACK_INFO_FOR_CURRENT_USER',
);
export const updateFeedbackInfoForCurrentUser = createAction<{ currentEmail: string; updatedEmail: string }>(
  'UPDATE_FEEDBACK_INFO_FOR_CURRENT_USER',
);
