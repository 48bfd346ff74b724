import { deliveryDaysOf } from '../../data/catalogue/delivery';
import { productImageUrls } from '../../pictures/addresses';
import type { PricedBasket } from '../../services/basket/prices';
import { type Checkout, isExpress, isServed } from '../../services/checkout/checkouts';
import { plansFor } from '../../services/checkout/pay';
import { deliverySlots, slotOf } from '../../services/checkout/slots';
import { tells, type Visit } from '../layout';
import { markup } from '../markup';
import { icon } from './styles';
import { money } from './visit';

export function addressSection({ say, language }: Visit, checkout: Checkout) {
  const { address } = checkout;
  const heading = markup`<h2>${say('Delivery address', 'ที่อยู่จัดส่ง')}</h2>`;
  if (!address)
    return markup`<section>${heading}<p class="note">${say('Add a delivery address before you check out.', 'กรุณาเพิ่มที่อยู่จัดส่งก่อนชำระเงิน')}</p></section>`;

  const { id, zip, subDistrict, district, province } = address;
  const areas = [subDistrict, district, province].map((area) =>
    language === 'en' ? area.nameEn : area.nameTh,
  );
  const move = tells('CHANGE_ZIP_CODE_AND_SUBDISTRICT', {
    id,
    zipCode: zip,
    subdistrict: subDistrict.nameTh,
  });
  return markup`<section>${heading}
    <div class="row place">${icon('pin')}<div>
      <strong>${address.company || `${address.firstName} ${address.lastName}`}</strong>
      <p>${[address.address1, address.address2, ...areas].filter(Boolean).join(', ')} ${zip}</p>
      <small>${address.firstName} ${address.lastName} · ${address.mobile.replace(/^(\d{3})(\d{3})/, '$1 $2 ')}</small>
      ${address.deliveryInstructions && markup`<small>“${address.deliveryInstructions}”</small>`}
    </div></div>
    <button class="link" ${tells('CHANGE_ZIP_CODE')}>${say('Deliver to another area', 'จัดส่งไปพื้นที่อื่น')}</button>
    ${
      !isServed(checkout) &&
      markup`<p class="note">${say('Your basket was filled for another delivery area.', 'ตะกร้าของคุณเป็นของพื้นที่จัดส่งอื่น')}</p>
      <button class="quiet" ${move}>${say('Shop for this address', 'เลือกซื้อสำหรับที่อยู่นี้')}</button>`
    }
  </section>`;
}

export function slotSection({ say, language }: Visit, checkout: Checkout) {
  const days = deliverySlots(checkout);
  const chosen = slotOf(checkout);
  const near = [say('Today', 'วันนี้'), say('Tomorrow', 'พรุ่งนี้')];
  const dated = (noon: number, parts: Intl.DateTimeFormatOptions) =>
    new Date(noon).toLocaleDateString(language === 'en' ? 'en-GB' : 'th-TH', {
      ...parts,
      timeZone: 'Asia/Bangkok',
    });
  return markup`<section><h2>${say('Delivery time', 'เวลาจัดส่ง')}</h2>
    <div class="chips">${days.map(
      ({
        day,
        ahead,
        noon,
      }) => markup`<label><input type="radio" name="day" value="${day}" ${!!chosen?.id.startsWith(day) && 'checked'}>
        ${near[ahead] ?? dated(noon, { weekday: 'long' })}<small>${dated(noon, { day: 'numeric', month: 'short' })}</small></label>`,
    )}</div>
    ${days.map(
      ({ slots }) =>
        markup`<div class="chips hours">${slots.map(
          ({ id, hours }) =>
            markup`<label><input type="radio" name="slot" value="${id}" ${id === chosen?.id && 'checked'}>${hours}</label>`,
        )}</div>`,
    )}
  </section>`;
}

export function itemsSection({ say, language, request }: Visit, { shops, lines }: PricedBasket) {
  function daysOf(shipped: PricedBasket['lines']) {
    const [first, last] = deliveryDaysOf(shipped.map(({ product }) => product));
    return say(` in ${first} to ${last} days`, ` ภายใน ${first}–${last} วัน`);
  }
  return markup`<section><h2>${say('Your order', 'รายการสินค้า')} (${lines.length})</h2>${shops.map(
    (
      shop,
    ) => markup`<small class="shop">${say('Delivered by', 'จัดส่งโดย')} ${shop.name[language]}${!!shop.seller && !shop.seller.carrier && daysOf(shop.lines)}</small>
      ${shop.lines.map(
        ({ product, quantity, unitPrice, total }) => markup`<div class="row item">
          <img alt="" src="${productImageUrls(product, request.url.origin)[0]}">
          <div>${product.title[language]}<small>${quantity} × ${money(unitPrice)}</small></div>
          <strong class="amount">${money(total)}</strong>
        </div>`,
      )}`,
  )}</section>`;
}

