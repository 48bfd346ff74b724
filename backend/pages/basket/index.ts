/*
 * Draws the basket page and carries out the requests that its script posts back. A first visit
 * gets the whole page. Each later POST first applies the changes for the signed-in customer and
 * then draws the view again, so the view shows the basket after the change. The reply also has a
 * list of messages, which the script passes to the app in order. The script posts to the page's
 * own address, so the query parameters for direct checkout and postcode stay in force.
 */
import { json, jsonBody, Refusal } from '../../core/replies';
import { findProduct } from '../../data/catalogue/products';
import type { Names } from '../../data/catalogue/types';
import type { Customer } from '../../data/customers';
import { addressesOf, addressOf, saveAddress } from '../../services/addresses/addressBook';
import { customerOfToken } from '../../services/auth';
import { type Basket, basketOf, moveToArea, packsFor, setLine } from '../../services/basket/baskets';
import { presentBasket, presentRefusal } from '../../services/basket/present';
import { createCheckout } from '../../services/checkout/checkouts';
import { activateCode } from '../../services/loyalty/codes';
import { defaultCardNumber } from '../../services/loyalty/members';
import { TILL_STYLES } from '../checkout/styles';
import { page, type Visit } from '../layout';
import { Markup, markup } from '../markup';
import { areaOf, type NewAddress } from './newAddress';
import { basketView, directView, header } from './view';

/**
 * The body of one POST. The script merges the selected address, every named input on the page and
 * the wish of the pressed button, and the button wins if names are equal. A typed code or a
 * selected address therefore arrives with unrelated taps too, and only flags such as `redeem`,
 * `isMoving` and `isSaving` make the server act on them.
 */
type Wish = {
  productId?: string;
  /** The change of the quantity, not the new quantity, so that two quick taps add two packs. */
  step?: number;
  addressId?: string;
  isMoving?: boolean;
  checkOut?: boolean;
  redeem?: boolean;
  code?: string;
  isSaving?: boolean;
} & Partial<NewAddress>;

/**
 * `.view` has no box of its own, so its children take part directly in the flex column of `main`,
 * and a child with `flex: 1` can fill the free height.
 */
const STYLES = new Markup(`<style>
main { display: flex; flex-direction: column; min-height: 100vh; }
.view { display: contents; }
.till select { margin: 0; }
.name { display: block; min-height: 0; margin: 0; padding: 0; border: 0; background: none; color: inherit; font-weight: 400; text-align: left; }
.stepper { display: flex; flex: none; align-items: center; justify-content: space-between; width: 100px; border-radius: 16px; background: #f4f4f4; font-weight: 600; }
.stepper button { width: 32px; min-height: 32px; margin: 0; padding: 0; border-radius: 50%; }
.till .entry { display: flex; justify-content: space-between; align-items: center; gap: 12px; width: 100%; min-height: 40px; margin: 0; padding: 0; border: 0; background: none; color: inherit; font-weight: 400; text-align: left; }
.entry strong { flex: none; }
.code { display: flex; gap: 8px; margin: 8px 0; }
.code input { flex: 1; min-width: 0; margin: 0; }
.code button { width: auto; margin: 0; padding: 0 20px; }
.new-address input { margin-top: 8px; }
.till .new-address p { margin: 8px 0; }
.till .nothing { display: grid; flex: 1; place-content: center; margin: 0; text-align: center; }
</style>`);

