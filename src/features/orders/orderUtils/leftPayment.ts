import type { Payment } from '../types';

/**
 * How long "Pay Now" stays hidden after the payment page was closed. During this time, the service may still report a paid
 * order as unpaid.
 */
export const MAY_BE_LATE_MS = {
  /** Used if the customer has closed the payment page. A payment is usually processed within this time. */
  closed: 25_000,
  returnedAsPaid: 15 * 60_000,
  /**
   * Used if the payment page has sent the customer back without a clear result. The payment may have been declined or
   * cancelled.
   */
  returned: 2 * 60_000,
};

/**
 * Returns the new state of a payment after its page was closed. If the customer had not chosen a payment method, "Pay Now"
 * appears again as soon as the service reports the order as unpaid.
 */
export const leftPayment = (payment?: Payment): Payment => ({
  is: 'checking',
  until: payment?.is === 'open' && payment.isChoosing ? 0 : Date.now() + MAY_BE_LATE_MS.closed,
});
