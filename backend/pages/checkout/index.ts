import { json, Refusal } from '../../core/replies';
import { reserveSlot } from '../../services/basket/reservations';
import { isServed, pricesOf } from '../../services/checkout/checkouts';
import { findSlot, shopsWithSlot } from '../../services/checkout/slots';
import type { Purchase } from '../../services/orders/purchase';
import { formOf, message, page, type Visit } from '../layout';
import { Markup, markup } from '../markup';
import { CARD_PAGE, cardPage } from './cardPage';
import { addressSection, itemsSection, slotSection, totalsSection, waysSection } from './sections';
import { TILL_STYLES } from './styles';
import {
  addressWith,
  checkoutOfVisit,
  closedPage,
  finish,
  isOpen,
  money,
  paymentEvent,
  SITE,
  tellAtOnce,
  waysOut,
} from './visit';

/** The payment methods that need no further page. */
const PAYMENTS = new Map<string | null, Purchase['payment']>([
  ['qr', { channel: 'QR Code', state: 'unpaid' }],
  ['wallet', { channel: 'True Money Wallet', state: 'paid' }],
  ['door', { channel: 'POD', state: 'unpaid' }],
]);

// Reserves the selected delivery time. After a change of the day, the same hours stay selected if they are available.
const SLOT_SCRIPT = `
const chosenSlot = () => document.querySelector('[name=slot]:checked')?.value;
async function holdSlot() {
  if (!chosenSlot()) return;
  const reply = await fetch(location.href, { method: 'POST', body: new URLSearchParams({ slot: chosenSlot() }) });
  if (reply.ok) tell(JSON.stringify((await reply.json()).tell));
}
addEventListener('change', ({ target: { name, value } }) => {
  if (name === 'day') {
    const sameHours = document.querySelector('[value="' + chosenSlot().replace(/^[^/]+/, value) + '"]');
    (sameHours ?? document.querySelector('[name=slot][value^="' + value + '/"]')).checked = true;
  }
  if (name === 'day' || name === 'slot') holdSlot().catch(() => {});
});
holdSlot().catch(() => {});`;

function show(visit: Visit) {
  const { say } = visit;
  const checkout = checkoutOfVisit(visit);
  if (!isOpen(checkout)) return closedPage(visit, checkout);

  const prices = pricesOf(checkout);
  checkout.shownTotal = prices.total;
  const body = markup`${TILL_STYLES}${tellAtOnce(paymentEvent('showRNHeader'))}<form>
    ${addressSection(visit, checkout)}
    ${shopsWithSlot(checkout).length > 0 && slotSection(visit, checkout)}
    ${itemsSection(visit, prices)}
    ${waysSection(visit, checkout)}
    ${totalsSection(visit, prices)}
    ${waysOut(visit)}
    <footer><p role="alert" hidden></p><div class="row">
      <div><small>${say('Total', 'ยอดรวม')}</small><strong data-testid="checkout_total">${money(prices.total)}</strong></div>
      <button ${!isServed(checkout) && 'disabled'}>${say('Place order', 'สั่งซื้อ')}</button>
    </div></footer>
  </form><script>${new Markup(SLOT_SCRIPT)}</script>`;
  return { title: say('Checkout', 'ชำระเงิน'), body, bodyClass: 'till' };
}

function submit(visit: Visit) {
  const checkout = checkoutOfVisit(visit);
  if (!checkout) throw new Refusal(404, 'Checkout not found');
  const form = formOf(visit.request);
  checkout.slot = findSlot(checkout, form.get('slot')) ?? checkout.slot;
  if (!form.has('way')) {
    checkout.slotReservationId = reserveSlot(checkout.customer, checkout.slotReservationId);
    return json({
      tell: message('NOTIFY_SLOT_RESERVATION', { slotReservationId: checkout.slotReservationId }),
    });
  }

  const payment = PAYMENTS.get(form.get('way'));
  if (payment) return finish(visit, checkout, { payment });
  const plan = form.get('plan');
  return json({ next: addressWith(CARD_PAGE, visit, checkout, plan ? { plan } : {}) });
}

/** The checkout page has two URLs: one on the standalone checkout site, and one at the checkout service. */
export const checkoutPages = [
  ...page('', show, { site: SITE, submit }),
  ...page('/checkouts/:id', show, { submit }),
  ...cardPage,
];