// The script of the basket page. It sends requests to the server, one after the other. Each reply contains the new content of
// the page, and messages for the app. The script replaces the content only after the customer has lifted the finger. Otherwise
// the button would disappear under the finger, and the tap would be lost.
const SCRIPT = new Markup(`<script>
let last = Promise.resolve();
let released = last;
addEventListener('pointerdown', () => {
  released = new Promise((end) => {
    for (const type of ['pointerup', 'pointercancel']) addEventListener(type, () => setTimeout(end), { once: true });
    setTimeout(end, 1000);
  });
});
async function send(wish) {
  const typed = Object.fromEntries([...document.querySelectorAll('input')].map(({ name, value }) => [name, value]));
  const body = JSON.stringify({ addressId: document.querySelector('select')?.value, ...typed, ...wish });
  const reply = await fetch(location.href, { method: 'POST', body });
  if (!reply.ok) throw new Error(reply.statusText);
  const { view, messages } = await reply.json();
  await released;
  const address = document.querySelector('.new-address');
  const focused = address?.contains(document.activeElement) && document.activeElement;
  document.querySelector('.view').innerHTML = view;
  // Keeps the old address form, because the customer may be typing in it.
  if (address) document.querySelector('.new-address')?.replaceWith(address);
  if (focused) focused.focus();
  for (const message of messages) tell(JSON.stringify(message));
}
function ask(wish) {
  last = last.then(() => send(wish)).catch(() => tell('{"type":"show_basket_error","error":"500"}'));
}
addEventListener('click', ({ target }) => {
  const button = target.closest('[data-ask]');
  if (button) ask(JSON.parse(button.dataset.ask));
});
addEventListener('change', () => ask({ isMoving: true }));
// On Android, the app's messages arrive at the document, not at the window.
for (const listener of [window, document])
  listener.addEventListener('message', ({ data }) => data === '{"type":"basket_content_updated"}' && ask({}));
ask({});
</script>`);

/** Returns the customer who is signed in. The page knows the customer only by a cookie that the app sets. */
const customerOf = ({ request }: Visit) =>
  customerOfToken(request.headers.cookie?.match(/(?:^|; *)basketIdToken=([^;]*)/)?.[1]);

const isDirect = ({ request }: Visit) => request.url.searchParams.get('isDirectCheckout') === 'true';

/**
 * An address that the customer selected wins. Otherwise the first saved address with the postcode
 * of the query is used, so `zipcode=10240` picks the first address in 10240. If neither exists,
 * the view gets no address id. Direct checkout needs a customer, so a visitor gets the basket view
 * even there.
 */
function viewOf(visit: Visit, addressId?: string, code?: string) {
  const customer = customerOf(visit);
  if (customer && isDirect(visit)) return directView(visit, customer);
  const zipCode = visit.request.url.searchParams.get('zipcode');
  const here = customer && addressesOf(customer).find(({ zip }) => zip === zipCode);
  return basketView(visit, customer, addressId ?? here?.id, code);
}

/**
 * `submit` finds this message by identity, so `redeemCode` must return this very object. A copy
 * with the same fields would not count as an accepted code.
 */
const CODE_ACCEPTED = { type: 'show_ecode_activation_success_toast' };

function redeemCode(code: string, customer: Customer, { language }: Visit) {
  try {
    activateCode(defaultCardNumber(customer) ?? '', code);
    return CODE_ACCEPTED;
  } catch (refusal) {
    // Only a refusal becomes a message for the app. Any other error goes on to the back end's
    // handler, which logs it and replies with 500.
    if (!(refusal instanceof Refusal)) throw refusal;
    // The cast isn't checked at run time. It relies on `activateCode` giving its refusals a code
    // and a text in each language.
    const { code: error, error: texts } = refusal.details as { code: string; error: Names };
    return { type: 'show_basket_error', error, message: texts[language] };
  }
}

/**
 * Returns the new quantity after a press on "+" or "−". If the basket contains more packs than are in stock, "−" sets the
 * quantity to the number in stock.
 */
function quantityAfter(basket: Basket, productId: string, step: number) {
  const held = basket.lines.get(productId) ?? 0;
  const product = findProduct(productId);
  // With 5 packs held and 3 available, a step of −1 gives min(4, 3) = 3. A step of +1 gives 6,
  // without a limit here, and `setLine` decides whether to refuse it.
  return step < 0 && product ? Math.min(held + step, packsFor(basket, product)) : held + step;
}

