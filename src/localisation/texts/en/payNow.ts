/**
 * English text for paying an order, covering the check in progress, an order already paid and a
 * declined payment.
 */
export const payNow = {
  title: 'Pay on Delivery',
  btnText: 'Pay Now',
  checking: 'We’re checking your payment',
  checkingShort: 'Checking payment',
  alreadyPaid: 'This order has been paid already',
  declined: 'Your payment was declined. Please try again or pay another way.',
};
