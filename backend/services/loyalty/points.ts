/*
 * Lets a member read, spend and get back loyalty points through GraphQL, and estimates the points
 * of an amount through a REST route. The ledger holds the bookings, and balances and histories are
 * read from it by the default card of the signed-in customer. Histories pick a window of months,
 * sort it and turn each entry into the shape of the schema. A redemption books a negative entry
 * and remembers its code, which a later cancellation needs to book the points back. Reading
 * tolerates a customer without a card, while redeeming and cancelling refuse one.
 */
import { randomUUID } from 'node:crypto';
import { json, jsonBody, Refusal } from '../../core/replies';
import { memory } from '../../core/state';
import type { Request, Service } from '../../core/types';
import { bangkokTime, firstDay, lastDay, monthsSince } from '../../data/loyalty/calendar';
import { pointsFor } from '../../data/loyalty/orderPoints';
import { customerOfToken, requireCustomer } from '../auth';
import { balanceOf, bookPoints, type Entry, expiringPointsOf, ledgerOf, WELCOME } from './ledger';
import { cardOf, requireCard } from './members';

/**
 * Two years are counted as 730 days, so if a leap day lies between, the points expire one calendar
 * day early.
 */
const VALID_MS = 2 * 365 * 24 * 60 * 60 * 1000;

/**
 * `welcomedCards` holds the cards whose welcome points were already reported. An entry of
 * `redemptions` exists only while its points can still be given back.
 */
const state = memory(() => ({
  welcomedCards: new Set<string>(),
  /** Points that were exchanged for a voucher, by the voucher's code. */
  redemptions: new Map<string, { cardNumber: string; points: number }>(),
}));

function getPoints(_: object, request: Request) {
  const cardNumber = cardOf(request);
  // A signed-in customer without a card gets an empty balance. A guest doesn't get this far,
  // because `cardOf` refuses them.
  if (!cardNumber) return { points: 0, expiringPoints: [] };
  return { points: balanceOf(cardNumber), expiringPoints: expiringPointsOf(cardNumber) };
}

/**
 * Turns a ledger entry into a row of the history. The signed `points` are split into two columns:
 * an entry of -200 becomes a credit of 0 and a debit of 200. Only entries that add points have an
 * expiry date.
 */
function present(
  { id, points, eventName = '', channel = 'Quorex', orderNumber, reference, isPending, at }: Entry,
  customerId: string,
) {
  // If there is no order number or it has another form, all three parts are undefined. The row
  // then has no `orderId`, and `event_id` falls back to the reference. For "TOVAKQOR1234567-1-1P",
  // `event_id` is "1234567-1" and `reference_id` is "1234567" unless the entry has its own
  // reference.
  const [, digits, part, party] = orderNumber?.match(/^TOVAKQOR(\d{7})-(\w)-(\dP)$/) ?? [];
  return {
    id,
    // The ledger has its own ids for the retailer's orders ("1P"). Order "TOVAKQOR1234567-1-1P" has the id "1011234567": "10",
    // then the "1" after the first hyphen, then the seven digits.
    orderId: party === '1P' ? `10${part}${digits}` : null,
    event_id: digits ? `${digits}-${part}` : (reference ?? ''),
    reference_id: reference ?? digits ?? '',
    credit: Math.max(points, 0),
    debit: Math.max(-points, 0),
    channel,
    customer_id: customerId,
    expires_at: points > 0 ? new Date(Date.parse(at) + VALID_MS).toISOString() : null,
    status: isPending ? 'PENDING' : 'CONFIRMED',
    e_id: '',
    event_name: eventName,
    event_type: '',
    created_at: at,
  };
}

/**
 * The UTC getters are used on the result of `bangkokTime`, so an entry made shortly after midnight
 * in Bangkok counts for the month that has begun there.
 */
function monthsAgo({ at }: Entry) {
  const time = bangkokTime(at);
  return monthsSince(time.getUTCFullYear(), time.getUTCMonth());
}

type HistoryQuery = { type?: string; month: string; orderBy?: string; page?: number; size?: number };

/** Returns the ledger entries of `months` months. The last of these months is `month`, where 1 means January. */
function history({ type, month, orderBy }: HistoryQuery, request: Request, months: number) {
  const cardNumber = cardOf(request);
  // `latest` is how many months ago `month` was, from 0 to 11. In March, `getUTCMonth()` is 2, so
  // month "3" gives 14 % 12 = 0 and month "12" gives 3, the December before. A month that has not
  // come yet this year therefore means last year's: "4" gives 11.
  const latest = (bangkokTime().getUTCMonth() + 13 - Number(month)) % 12;
  // The window goes back from `latest`: with `latest` 3 and `months` 12 it covers entries that are
  // 3 to 14 months old. An entry of 0 points counts as a credit. The filters make a new array, so
  // sorting and reversing don't disturb the order of the ledger itself.
  const entries = (cardNumber ? ledgerOf(cardNumber) : [])
    .filter((entry) => monthsAgo(entry) >= latest && monthsAgo(entry) < latest + months)
    .filter(({ points }) => !type || type === (points < 0 ? 'DEBIT' : 'CREDIT'))
    .sort((one, other) => one.at.localeCompare(other.at))
    .map((entry) => present(entry, requireCustomer(request).id));
  // The offsets count from the current month. With `latest` 3 and `months` 12, the range runs from
  // offset -14 to offset -3, the same months that the filter keeps.
  return {
    startDate: firstDay(1 - latest - months),
    endDate: lastDay(-latest),
    ledgerPointList: orderBy === 'DESC' ? entries.reverse() : entries,
  };
}

