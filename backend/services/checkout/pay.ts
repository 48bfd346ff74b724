import { takeStock } from '../../data/catalogue/stock';
import type { Trait } from '../../data/catalogue/types';
import type { Customer } from '../../data/customers';
import type { Address } from '../addresses/addressBook';
import { bareId, basketOf, emptyBasket, type LineInput } from '../basket/baskets';
import { baht } from '../basket/lines';
import { voucherIdOf } from '../basket/reductions';
import { releaseReservation } from '../basket/reservations';
import { balanceOf } from '../loyalty/ledger';
import { defaultCardNumber } from '../loyalty/members';
import { bookPurchase } from '../loyalty/purchases';
import { cardsOf } from '../membership';
import { ordersNamed, placeOrder } from '../orders/book';
import type { Purchase } from '../orders/purchase';
import { banks } from '../products/installmentPlans';
import { basketFor, type Checkout, isExpress, isServed, pricesOf } from './checkouts';
import { hasMissedSlot, slotOf } from './slots';

/**
 * The instalment plans of each bank. Empty unless this is a direct checkout and all its products can be paid in instalments.
 */
export function plansFor(checkout: Checkout) {
  const { lines, total } = pricesOf(checkout);
  const allAre = (...traits: Trait[]) =>
    lines.every(({ product }) => traits.some((trait) => product.traits.has(trait)));
  if (!checkout.lines || !allAre('instalments', 'interestfree')) return [];

  return banks.map(([bank, shortName, rate, periods]) => {
    const interestRate = allAre('interestfree') ? 0 : rate;
    const plans = periods
      .toSorted((one, other) => one - other)
      .map((months) => ({
        id: `${shortName}-${months}`,
        interestRate,
        interestType: 'flat',
        monthlyInstallmentPeriod: months,
        monthlyAmount: baht(total / months + (total * interestRate) / 100),
      }));
    return { bank, plans };
  });
}

export const findPlan = (checkout: Checkout, id: string | null) =>
  plansFor(checkout)
    .flatMap(({ plans }) => plans)
    .find((plan) => plan.id === id);

const orderAddress = ({ province, district, subDistrict, mobile, ...address }: Address) => ({
  ...address,
  phone: mobile,
  subDistrictId: subDistrict.id,
});

const cardFor = ({ customer, memberCardId }: Checkout) =>
  cardsOf(customer).find(({ id }) => id === memberCardId)?.cardNumber ?? defaultCardNumber(customer);

/** Whether the checkout uses more points than its member card has, for example because the customer has switched cards. */
export function lacksPoints(checkout: Checkout) {
  const cardNumber = cardFor(checkout);
  return !checkout.orderName && pricesOf(checkout).pointsUsed > (cardNumber ? balanceOf(cardNumber) : 0);
}

/**
 * Removes the bought quantity of a product from the basket. Packs that a colleague of the customer has added to the shared
 * basket meanwhile stay in it.
 */
function takeFromBasket(customer: Customer, { productId, quantity }: LineInput) {
  const { lines } = basketOf(customer);
  const id = bareId(productId);
  const left = (lines.get(id) ?? 0) - quantity;
  if (left > 0) lines.set(id, left);
  else lines.delete(id);
}

/**
 * Places the order and returns its name. If it was already placed, returns the same name. Returns undefined if the goods, the
 * points or the delivery time are no longer available, or if the total has changed.
 */
export function completeCheckout(checkout: Checkout, paying: Pick<Purchase, 'payment' | 'instalmentPlan'>) {
  if (checkout.orderName) return checkout.orderName;
  const { customer, address } = checkout;
  const { storeCodes } = basketFor(checkout);
  const prices = pricesOf(checkout);
  const { lines, shops, reduction } = prices;
  if (!address || !isServed(checkout) || lines.length === 0 || prices.isBelowMinimum) return undefined;
  if (prices.total !== checkout.shownTotal || lacksPoints(checkout) || hasMissedSlot(checkout))
    return undefined;
  if (!takeStock(lines, storeCodes)) return undefined;

  const slot = slotOf(checkout);
  const cardNumber = cardFor(checkout);
  const { taxId, branchId, ...deliveryAddress } = orderAddress(address);
  const { orderName } = placeOrder({
    ...paying,
    customer,
    checkoutId: checkout.id,
    lines: lines.map(({ product, quantity, unitPrice }) => ({ productId: product.id, quantity, unitPrice })),
    shipping: shops.map(({ seller, shippingFee }) => ({ shopId: String(seller?.shopId ?? 0), shippingFee })),
    voucher: reduction > 0 ? { code: voucherIdOf(prices), amount: reduction } : undefined,
    earnings: cardNumber ? prices.earnings.estimatedPointsDetails : [],
    address: deliveryAddress,
    billingAddress: { ...deliveryAddress, taxId, branchId },
    storeCode: storeCodes[0],
    isExpress: isExpress(checkout),
    slot: slot && { from: slot.from, to: slot.to },
  });
  if (cardNumber) bookPurchase(cardNumber, ordersNamed(orderName, customer), prices);
  releaseReservation(customer);

  if (!checkout.lines) emptyBasket(basketOf(customer));
  for (const line of checkout.lines ?? []) takeFromBasket(customer, line);
  checkout.orderName = orderName;
  return orderName;
}
