import type { Request } from '../../core/types';
import { findProduct } from '../../data/catalogue/products';
import type { Names, Product } from '../../data/catalogue/types';
import { languageOf, presentProduct } from '../products/present';
import { type Basket, type LineRefusal, packsFor } from './baskets';

const FREE_SHIPPING_FROM = 1000;
const SHIPPING_FEE = 99;
const BAHT_PER_POINT_EARNED = 100;

/** A point takes one baht off. */
const VOUCHERS = new Map([
  ['SAVE50', { amount: 50, minimum: 500 }],
  ['SAVE200', { amount: 200, minimum: 3000 }],
]);

const REFUSAL_TEXTS: Record<string, Names> = {
  INVALID_PRODUCT: { en: 'This product is no longer sold.', th: 'สินค้านี้ไม่มีจำหน่ายแล้ว' },
  INVALID_PRODUCT_QUANTITY: { en: 'We do not have that many in stock.', th: 'สินค้าในสต็อกมีไม่เพียงพอ' },
  INVALID_STORE_CODE: { en: 'This store cannot take orders.', th: 'สาขานี้ไม่สามารถรับคำสั่งซื้อได้' },
  OUT_OF_DELIVERY_ZONE: { en: 'We do not deliver to your area.', th: 'ที่อยู่ของคุณอยู่นอกพื้นที่จัดส่ง' },
  ITEMS_MORE_THAN_THRESHOLD: { en: 'Your basket is full.', th: 'ตะกร้าของคุณเต็มแล้ว' },
  QUANTITY_MORE_THAN_MAX_ALLOWED: {
    en: 'You can order up to # of this product.',
    th: 'สั่งซื้อสินค้านี้ได้สูงสุด # ชิ้น',
  },
};

const languageFor = ({ headers }: Request) => languageOf(headers['x-app-language']);
const baht = (amount: number) => Math.round(amount * 100) / 100;
const sum = <Item>(items: readonly Item[], share: (item: Item) => number) =>
  baht(items.reduce((total, item) => total + share(item), 0));

export const presentRefusal = (refusal: LineRefusal, request: Request) => ({
  ...refusal,
  description: REFUSAL_TEXTS[refusal.code]?.[languageFor(request)].replace(
    '#',
    String(refusal.remainingQuantity),
  ),
});

function unitPriceOf({ tiers, price, traits, packKg }: Product, quantity: number) {
  const reached = traits.has('weighed') ? quantity * packKg : quantity;
  return tiers.findLast((tier) => reached >= tier.quantity)?.price ?? price;
}

function presentLine(basket: Basket, product: Product, quantity: number, request: Request) {
  const shown = presentProduct(
    product,
    { storeCodes: basket.storeCodes, lang: languageFor(request) },
    request.url.origin,
  );
  const unitPrice = unitPriceOf(product, quantity);
  const millilitres = product.traits.has('alcohol') && product.content.match(/^(\d+) ml/)?.[1];
  return {
    ...shown,
    quantitySetByUser: quantity,
    promotedPrice: unitPrice,
    promotion: {
      unitPriceAfterPromotion: unitPrice,
      discountAmount: baht((product.price - unitPrice) * quantity),
      expectedPromotedPrice: baht(unitPrice * quantity),
    },
    customAttributesForShopifyCheckoutFE: [{ key: 'store_code', value: shown.variants[0].storeCode }],
    weightedFreshPricePerUnit: shown.isWeightedFresh ? baht(product.price / product.packKg) : null,
    upchargePercentage: shown.upcharge?.percentage,
    upchargeMinimumThreshold: shown.upcharge?.minimumThreshold,
    isUpchargeApplied: false,
    categoryIds: product.categories.map(({ id }) => id),
    badges: [],
    metafields: millilitres ? [{ key: 'volume', value: String(Number(millilitres) * product.units) }] : [],
    unavailableReason:
      packsFor(basket, product) > 0
        ? null
        : { code: 'UNAVAILABLE_IN_KX9', message: 'Not available for this address' },
  };
}

type Line = ReturnType<typeof presentLine>;