/** Adds the customer's first address. If a field is missing or invalid, returns an error message for the app. */
function addAddress({ firstName, lastName, mobile, address1 }: Wish, customer: Customer, visit: Visit) {
  const area = areaOf(visit);
  // The phone number must be a 0 and then 8 or 9 digits, so 9 or 10 digits in all. Spaces, dashes
  // or a country code with "+" fail. An empty field counts as missing.
  if (!area || !firstName || !lastName || !address1 || !/^0\d{8,9}$/.test(mobile ?? '')) {
    const message = visit.say(
      'Please enter your name, phone number and address.',
      'กรุณากรอกชื่อ เบอร์โทรศัพท์ และที่อยู่',
    );
    return [{ type: 'show_basket_error', message }];
  }
  // The four parts come from one area and not from typed fields, so the postcode and the ids
  // always belong together.
  const place = { province_id: area.pID, district_id: area.dID, subDistrict_id: area.sID, zip: area.z };
  saveAddress(customer, { firstName, lastName, mobile, address1, isDefault: true, ...place });
  return [];
}

/** Carries out a request from the page. Returns the messages for the app. */
function grant(wish: Wish, customer: Customer, visit: Visit) {
  const { productId, step = 0, addressId, isMoving, checkOut, redeem, code, isSaving } = wish;
  const basket = basketOf(customer);
  // The presenting functions get a copy of the request whose only header is the language of the
  // page, so their texts match the page.
  const request = { ...visit.request, headers: { 'x-app-language': visit.language } };
  const messages: object[] = isSaving ? addAddress(wish, customer, visit) : [];
  // Only a product that is already in the basket can change. A late tap on a line that has gone in
  // the meantime does nothing.
  if (productId && basket.lines.has(productId)) {
    const quantity = quantityAfter(basket, productId, step);
    // Unlike `activateCode`, this returns a refusal instead of throwing it, so the other parts of
    // the wish still run.
    const refusal = setLine(basket, { productId, quantity });
    const message = refusal && presentRefusal(refusal, request).description;
    if (refusal) messages.push({ type: 'show_basket_error', error: refusal.code, message });
    else if (quantity === 0)
      messages.push({
        type: 'show_basket_info_toast',
        message: visit.say('Product removed', 'นำสินค้าออกแล้ว'),
      });
  }
  if (redeem && code) messages.push(redeemCode(code, customer, visit));
  const address = addressId ? addressOf(customer, addressId) : undefined;
  if (isMoving && address) {
    moveToArea(basket, address.zip, address.subDistrict.id);
    messages.push({ type: 'update_zip_and_subdistrict', address });
  }
  // Comes after the changes to lines, codes and area, so the app receives the final state. It is
  // sent for every wish, which is why the script can ask for a plain refresh with an empty one.
  messages.push({ type: 'basket_refreshed', data: presentBasket(basket, request) });
  // Comes last, so the app has the current basket before it is told to leave for the checkout.
  if (checkOut)
    messages.push({ type: 'go_to_checkout', checkoutId: createCheckout(customer, { address }).id });
  return messages;
}

function submit(visit: Visit) {
  const customer = customerOf(visit);
  const wish = jsonBody<Wish>(visit.request);
  // Without a customer nothing is changed, and the reply has only the view for a visitor.
  const messages = customer ? grant(wish, customer, visit) : [];
  // An accepted code is not handed to the new view, while a refused or not yet redeemed one is
  // passed on.
  return json({
    messages,
    view: viewOf(visit, wish.addressId, messages.includes(CODE_ACCEPTED) ? '' : wish.code).text,
  });
}

function show(visit: Visit) {
  const title = isDirect(visit)
    ? visit.say('Choose an address', 'เลือกที่อยู่จัดส่ง')
    : visit.say('Basket', 'ตะกร้า');
  // The script replaces only what is inside `.view`. The header, the styles and the script itself
  // stay outside, so they survive each update.
  return {
    title,
    bodyClass: 'till',
    body: markup`${TILL_STYLES}${STYLES}<main>${header(visit, title)}<div class="view">${viewOf(visit)}</div></main>${SCRIPT}`,
  };
}

export const basketPages = page('', show, { site: '/sites/basket', submit });
