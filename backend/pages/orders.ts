import { json, Refusal } from '../core/replies';
import type { Request, Route } from '../core/types';
import { stockOf } from '../data/catalogue/stock';
import { DEFAULT_STORE_CODE } from '../data/stores';
import { productImageUrls } from '../pictures/addresses';
import { customerOfToken } from '../services/auth';
import { basketOf, moveToStores, setLine } from '../services/basket/baskets';
import { isPayable, ordersOf } from '../services/orders/book';
import { isPaid, ordersOfPayment, takeMoney } from '../services/orders/payments';
import { productOf, sumOf, totalOf } from '../services/orders/purchase';
import { userDetails } from '../services/user';
import { paymentEvent, tellAtOnce } from './checkout/visit';
import { formOf, message, page, type Visit } from './layout';
import { markup } from './markup';

const REORDER_CHOICES = 12;

const inBaht = (amount: number) => `${amount.toLocaleString('en-US', { minimumFractionDigits: 2 })} ฿`;
const notice = (title: string, text: string, status?: number) => ({
  title,
  status,
  body: markup`<h2>${title}</h2><p>${text}</p>`,
});

function paymentPage({ params, say }: Visit) {
  const orders = ordersOfPayment(params.id);
  if (orders && isPaid(orders))
    return notice(
      say('This order has been paid', 'คำสั่งซื้อนี้ชำระเงินแล้ว'),
      say('You have not been charged again.', 'ไม่มีการเรียกเก็บเงินซ้ำ'),
    );
  if (!orders?.every(isPayable))
    return notice(
      say('Nothing to pay', 'ไม่มียอดที่ต้องชำระ'),
      say('This payment has ended.', 'การชำระเงินนี้สิ้นสุดแล้ว'),
      404,
    );
  const title = say('Pay for your order', 'ชำระเงินสำหรับคำสั่งซื้อ');
  const chosen = markup`data-tell="${JSON.stringify(message(paymentEvent('paymentMethodSelected')))}"`;
  const body = markup`
    <h1>${title}</h1>
    <p>${say('This is a sample page: no money is taken.', 'นี่คือหน้าตัวอย่าง ไม่มีการเรียกเก็บเงินจริง')}</p>
    <dl>
      <dt>${say('Order', 'คำสั่งซื้อ')}</dt><dd>${orders[0]?.name}</dd>
      <dt>${say('Amount to pay', 'ยอดที่ต้องชำระ')}</dt><dd><strong>${inBaht(sumOf(orders, totalOf))}</strong></dd>
    </dl>
    ${tellAtOnce(paymentEvent('paymentSelectionPage'))}<form>
      <button name="outcome" value="paid" ${chosen}>${say('Pay by card', 'ชำระด้วยบัตร')}</button>
      <button name="outcome" value="declined" class="quiet" ${chosen}>${say('Decline the payment', 'ปฏิเสธการชำระเงิน')}</button>
    </form>`;
  return { title, body };
}

function takePayment({ request, params }: Visit) {
  const orders = ordersOfPayment(params.id);
  if (!orders) throw new Refusal(404, 'There is no such payment');
  // If the order was paid or cancelled while the page was open, takes no payment and only reloads the page.
  if (isPaid(orders) || !orders.every(isPayable)) return json({ next: request.url.pathname });
  const isAccepted = formOf(request).get('outcome') === 'paid';
  if (isAccepted) takeMoney(orders);
  return json({ next: `${request.url.pathname}/inquiry?x_result=${isAccepted ? 'completed' : 'failed'}` });
}

function inquiryPage({ request, say }: Visit) {
  const isPaid = request.url.searchParams.get('x_result') === 'completed';
  return notice(
    isPaid ? say('Payment received', 'ได้รับการชำระเงินแล้ว') : say('Payment declined', 'การชำระเงินถูกปฏิเสธ'),
    say('You can close this page.', 'คุณสามารถปิดหน้านี้ได้'),
  );
}

const ROUTE_MAP = markup`
  <svg viewBox="0 0 360 240" role="img" style="width:100%;margin-bottom:8px;border-radius:12px;background:#f1efe9">
    <path d="M0 205q90-30 170 5t190-10v40H0z" fill="#cfe6f5"/>
    <rect x="215" y="120" width="70" height="42" rx="8" fill="#d9ecd2"/>
    <path d="M0 60h360M0 110h360M0 172h360M60 0v190M140 0v190M200 0v200M300 0v200" stroke="#fff" stroke-width="10"/>
    <path d="M60 172h80v-62h60" fill="none" stroke="#c7c7c7" stroke-width="5" stroke-linejoin="round"/>
    <path d="M200 110V60h100" fill="none" stroke="#f22643" stroke-width="5" stroke-linejoin="round"/>
    <circle cx="60" cy="172" r="7" fill="#8e8e8e"/>
    <circle cx="200" cy="110" r="11" fill="#f22643" stroke="#fff" stroke-width="4"/>
    <path d="M300 62l-12-19a14 14 0 1 1 24 0z" fill="#212124"/><circle cx="300" cy="35" r="5" fill="#fff"/>
  </svg>`;

