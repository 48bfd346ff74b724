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

/** All loaded messages of one tab, not only the last page. */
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
  /** The tab whose next page could not be loaded. */
  failedPage: NotificationDisplayStatus | null;
  allNotificationHistory: NotificationRecord[];
  alertNotificationHistory: NotificationRecord[];
  promotionNotificationHistory: NotificationRecord[];
  isDeletePress: boolean;
  unreadCountInfo: UnreadCounts;
  /** Whether the service for push notifications has received the customer's default member card. */
  updateOneSignalConfiguration: boolean;
  /** How often the customer has seen the message that notifications are blocked. */
  disabledPopupCount: number;
};

export type FeedbackRecord = {
  email: string;
  /** When the customer last voted or closed the modal, in ISO 8601. */
  lastVotedAt?: string;
  alreadyGiveFeedback?: boolean;
  /** Whether the customer has closed or answered the modal since the app last requested it. */
  closedByUser?: boolean;
};

export type FeedbackModalState = { visible: boolean; haveError: boolean; accountsInfo: FeedbackRecord[] };

export type NotificationRecordsPage = {
  notificationRecords: NotificationRecord[];
  unreadTotalCount: number;
  paginationInfo: { hasNextPage: boolean };
  unreadCountInfo: UnreadCounts;
};
