import type { NotificationDisplayStatus } from './constants';

export type NotificationRecord = {
  id: string | number;
  title: string;
  message: string;
  imageUrl?: string | null;
  type: string;
  isNotificationViewed: boolean;
  receivedAt: string;
  deepLinkUrl?: string | null;
};

export type NotificationsHistoryPageInfo = { nextOffset: number; isLastPage: boolean; hasNextPage: boolean };

/** All that is loaded of one tab, not a single page. */
export type NotificationHistory = {
  data: { notificationRecords: NotificationRecord[] };
  pageInfo: NotificationsHistoryPageInfo;
};

export type UnreadCounts = { alertType?: number; allType?: number; promotionType?: number };
export type RemoteNotification = Record<string, unknown>;

export type NotificationState = {
  enable: boolean;
  token: string | null;
  tokenDate: string | null;
  pressedNotification: boolean;
  currentRemoteNotification: RemoteNotification | null;
  notificationsHistory: NotificationRecord[];
  allNotificationsHistoryPageInfo: NotificationsHistoryPageInfo;
  alertNotificationsHistoryPageInfo: NotificationsHistoryPageInfo;
  promotionNotificationsHistoryPageInfo: NotificationsHistoryPageInfo;
  notificationUnreadTotalCount: number;
  isNotificationsHistoryLoading: boolean;
  isNotificationsHistoryRefreshing: boolean;
  isNotificationsHistoryPaginating: boolean;
  /** The tab whose next page did not come. */
  failedPage: NotificationDisplayStatus | null;
  allNotificationHistory: NotificationRecord[];
  alertNotificationHistory: NotificationRecord[];
  promotionNotificationHistory: NotificationRecord[];
  isDeletePress: boolean;
  unreadCountInfo: UnreadCounts;
  /** The push service has been told the customer's default card. */
  updateOneSignalConfiguration: boolean;
  /** How often the customer was told that notifications are blocked. */
  disabledPopupCount: number;
};

export type FeedbackRecord = {
  email: string;
  /** In ISO 8601. Closing the modal counts as a vote. */
  lastVotedAt?: string;
  alreadyGiveFeedback?: boolean;
  /** False while a request to show the modal is neither closed nor answered. */
  closedByUser?: boolean;
};

export type FeedbackModalState = { visible: boolean; haveError: boolean; accountsInfo: FeedbackRecord[] };

export type NotificationRecordsPage = {
  notificationRecords: NotificationRecord[];
  unreadTotalCount: number;
  paginationInfo: { hasNextPage: boolean };
  unreadCountInfo: UnreadCounts;
};
