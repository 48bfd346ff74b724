import { gql, type TypedDocumentNode } from '@apollo/client';
import type { NotificationRecordsPage } from './types';

export const GET_NOTIFICATIONS_HISTORY_LIST: TypedDocumentNode<
  { notificationRecordsV2: NotificationRecordsPage | null },
  { limit: number; offset: number; notificationType: string; locale: string }
> = gql`
  query ($limit: Float!, $offset: Float!, $notificationType: String!, $locale: String!) {
    notificationRecordsV2(limit: $limit, offset: $offset, notificationType: $notificationType, locale: $locale) {
      notificationRecords { id title message imageUrl type isNotificationViewed receivedAt deepLinkUrl }
      unreadTotalCount
      paginationInfo { hasNextPage }
      unreadCountInfo { allType promotionType alertType }
    }
  }
`;
