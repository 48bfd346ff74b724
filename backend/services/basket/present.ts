import type { Request } from '../../core/types';
import type { Names } from '../../data/catalogue/types';
import { languageOf, presentProduct } from '../products/present';
import type { Basket, LineRefusal } from './baskets';
import { baht, millilitresOf, type PricedLine, priceLines, sum } from './lines';
import { FEE_RANGES, FREE_SHIPPING_FROM, MINIMUM_SPEND, type PricedBasket, priceBasket } from './prices';
import { pointsOf, type ReductionRefusal, voucherIdOf } from './reductions';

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

export const presentRefusal = (refusal: LineRefusal, request: Request) => ({
  ...refusal,
  description: REFUSAL_TEXTS[refusal.code]?.[languageFor(request)].replace(
    '#',
    String(refusal.remainingQuantity),
  ),
});

function presentLine({ storeCodes }: Basket, line: PricedLine, request: Request) {
  const { product, quantity, unitPrice, isUpchargeApplied } = line;
  const shown = presentProduct(product, { storeCodes, lang: languageFor(request) }, request.url.origin);
  const millilitres = millilitresOf(product);
  // If the basket has no store, only products from a partner's own store have a store code.
  const storeCode = storeCodes.length > 0 ? shown.variants[0].storeCode : (product.seller?.storeCode ?? '');
  return {
    ...shown,
    variants: [{ ...shown.variants[0], storeCode }],
    ...(isUpchargeApplied && { originPrice: product.price, displayPrice: unitPrice }),
    quantitySetByUser: quantity,
    promotedPrice: unitPrice,
    promotion: {
      unitPriceAfterPromotion: unitPrice,
      discountAmount: baht(line.originalTotal - line.total),
      expectedPromotedPrice: line.total,
    },
    customAttributesForShopifyCheckoutFE: [{ key: 'store_code', value: storeCode }],
    weightedFreshPricePerUnit: shown.isWeightedFresh ? baht(unitPrice / product.packKg) : null,
    upchargePercentage: shown.upcharge?.percentage,
    upchargeMinimumThreshold: shown.upcharge?.minimumThreshold,
    isUpchargeApplied,
    categoryIds: product.categories.map(({ id }) => id),
    badges: [],
    metafields: millilitres ? [{ key: 'volume', value: String(millilitres) }] : [],
    unavailableReason: line.unavailableReason,
  };
}

/** All lines, including those that can't be bought at the basket's stores. */
export const presentLines = (basket: Basket, request: Request) =>
  priceLines(basket).map((line) => presentLine(basket, line, request));

export const presentPromotions = ({ lines, earnings, pointsEarned }: PricedBasket, request: Request) => ({
  ...earnings,
  estimatedPointsReceive: pointsEarned,
  advancedPromotions: [...new Set(lines.flatMap(({ bundle }) => bundle ?? []))].map((bundle) => ({
    simplePromotionId: null,
    complexPromotionId: bundle.id,
    description: bundle.title[languageFor(request)],
    discount: sum(lines, (line) => (line.bundle === bundle ? line.bundleSaving : 0)),
  })),
});

/** Returns the basket with its prices. `refusal` is set if the request contained a voucher or points that were refused. */
export function presentBasket(basket: Basket, request: Request, refusal?: ReductionRefusal) {
  const priced = priceBasket(basket);
  const language = languageFor(request);
  const present = (line: PricedLine) => presentLine(basket, line, request);
  const points = pointsOf(basket);
  return {
    id: basket.id,
    deviceId: basket.deviceId,
    shopifyId: '',
    isTovakUser: points !== undefined,
    availableLoyaltyPoints: points ?? 0,
    basketItems: priced.lines.map(present),
    unavailableItems: priced.unavailableLines.map(present),
    voucherId: voucherIdOf(priced),
    loyaltyPoints: priced.pointsUsed,
    error: {
      hasError: Boolean(refusal),
      code: refusal?.code ?? '',
      message: refusal?.message[language] ?? '',
    },
    ...presentPromotions(priced, request),
    minimumSpend: MINIMUM_SPEND,
    freeShippingValue: FREE_SHIPPING_FROM,
    shippingFee: priced.shippingFee,
    shippingFeeRules: [],
    shippingRule: { shippingRanges: FEE_RANGES, minimumBasket: MINIMUM_SPEND },
    prices: {
      totalOriginalPrice: priced.originalTotal,
      roundedDiscountAmount: priced.discount,
      roundedVoucherDiscountAmount: priced.reduction,
      totalDisplayPricePostVoucher: baht(priced.subtotal - priced.reduction),
      shippingFee: priced.shippingFee,
      shippingFee3P: priced.partnerFee,
      totalFinalPriceToPay: priced.total,
      priceBreakdown: priced.shops.map(({ seller, name, subtotal, shippingFee }) => ({
        shopId: String(seller?.shopId ?? 0),
        shopName: name[language],
        subtotal,
        shippingFee,
        is3PSeller: Boolean(seller),
        marketplaceType: seller?.marketplaceType ?? null,
        dropShippingCarrier: seller?.carrier ?? null,
      })),
    },
  };
}