/**
 * Cuts one page out of twelve months of history. Page 2 with size 10 starts at index 10, and a
 * page below 1 is treated as the first. The cut comes after the sorting, so with "DESC" the first
 * page has the newest entries. The dates still describe all twelve months.
 */
function getPointHistoryV2(query: HistoryQuery, request: Request) {
  const { page = 1, size = 10 } = query;
  const year = history(query, request, 12);
  const start = Math.max(page - 1, 0) * size;
  return { ...year, ledgerPointList: year.ledgerPointList.slice(start, start + size) };
}

/** Reports the welcome points of a card, but only once. */
function welcomeRewardsEarned(_: object, request: Request) {
  const cardNumber = cardOf(request);
  // The welcome entry has to be the first in the card's ledger. The card is marked below before
  // the reply is made, so a second call reports 0 points. This only reports points and books none.
  const isNew =
    cardNumber &&
    ledgerOf(cardNumber)[0]?.eventName === WELCOME.eventName &&
    !state.welcomedCards.has(cardNumber);
  if (!isNew) return { isWelcomePointRewarded: false, points: 0 };
  state.welcomedCards.add(cardNumber);
  return { isWelcomePointRewarded: true, points: WELCOME.points };
}

/**
 * Exchanges points for a voucher code of the same value. The query sends the points as text: "200"
 * passes, while "1.5", "abc" and an empty text are refused.
 */
function redeemPoints(query: { points: string }, request: Request) {
  const cardNumber = requireCard(request);
  const points = Number(query.points);
  if (!Number.isInteger(points) || points < 1) throw new Refusal(400, 'Points are a whole number from 1');
  const code = `TQ-${randomUUID().slice(0, 8).toUpperCase()}`;
  // The debit is booked before the code is remembered. If the booking throws, there is no
  // redemption that could be cancelled for points.
  bookPoints(cardNumber, { points: -points, reference: code });
  state.redemptions.set(code, { cardNumber, points });
  return { value: points, code, referenceId: code, remainingPoints: balanceOf(cardNumber) };
}

function CancelRedeemPoints({ referenceId }: { referenceId: string }, request: Request) {
  const cardNumber = requireCard(request);
  const redemption = state.redemptions.get(referenceId);
  // An unknown reference and one of another card get the same refusal. After this check,
  // `redemption` is known to exist.
  if (redemption?.cardNumber !== cardNumber)
    throw new Refusal(404, 'No points were redeemed under this reference');
  // Forgetting the code makes a second cancellation end in the 404 above, so the points are
  // returned only once.
  state.redemptions.delete(referenceId);
  bookPoints(cardNumber, { points: redemption.points, eventName: 'REFUND_POINTS', reference: referenceId });
  return { totalPoints: balanceOf(cardNumber) };
}

/**
 * Needs the customer's token in its own header, not a member card. A missing amount counts as 0,
 * and nothing is booked.
 */
function estimate(request: Request) {
  if (!customerOfToken(request.headers['x-authentication-token'])) throw new Refusal(401, 'Unauthorized');
  const { amount = 0 } = jsonBody<{ amount?: number }>(request);
  return json([{ ruleId: 'base', ruleName: 'Base points', points: pointsFor(amount) }]);
}

export const points: Service = {
  routes: [{ method: 'POST', path: '/loyalty/api/v1/points/estimate', answer: estimate }],
  graphql: [
    {
      // The queries are available at two endpoints. The app's feature flag for the campaign service decides which one the app
      // uses.
      endpoints: ['campaign', 'marketplace'],
      schema: `
        type ExpiringPoints { points: Int!, expiryDate: String! }
        type PointsBalance { points: Int!, expiringPoints: [ExpiringPoints!]! }
        type LedgerEntry {
          id: ID!, orderId: String, event_id: String!, debit: Int, credit: Int, channel: String!, reference_id: String!
          customer_id: String!, expires_at: String, status: String!, e_id: String!, event_name: String!
          event_type: String!, created_at: String!
        }
        type PointHistory { ledgerPointList: [LedgerEntry!]!, startDate: String!, endDate: String! }
        type WelcomeReward { isWelcomePointRewarded: Boolean!, points: Int! }
        type RedeemedPoints { value: Int!, code: String!, referenceId: String!, remainingPoints: Int! }
        type RestoredPoints { totalPoints: Int! }
        extend type Query {
          getPoints(accessToken: String!): PointsBalance
          getPointHistory(accessToken: String!, type: String, month: String!, orderBy: String): PointHistory
          getPointHistoryV2(
            accessToken: String!, type: String, month: String!, orderBy: String, size: Float, page: Float
          ): PointHistory
          welcomeRewardsEarned: WelcomeReward
        }
        extend type Mutation {
          redeemPoints(accessToken: String!, points: String!): RedeemedPoints
          CancelRedeemPoints(accessToken: String!, referenceId: String!): RestoredPoints
        }
      `,
      resolvers: {
        getPoints,
        // Uses the same window logic as the V2 query, but for a single month and without pages.
        getPointHistory: (query: HistoryQuery, request) => history(query, request, 1),
        getPointHistoryV2,
        welcomeRewardsEarned,
        redeemPoints,
        CancelRedeemPoints,
      },
    },
  ],
};