function trackingPage({ params, say }: Visit) {
  const title = say('Your order is on its way', 'คำสั่งซื้อของคุณกำลังจัดส่ง');
  const body = markup`
    <h1>${title}</h1>
    <p>${say('The driver is about 25 minutes away.', 'พนักงานจัดส่งจะถึงในอีกประมาณ 25 นาที')}</p>
    ${ROUTE_MAP}
    <dl><dt>${say('Tracking number', 'หมายเลขติดตาม')}</dt><dd>${params.number}</dd></dl>`;
  return { title, body };
}

const visitorOf = ({ headers }: Request) =>
  customerOfToken(headers.cookie?.match(/(?:^|; )idToken=([^;]*)/)?.[1]);

/** The products that the customer bought last and that are in stock, each only once. */
function boughtBefore(request: Request) {
  const customer = visitorOf(request);
  if (!customer) return undefined;
  const basket = basketOf(customer);
  // Gives a basket without a store the default store, because the app does not tell this page the customer's store.
  if (basket.storeCodes.length === 0) moveToStores(basket, DEFAULT_STORE_CODE);
  const lines = ordersOf(customer)
    .flatMap((order) => order.lines)
    .filter((line, place, all) => all.findIndex(({ productId }) => productId === line.productId) === place)
    .filter((line) => stockOf(productOf(line), basket.storeCodes).quantity > 0);
  return { basket, lines: lines.slice(0, REORDER_CHOICES) };
}

function reorderPage({ request, language, say }: Visit) {
  const lines = boughtBefore(request)?.lines;
  if (!lines)
    return notice(
      say('Please log in', 'กรุณาเข้าสู่ระบบ'),
      say('Your earlier orders will show here.', 'คำสั่งซื้อก่อนหน้าของคุณจะแสดงที่นี่'),
      401,
    );
  if (request.url.searchParams.has('added'))
    return notice(
      say('Added to your basket', 'เพิ่มลงตะกร้าแล้ว'),
      say('Open the basket to check out.', 'เปิดตะกร้าเพื่อชำระเงิน'),
    );
  const rows = lines.map((line) => {
    const product = productOf(line);
    return markup`
      <label style="display:flex;align-items:center;gap:12px;font-weight:400">
        <img src="${productImageUrls(product, '')[0]}" alt="" width="48" height="48">
        <span style="flex:1">${product.title[language]}<small>${line.quantity} × ${inBaht(product.price)}</small></span>
        <input type="checkbox" name="product" value="${product.id}" style="width:22px;height:22px;accent-color:#f22643">
      </label>`;
  });
  const body = markup`
    <form style="margin-top:-12px">
      ${rows}
      <div style="position:sticky;bottom:0;margin:0 -16px;padding:12px 16px;border-top:1px solid #e8e8e8;background:#fff"><button style="margin:0">${say('Add to basket', 'เพิ่มลงตะกร้า')}</button></div>
    </form>`;
  return { title: say('Order again', 'สั่งซื้ออีกครั้ง'), body };
}

function reorder({ request, say }: Visit) {
  const bought = boughtBefore(request);
  if (!bought) throw new Refusal(401, 'Unauthorized');
  const { basket, lines } = bought;
  const chosen = lines.filter(({ productId }) => formOf(request).getAll('product').includes(productId));
  if (chosen.length === 0)
    return json({ warning: say('Choose at least one product.', 'กรุณาเลือกสินค้าอย่างน้อย 1 รายการ') });
  const refusals = chosen.map(({ productId, quantity }) =>
    setLine(basket, { productId, quantity: quantity + (basket.lines.get(productId) ?? 0) }),
  );
  if (refusals.every(Boolean)) throw new Refusal(409, 'Nothing could be added');
  return json({ next: `${request.url.pathname}?added` });
}

/** Redirects to the reorder page in the language of the customer's account, because the app opens a URL without a language. */
const toOwnLanguage: Route = {
  method: 'GET',
  path: '/sites/shopping/reorder',
  answer(request) {
    const customer = visitorOf(request);
    const language = customer && userDetails(customer).locale === 'EN' ? 'en' : 'th';
    return { status: 302, headers: { location: `/sites/shopping/${language}/reorder` }, body: '' };
  },
};

export const orderPages = [
  ...page('/:id/inquiry', inquiryPage, { site: '/sites/pay-now' }),
  ...page('/:id', paymentPage, { site: '/sites/pay-now', submit: takePayment }),
  ...page('/:number', trackingPage, { site: '/sites/tracking' }),
  toOwnLanguage,
  ...page('/reorder', reorderPage, { site: '/sites/shopping', submit: reorder }),
];
