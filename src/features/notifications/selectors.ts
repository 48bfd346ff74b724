import type { RootState } from '@/core/storeHooks';
import { selectAccountUserEmail } from '@/features/account/selectors';
import type { NotificationDisplayStatus } from './constants';

export const selectFeedbackModalAccountsInfo = (state: RootState) => state.feedback.modal.accountsInfo;
export const selectFeedbackUserInfo = (state: RootState) =>
  selectFeedbackModalAccountsInfo(state).find((record) => record.email === selectAccountUserEmail(state));
export const selectFeedbackModal = (state: RootState) => state.feedback.modal;

export const selectNotification = (state: RootState) => state.notification;

const TABS = { ALL: 'all', ALERT: 'alert', PROMOTION: 'promotion', HISTORY: 'all' } as const;

export const selectNotificationHistory = (state: RootState, status: NotificationDisplayStatus) =>
  state.notification[`${TABS[status]}NotificationHistory`];
export const selectNotificationsPageInfo = (state: RootState, status: NotificationDisplayStatus) =>
  state.notification[`${TABS[status]}NotificationsHistoryPageInfo`];