/** Every line, also those that can't be bought here. */
export const presentLines = (basket: Basket, request: Request) =>
  [...basket.lines].flatMap(([id, quantity]) => {
    const product = findProduct(id);
    return product ? [presentLine(basket, product, quantity, request)] : [];
  });

const priceOf = (lines: readonly Line[]) => sum(lines, (line) => line.promotion.expectedPromotedPrice);
const shipsItself = ({ sellerDetails }: Line) => !sellerDetails.fulfilledByPlatform;

/** A row for the retailer's own delivery and one for each seller who ships. */
function breakdownOf(lines: readonly Line[]) {
  const shopOf = (line: Line) => (shipsItself(line) ? line.sellerDetails.shopId : 0);
  return [...new Set(lines.map(shopOf))].map((shopId) => {
    const own = lines.filter((line) => shopOf(line) === shopId);
    const seller = own.find(shipsItself);
    const subtotal = priceOf(own);
    const ownFee = subtotal < FREE_SHIPPING_FROM ? SHIPPING_FEE : 0;
    return {
      shopId: String(shopId),
      subtotal,
      shippingFee: seller?.shippingInfo[0]?.shippingPrice ?? ownFee,
      is3PSeller: Boolean(seller),
      shopName: seller?.sellerDetails.shopName ?? 'Tovak',
      marketplaceType: seller?.sellerDetails.marketplaceType ?? null,
      dropShippingCarrier: null,
    };
  });
}

function reductionOf({ voucherId, loyaltyPoints }: Basket, subtotal: number) {
  const refused = (code: string, message: string) => ({
    amount: 0,
    error: { hasError: true, code, message },
  });
  const voucher = VOUCHERS.get(voucherId.toUpperCase());
  if (voucherId && !voucher) return refused('01', 'This voucher does not exist');
  if (voucher && subtotal < voucher.minimum)
    return refused('02', `This voucher needs an order of ${voucher.minimum} baht`);
  const amount = (voucher?.amount ?? 0) + loyaltyPoints;
  if (amount > subtotal) return refused('07', 'The points are worth more than the order');
  return { amount, error: { hasError: false, code: '', message: '' } };
}

export function presentBasket(basket: Basket, request: Request) {
  const lines = presentLines(basket, request);
  const basketItems = lines.filter((line) => !line.unavailableReason);
  const subtotal = priceOf(basketItems);
  const totalOriginalPrice = sum(basketItems, (line) => line.originPrice * line.quantitySetByUser);
  const { amount, error } = reductionOf(basket, subtotal);
  const priceBreakdown = breakdownOf(basketItems);
  const shippingFee = sum(priceBreakdown, (row) => (row.is3PSeller ? 0 : row.shippingFee));
  const shippingFee3P = sum(priceBreakdown, (row) => (row.is3PSeller ? row.shippingFee : 0));
  return {
    id: basket.id,
    deviceId: basket.deviceId,
    shopifyId: '',
    isTovakUser: false,
    basketItems,
    unavailableItems: lines.filter((line) => line.unavailableReason),
    voucherId: basket.voucherId,
    loyaltyPoints: basket.loyaltyPoints,
    error,
    estimatedPointsReceive: Math.floor(subtotal / BAHT_PER_POINT_EARNED),
    estimatedPointsDetails: [],
    skuBasedPromotions: [],
    advancedPromotions: [],
    minimumSpend: 0,
    freeShippingValue: FREE_SHIPPING_FROM,
    shippingFee,
    shippingFeeRules: [],
    shippingRule: {
      shippingRanges: [{ from: 0, to: FREE_SHIPPING_FROM, value: SHIPPING_FEE }],
      minimumBasket: 0,
    },
    prices: {
      totalOriginalPrice,
      roundedDiscountAmount: baht(totalOriginalPrice - subtotal),
      roundedVoucherDiscountAmount: amount,
      totalDisplayPricePostVoucher: baht(subtotal - amount),
      shippingFee,
      shippingFee3P,
      totalFinalPriceToPay: baht(subtotal - amount + shippingFee + shippingFee3P),
      priceBreakdown,
    },
  };
}
