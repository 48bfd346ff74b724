import { json } from '../../core/replies';
import { memory } from '../../core/state';
import type { Request, Service } from '../../core/types';
import { findProduct } from '../../data/catalogue/products';
import type { Language } from '../../data/catalogue/types';
import { type Customer, customers } from '../../data/customers';
import { productImageUrls } from '../../pictures/addresses';
import { bannerUrl } from '../../pictures/banners';
import { requireCustomer } from '../auth';
import { type Message, messagesFor } from './messages';

const UNREAD_AT_FIRST = 7;
const HOURS_APART = 19;

type Received = Message & { id: number; receivedAt: string; isViewed: boolean };

const state = memory(() => ({ inboxes: {} as Record<string, Received[]> }));

/**
 * Returns the stored list of the customer's messages, so that changes to the list are kept. Only the first sample customer has
 * messages.
 */
export function inboxOf(customer: Customer) {
  const inbox =
    state.inboxes[customer.id] ??
    (customer.id === customers[0].id ? messagesFor(customer) : []).map((message, age) => ({
      ...message,
      id: 1000 - age,
      receivedAt: new Date(Date.now() - (age * HOURS_APART + 1) * 3_600_000).toISOString(),
      isViewed: age >= UNREAD_AT_FIRST,
    }));
  state.inboxes[customer.id] = inbox;
  return inbox;
}

/** The messages of one kind. All messages except promotions are alerts. */
const ofKind = (inbox: Received[], kind: string) =>
  inbox.filter(({ type }) => !kind || (type === 'PROMOTION') === (kind === 'PROMOTION'));
const unread = (inbox: Received[], kind = '') =>
  ofKind(inbox, kind).filter(({ isViewed }) => !isViewed).length;

function linkOf({ link, path }: Message, origin: string) {
  if (!link) return path && origin + path;
  const [deep_link_value, deep_link_sub1 = ''] = link;
  return `${origin}/quorexapp?${new URLSearchParams({ deep_link_value, deep_link_sub1, af_xp: 'custom' })}`;
}

function present(received: Received, language: Language, origin: string) {
  const { id, type, title, message, banner, productId, receivedAt, isViewed } = received;
  const product = findProduct(productId ?? '');
  return {
    id,
    type,
    title: title[language],
    message: message[language],
    imageUrl: banner
      ? bannerUrl(banner, 'strip', language, origin)
      : product && productImageUrls(product, origin)[0],
    isNotificationViewed: isViewed,
    receivedAt,
    deepLinkUrl: linkOf(received, origin),
  };
}

type Query = { limit: number; offset: number; notificationType: string; locale: string };

/** Returns a page of messages and then marks them as read. */
function notificationRecordsV2({ limit, offset, notificationType, locale }: Query, request: Request) {
  const inbox = inboxOf(requireCustomer(request));
  const wanted = ofKind(inbox, notificationType);
  const page = wanted.slice(offset, offset + limit);
  const answer = {
    notificationRecords: page.map((received) =>
      present(received, locale === 'th' ? 'th' : 'en', request.url.origin),
    ),
    unreadTotalCount: unread(inbox),
    paginationInfo: { hasNextPage: offset + limit < wanted.length },
    unreadCountInfo: {
      allType: unread(inbox),
      promotionType: unread(inbox, 'PROMOTION'),
      alertType: unread(inbox, 'ALERT'),
    },
  };
  for (const received of page) received.isViewed = true;
  return answer;
}

function unreadTotal({ headers }: Request) {
  const customer = customers.find(({ cognitoUserId }) => cognitoUserId === headers['x-cognito-id']);
  return json({ unreadTotalCount: customer ? unread(inboxOf(customer)) : 0 });
}

export const notifications: Service = {
  routes: [{ method: 'GET', path: '/marketing/api/v1/notification/records/v2', answer: unreadTotal }],
  graphql: [
    {
      endpoints: ['marketplace'],
      schema: `
        type NotificationRecord {
          id: ID!, title: String!, message: String!, imageUrl: String, type: String!
          isNotificationViewed: Boolean!, receivedAt: String!, deepLinkUrl: String
        }
        type NotificationPagination { hasNextPage: Boolean! }
        type UnreadCountInfo { allType: Int!, promotionType: Int!, alertType: Int! }
        type NotificationRecords {
          notificationRecords: [NotificationRecord!]!, unreadTotalCount: Int!
          paginationInfo: NotificationPagination!, unreadCountInfo: UnreadCountInfo!
        }
        extend type Query {
          notificationRecordsV2(limit: Float!, offset: Float!, notificationType: String!, locale: String!): NotificationRecords
        }
      `,
      resolvers: { notificationRecordsV2 },
    },
  ],
};
