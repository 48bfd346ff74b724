import { json, Refusal } from '../../core/replies';
import { pricesOf } from '../../services/checkout/checkouts';
import { findPlan } from '../../services/checkout/pay';
import { formOf, page, tells, type Visit } from '../layout';
import { markup } from '../markup';
import { icon, TILL_STYLES } from './styles';
import {
  addressWith,
  checkoutOfVisit,
  closedPage,
  finish,
  isOpen,
  money,
  outcome,
  paymentEvent,
  SITE,
  tellAtOnce,
} from './visit';

/**
 * The app recognises the card page by "do-process" and "kbank-form" in its URL. It then hides its own header and prevents
 * screenshots.
 */
export const CARD_PAGE = '/do-process/kbank-form';

const CARDS = [
  { digits: '4417', hue: 220, name: ['Business credit card', 'บัตรเครดิตธุรกิจ'], isDeclined: false },
  { digits: '0002', hue: 20, name: ['Debit card', 'บัตรเดบิต'], isDeclined: true },
] as const;

const planOf = ({ request }: Visit) => request.url.searchParams.get('plan');

function show(visit: Visit) {
  const { say } = visit;
  const checkout = checkoutOfVisit(visit);
  if (!isOpen(checkout)) return closedPage(visit, checkout);

  const title = say('Secure payment', 'ชำระเงินอย่างปลอดภัย');
  // Stores the total that the customer sees on this page. The total may have changed since the previous page, because
  // colleagues of the customer share the basket and can add products.
  checkout.shownTotal = pricesOf(checkout).total;
  const total = money(checkout.shownTotal);
  const plan = findPlan(checkout, planOf(visit));
  const body = markup`${TILL_STYLES}${tellAtOnce(paymentEvent('creditCardDetailPage'))}<form>
    <header class="row">${icon('lock')}<div><h1>${title}</h1></div>
      <button ${tells(paymentEvent('closeWebview'))} aria-label="${say('Close', 'ปิด')}">×</button></header>
    <section class="due"><small>${say('To Tovak Qor', 'ชำระให้ โทวัก คอร์')}</small><strong>${total}</strong>
      ${plan && markup`<p>${money(plan.monthlyAmount)} × ${plan.monthlyInstallmentPeriod} ${say('months', 'เดือน')}</p>`}</section>
    <section><h2>${say('Saved cards', 'บัตรที่บันทึกไว้')}</h2>${CARDS.map(
      ({
        digits,
        hue,
        name: [english, thai],
        isDeclined,
      }) => markup`<label class="row way"><span class="plastic" style="--hue: ${hue}"></span>
        <div>${say(english, thai)} ••••\u00a0${digits}<small>${isDeclined ? say('Sample card: always declined', 'บัตรตัวอย่าง: ถูกปฏิเสธเสมอ') : say('Sample card: always accepted', 'บัตรตัวอย่าง: ชำระได้เสมอ')}</small></div>
        <input type="radio" name="card" value="${digits}" ${!isDeclined && 'checked'}></label>`,
    )}</section>
    <p class="aside"><a href="${addressWith('', visit, checkout)}">${say('Choose another payment method', 'เลือกวิธีชำระเงินอื่น')}</a></p>
    <footer><p role="alert" hidden></p><div class="row"><button>${say('Pay', 'ชำระ')} ${total}</button></div></footer>
  </form>`;
  return { title, body, bodyClass: 'till' };
}

function submit(visit: Visit) {
  const checkout = checkoutOfVisit(visit);
  const card = CARDS.find(({ digits }) => digits === formOf(visit.request).get('card'));
  if (!checkout || !card) throw new Refusal(400, 'No such checkout or card');
  if (card.isDeclined) {
    const warning = visit.say(
      'Your bank declined this card. You have not been charged: try another card or payment method.',
      'ธนาคารปฏิเสธบัตรนี้ ยังไม่มีการเรียกเก็บเงิน กรุณาใช้บัตรหรือวิธีชำระเงินอื่น',
    );
    return json({ tell: outcome(checkout.id, 'failed'), warning });
  }
  const payment = { channel: 'Credit card/Debit card', state: 'paid' } as const;
  return finish(visit, checkout, { payment, instalmentPlan: findPlan(checkout, planOf(visit)) });
}

export const cardPage = page(CARD_PAGE, show, { site: SITE, submit });
