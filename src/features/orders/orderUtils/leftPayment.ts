import type { Payment } from '../types';

/**
 * How long "Pay Now" stays hidden after the payment page was closed. During this time, the service may still report a paid
 * order as unpaid.
 */
export const MAY_BE_LATE_MS = {
  /**
   * The customer closed the payment page. If they had already sent the payment, it has usually been processed after this time.
   */
  closed: 25_000,
  returnedAsPaid: 15 * 60_000,
  /** The payment page sent the customer back without a clear result: the payment may have been declined or cancelled. */
  returned: 2 * 60_000,
};

/**
 * Returns the state of a payment whose page was closed. The order may be paid, because the page does not report whether it sent
 * a payment. If the customer had not chosen a payment method, "Pay Now" is shown again as soon as the service reports the order
 * as unpaid.
 */
export const leftPayment = (payment?: Payment): Payment => ({
  is: 'checking',
  until: payment?.is === 'open' && payment.isChoosing ? 0 : Date.now() + MAY_BE_LATE_MS.closed,
});