export function waysSection({ say }: Visit, checkout: Checkout) {
  const banks = plansFor(checkout);
  const way = (
    value: string,
    picture: Parameters<typeof icon>[0],
    name: string,
    hint: string,
    isFirst = false,
  ) =>
    markup`<label class="row way">${icon(picture)}<div>${name}<small>${hint}</small></div><input type="radio" name="way" value="${value}" ${isFirst && 'checked'}></label>`;

  const ways = banks.length
    ? markup`${way('card', 'months', say('Installment plan', 'ผ่อนชำระ'), say('Monthly, on your credit card', 'ผ่อนรายเดือนผ่านบัตรเครดิต'), true)}
      <select name="plan" aria-label="${say('Bank and months', 'ธนาคารและจำนวนเดือน')}">${banks.map(
        ({ bank, plans }) =>
          markup`<optgroup label="${bank}">${plans.map(
            (plan) =>
              markup`<option value="${plan.id}">${money(plan.monthlyAmount)} × ${plan.monthlyInstallmentPeriod} ${say('months', 'เดือน')} · ${bank}</option>`,
          )}</optgroup>`,
      )}</select>`
    : [
        way(
          'card',
          'card',
          say('Credit or debit card', 'บัตรเครดิตหรือเดบิต'),
          say('Pay on the next page', 'ชำระในหน้าถัดไป'),
          true,
        ),
        // Express orders can't be paid by QR code: the payment could arrive hours later, but express goods are delivered at
        // once.
        !isExpress(checkout) &&
          way(
            'qr',
            'code',
            say('QR code', 'คิวอาร์โค้ด'),
            say('Pay in your bank app within 4 hours', 'ชำระผ่านแอปธนาคารภายใน 4 ชั่วโมง'),
          ),
        way(
          'wallet',
          'wallet',
          say('Wallet', 'วอลเล็ต'),
          say('Paid at once from your balance', 'ตัดจากยอดเงินคงเหลือทันที'),
        ),
        way(
          'door',
          'cash',
          say('Pay on delivery', 'ชำระเงินปลายทาง'),
          say('Pay the driver when it arrives', 'ชำระกับพนักงานเมื่อได้รับสินค้า'),
        ),
      ];
  return markup`<section><h2>${say('Payment method', 'วิธีชำระเงิน')}</h2>${ways}</section>`;
}

export function totalsSection({ say }: Visit, prices: PricedBasket) {
  const { originalTotal, discount, reduction, pointsUsed, voucherId, shippingFee, total, pointsEarned } =
    prices;
  const row = (name: string, amount: string, look = '') =>
    markup`<div class="sum"><span>${name}</span><span class="amount ${look}">${amount}</span></div>`;
  const less = (name: string, amount: number) => amount > 0 && row(name, `−${money(amount)}`, 'good');

  return markup`<section><h2>${say('Summary', 'สรุปยอด')}</h2>
    ${row(say('Items', 'ราคาสินค้า'), money(originalTotal))}
    ${less(say('Discounts', 'ส่วนลด'), discount)}
    ${less(pointsUsed ? say(`${pointsUsed} points`, `ใช้ ${pointsUsed} พอยท์`) : say(`Voucher ${voucherId}`, `คูปอง ${voucherId}`), reduction)}
    ${row(say('Delivery', 'ค่าจัดส่ง'), shippingFee ? money(shippingFee) : say('Free', 'ฟรี'), shippingFee ? '' : 'good')}
    <div class="sum all"><span>${say('Total, VAT included', 'ยอดรวม (รวมภาษี)')}</span><span class="amount">${money(total)}</span></div>
    ${pointsEarned > 0 && markup`<p class="note">${say(`Members earn ${pointsEarned} ${pointsEarned === 1 ? 'point' : 'points'} on delivery.`, `สมาชิกรับ ${pointsEarned} พอยท์เมื่อได้รับสินค้า`)}</p>`}
  </section>`;
}
