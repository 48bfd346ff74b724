import type { Customer } from '../../data/customers';
import { productImageUrls } from '../../pictures/addresses';
import { type Address, addressesOf } from '../../services/addresses/addressBook';
import { basketOf } from '../../services/basket/baskets';
import type { PricedLine } from '../../services/basket/lines';
import { MINIMUM_SPEND, priceBasket } from '../../services/basket/prices';
import { totalsSection } from '../checkout/sections';
import { money } from '../checkout/visit';
import type { Visit } from '../layout';
import { markup } from '../markup';
import { asks, tellsApp } from './buttons';
import { loyaltySection } from './loyalty';
import { newAddress } from './newAddress';

/** The page's header. The header stays when a reply replaces the content below it, so that a tap on "Close" always works. */
export const header = ({ say }: Visit, title: string) => markup`<header class="row">
  <div><h1>${title}</h1></div>
  <button aria-label="${say('Close', 'ปิด')}" ${tellsApp({ type: 'CLOSE_BASKET_DRAWER' })}>×</button>
</header>`;

const nameOf = ({ company, firstName, lastName }: Address) => company || `${firstName} ${lastName}`;

function placeOf({ language }: Visit, { subDistrict, zip }: Address) {
  return `${language === 'en' ? subDistrict.nameEn : subDistrict.nameTh} ${zip}`;
}

function lineView(
  { say, language, request }: Visit,
  { product, quantity, total, inStock, unavailableReason }: PricedLine,
) {
  const title = product.title[language];
  const stepper = (step: number, label: string, sign: string) =>
    markup`<button aria-label="${label} ${title}" ${asks({ productId: product.id, step })}>${sign}</button>`;
  const isShort = !unavailableReason && quantity > inStock;
  return markup`<div class="row item">
    <img alt="" src="${productImageUrls(product, request.url.origin)[0]}">
    <div>
      <button class="name" ${tellsApp({ type: 'go_to_pdp', productId: product.id })}>${title}</button>
      ${unavailableReason ? markup`<small>${say('Not available', 'ไม่พร้อมจำหน่าย')}</small>` : markup`<strong>${money(total)}</strong>`}
      ${isShort && markup`<small>${say(`Only ${inStock} left`, `เหลือเพียง ${inStock} ชิ้น`)}</small>`}
    </div>
    <span class="stepper">
      ${stepper(-1, say('Fewer', 'ลด'), '−')}${quantity}${stepper(1, say('More', 'เพิ่ม'), '+')}
    </span>
  </div>`;
}

function addressChoice(visit: Visit, customer: Customer, addressId?: string) {
  const addresses = addressesOf(customer);
  const title = visit.say('Deliver to', 'จัดส่งที่');
  if (addresses.length === 0) return newAddress(visit);
  return markup`<section><h2>${title}</h2><select aria-label="${title}">${addresses.map(
    (address) =>
      markup`<option value="${address.id}" ${address.id === addressId && 'selected'}>${nameOf(address)}, ${placeOf(visit, address)}</option>`,
  )}</select></section>`;
}

export function basketView(visit: Visit, customer: Customer | undefined, addressId?: string, code?: string) {
  const { say, language } = visit;
  if (!customer || basketOf(customer).lines.size === 0)
    return markup`<section class="nothing">
      <h2>${say('Your basket is empty', 'ยังไม่มีสินค้าในตะกร้า')}</h2>
      <button ${tellsApp({ type: 'GO_TO_HOME_PAGE' })}>${say('Continue shopping', 'เลือกซื้อสินค้าต่อ')}</button>
    </section>`;

  const prices = priceBasket(basketOf(customer));
  const group = (title: string, lines: readonly PricedLine[]) =>
    lines.length > 0 &&
    markup`<section><h2>${title}</h2>${lines.map((line) => lineView(visit, line))}</section>`;
  const minimum = say(`Minimum order ${money(MINIMUM_SPEND)}`, `สั่งซื้อขั้นต่ำ ${money(MINIMUM_SPEND)}`);
  return markup`${addressChoice(visit, customer, addressId)}
    ${group(say('Not ready to purchase', 'ยังสั่งซื้อไม่ได้'), prices.unavailableLines)}
    ${prices.shops.map(({ name, lines }) => group(name[language], lines))}
    ${prices.lines.length > 0 && loyaltySection(visit, prices, code)}
    ${prices.lines.length > 0 && totalsSection(visit, prices)}
    <footer class="row">
      <div><small>${prices.isBelowMinimum ? minimum : say('Total', 'ยอดรวม')}</small><strong data-testid="basket_total">${money(prices.total)}</strong></div>
      <button ${asks({ checkOut: true })} ${(prices.isBelowMinimum || prices.lines.length === 0) && 'disabled'}>${say('Check out', 'ชำระเงิน')}</button>
    </footer>`;
}

/** The page for buying a single product directly. The customer only chooses the delivery address here. */
export function directView(visit: Visit, customer: Customer) {
  const addresses = addressesOf(customer);
  if (addresses.length === 0) return newAddress(visit) || markup``;
  return markup`<section>${addresses.map(
    (address) => markup`<button class="choice" ${tellsApp({ type: 'direct_checkout', address })}>
      <span><strong>${nameOf(address)}</strong><small>${address.address1}, ${placeOf(visit, address)}</small></span>
    </button>`,
  )}</section>`;
}
