import { memory } from '../../core/state';
import { findProduct } from '../../data/catalogue/products';
import type { Product } from '../../data/catalogue/types';
import type { Bundle } from '../../data/loyalty/promotions';
import { cardsOf } from '../membership';
import { upchargeOf } from '../products/present';
import { bundlesMet, priceIn } from '../promotions/bundles';
import { type Basket, packsFor } from './baskets';

const ALCOHOL_MINIMUM_ML = 10_000;

const REASONS = {
  UNAVAILABLE_IN_KX9: 'Not available for this address',
  UNAVAILABLE_IN_KV1: 'Out of stock',
  ALCOHOL_PROHIBITED_PERIOD: 'Alcohol may not be sold today',
  EXPIRED_ALCOHOL_LICENSE: 'The alcohol licence has expired',
  ALCOHOL_LESS_THAN_REQUIRED_QUANTITY: 'Alcohol is sold from 10 litres an order',
};
type ReasonCode = keyof typeof REASONS;

const state = memory(() => ({ isDryDay: false }));

export function prohibitAlcohol() {
  state.isDryDay = true;
}

export const baht = (amount: number) => Math.round(amount * 100) / 100;
export const sum = <Item>(items: readonly Item[], share: (item: Item) => number) =>
  baht(items.reduce((total, item) => total + share(item), 0));

/** The volume of an alcoholic drink in one pack. 0 for other products. */
export function millilitresOf({ traits, content, units }: Product) {
  const [amount, unit] = content.split(' ');
  return traits.has('alcohol') ? Number(amount) * (unit === 'L' ? 1000 : 1) * units : 0;
}

function tierPriceOf({ tiers, price, traits, packKg }: Product, quantity: number) {
  const reached = traits.has('weighed') ? quantity * packKg : quantity;
  return tiers.findLast((tier) => reached >= tier.quantity)?.price ?? price;
}

function priceLine(product: Product, quantity: number) {
  const upcharge = upchargeOf(product);
  const percentage = upcharge && quantity >= upcharge.minimumThreshold ? upcharge.percentage : 0;
  const unitPrice = baht(tierPriceOf(product, quantity) * (1 + percentage / 100));
  return {
    product,
    quantity,
    unitPrice,
    isUpchargeApplied: percentage > 0,
    total: baht(unitPrice * quantity),
    /** The total before discounts. Lines with an upcharge get no discounts. */
    originalTotal: baht((percentage > 0 ? unitPrice : product.originPrice) * quantity),
  };
}

function withBundle<Line extends ReturnType<typeof priceLine>>(line: Line, bundle?: Bundle) {
  const unitPrice = bundle ? baht(priceIn(bundle, line.unitPrice)) : line.unitPrice;
  const total = baht(unitPrice * line.quantity);
  return { ...line, unitPrice, total, bundle, bundleSaving: baht(line.total - total) };
}

function alcoholReason({ customer }: Basket, millilitres: number): ReasonCode | undefined {
  const expiry = customer && cardsOf(customer).find((card) => card.isDefault)?.alcoholExpiryDate;
  if (state.isDryDay) return 'ALCOHOL_PROHIBITED_PERIOD';
  if (expiry && Date.parse(expiry) < Date.now()) return 'EXPIRED_ALCOHOL_LICENSE';
  if (millilitres < ALCOHOL_MINIMUM_ML) return 'ALCOHOL_LESS_THAN_REQUIRED_QUANTITY';
}

const absenceOf = ({ storeCodes }: Basket, { traits }: Product): ReasonCode =>
  storeCodes.length === 0 || traits.has('withdrawn') ? 'UNAVAILABLE_IN_KX9' : 'UNAVAILABLE_IN_KV1';

/** Prices all lines, in the order in which they were added. Lines that can't be bought have an `unavailableReason`. */
export function priceLines(basket: Basket) {
  const lines = [...basket.lines].flatMap(([id, quantity]) => {
    const product = findProduct(id);
    return product ? [{ ...priceLine(product, quantity), inStock: packsFor(basket, product) }] : [];
  });
  const millilitres = sum(lines, (line) =>
    line.inStock > 0 ? millilitresOf(line.product) * line.quantity : 0,
  );
  const forAlcohol = alcoholReason(basket, millilitres);
  const judged = lines.map((line) => {
    const code: ReasonCode | false | undefined =
      line.inStock > 0 ? line.product.traits.has('alcohol') && forAlcohol : absenceOf(basket, line.product);
    return { ...line, unavailableReason: code ? { code, message: REASONS[code] } : null };
  });
  const met = bundlesMet(judged.filter((line) => !line.unavailableReason));
  return judged.map((line) =>
    withBundle(line, line.unavailableReason ? undefined : met.get(line.product.id)),
  );
}

export type PricedLine = ReturnType<typeof priceLines>[number];
