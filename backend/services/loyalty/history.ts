import { dayOfMonth } from '../../data/loyalty/calendar';
import { pelvar, rewardFor } from '../../data/loyalty/programmes';
import { pointsOf } from '../orders/purchase';
import { seedOrders } from '../orders/seeds';

/** A change of the points on a card. `points` is negative if points were used. */
export type Booking = {
  points: number;
  /** The reason for the change, such as "REFUND_POINTS". Absent for purchases. */
  eventName?: string;
  channel?: string;
  /** The order number as the order screens show it: "TOVAKQOR1234567-1-1P". */
  orderNumber?: string;
  /** The number of a voucher, a lucky draw ticket or a receipt. */
  reference?: string;
  /** If true, the points are listed as pending and can't be used yet. */
  isPending?: boolean;
  at?: string;
};

/** The two member cards of the first sample customer. */
export const KITCHEN_CARD = '00100100100116';
export const CATERING_CARD = '00100100100224';

/** The baht spent with `KITCHEN_CARD` in each month. The first entry is the current month, the second the month before. */
export const monthlySpending = [46_800, 63_400, 41_250, 28_900, 82_300, 17_600, 44_100, 39_999.5, 21_500];

const KITCHEN_BALANCE = 2480;
const TAX_RATE = 0.03;

/**
 * The rewards for the purchases of each month, and the tax on these rewards. The ledger gets both on the 5th of the next month.
 */
const monthlyRewards = () =>
  monthlySpending.flatMap((spent, monthsAgo): Booking[] => {
    const points = monthsAgo === 0 ? 0 : rewardFor(pelvar, spent);
    const at = dayOfMonth(1 - monthsAgo, 5);
    if (points === 0) return [];
    return [
      { points, eventName: 'PELVAR_MONTHLY_2024_CAMPAIGN', at },
      { points: -Math.round(points * TAX_RATE), eventName: 'DEDUCT_POINTS_FOR_TAX', at },
    ];
  });

const storeVisits = () =>
  Array.from(
    { length: 18 },
    (_, visit): Booking => ({
      points: 3 + ((visit * 7) % 11),
      channel: visit % 5 === 4 ? 'SFA' : 'POS',
      reference: String(58_204_113 - visit * 1_307),
      at: dayOfMonth(-Math.floor(visit / 2), visit % 2 ? 2 : 17),
    }),
  );

/** The points that the sample orders earned, and the refunds that were paid in points. */
const orderPoints = () =>
  seedOrders().flatMap((order): Booking[] => {
    const booking = { orderNumber: order.number, at: order.progress.delivered_date };
    const refunds = order.refunds
      .filter(({ paymentMethod }) => paymentMethod === 'POINT')
      .map(({ amount }) => ({
        ...booking,
        points: Math.round(amount),
        eventName: 'REFUND_POINTS_FOR_UNFULFILLED_ORDERS',
      }));
    return [{ ...booking, points: pointsOf(order) }, ...refunds].filter(({ points, at }) => at && points > 0);
  });

function kitchenHistory(): Booking[] {
  const lastYear: Booking[] = [
    ...monthlyRewards(),
    ...storeVisits(),
    ...orderPoints(),
    {
      points: -300,
      eventName: 'CAMPAIGN_REWARDS_REDEEM_POINTS',
      reference: '9900412873',
      at: dayOfMonth(-1, 21),
    },
    {
      points: -20,
      eventName: 'LUCKY_DRAW_TICKET_REDEEM_POINTS',
      reference: '20481133907215',
      at: dayOfMonth(-1, 12),
    },
    { points: -1200, channel: 'POS', reference: '58190342', at: dayOfMonth(-2, 9) },
    { points: 50, eventName: 'REFUND_POINTS', channel: 'POS', reference: '58190342', at: dayOfMonth(-2, 11) },
    { points: 220, eventName: 'FRESH_FOOD_CAMPAIGN', at: dayOfMonth(-10, 5) },
  ].filter(({ at = '' }) => Date.parse(at) <= Date.now());
  const since = lastYear.reduce((sum, { points }) => sum + points, 0);
  return [
    { points: KITCHEN_BALANCE - since, channel: 'POS', reference: '57001822', at: dayOfMonth(-14, 8) },
    ...lastYear,
  ];
}

export const pastBookings = new Map<string, () => Booking[]>([
  [KITCHEN_CARD, kitchenHistory],
  [CATERING_CARD, () => [{ points: 135, channel: 'POS', reference: '58177260', at: dayOfMonth(-1, 14) }]],
]);
