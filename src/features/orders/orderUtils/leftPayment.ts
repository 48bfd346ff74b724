import type { Payment } from '../types';

/** For so long after its page an order is not offered to be paid again, though the service calls it unpaid. */
export const MAY_BE_LATE_MS = {
  /** What the page had sent has come to its end by then, mostly. */
  closed: 25_000,
  returnedAsPaid: 15 * 60_000,
  /** Perhaps declined, or given up. */
  returned: 2 * 60_000,
};

/** No page tells that it has sent a payment, so one that was closed counts as perhaps paid, unless nothing was chosen there. */
export const leftPayment = (payment?: Payment): Payment => ({
  is: 'checking',
  until: payment?.is === 'open' && payment.isChoosing ? 0 : Date.now() + MAY_BE_LATE_MS.closed,
});
