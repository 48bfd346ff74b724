import type { Payment } from '../types';

/** How long "Pay Now" stays hidden after its page was closed, although the order still reads unpaid. */
export const MAY_BE_LATE_MS = {
  /** After this time, a payment that was sent from the page has usually been processed. */
  closed: 25_000,
  returnedAsPaid: 15 * 60_000,
  /** The page returned without a clear result: the payment may have been declined or cancelled. */
  returned: 2 * 60_000,
};

/**
 * Returns the state of a payment whose page was closed. The page does not report whether the payment was sent, so the order may
 * be paid. Only if the customer chose no payment method, "Pay Now" can return at once.
 */
export const leftPayment = (payment?: Payment): Payment => ({
  is: 'checking',
  until: payment?.is === 'open' && payment.isChoosing ? 0 : Date.now() + MAY_BE_LATE_MS.closed,
});
