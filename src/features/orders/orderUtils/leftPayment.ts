import type { Payment } from '../types';

/** What a closed page has sent has come to its end by then, mostly. */
const MAY_BE_SENT_MS = 25_000;

/** No page tells that it has sent a payment, so one that was closed counts as perhaps paid, unless nothing was chosen there. */
export const leftPayment = (payment?: Payment): Payment => ({
  is: 'checking',
  until: payment?.is === 'open' && payment.isChoosing ? 0 : Date.now() + MAY_BE_SENT_MS,
});
