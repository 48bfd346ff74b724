import {
  brandCollection,
  type Collection,
  collectionsOf,
  productsOfCollection,
} from '../../data/catalogue/collections';
import { arrivesIn24Hours, deliveryOf, describeDelivery } from '../../data/catalogue/delivery';
import { descriptionOf, storageOf } from '../../data/catalogue/descriptions';
import { stockOf } from '../../data/catalogue/stock';
import type { Language, Product } from '../../data/catalogue/types';
import { POINTS_TERMS } from '../../data/loyalty/promotions';
import { brandLogoUrl, labelUrl, productImageUrls } from '../../pictures/addresses';
import { atHour, DAY_MS, iso } from '../orders/purchase';

/** The arguments of a query that describe the customer and their stores. */
export type Shopper = {
  storeCodes?: readonly string[] | null;
  lang?: string | null;
  allowAlcohol?: boolean | null;
  isSameDayAllowedForStore?: boolean;
  isExpressDeliveryStore?: boolean;
};

const OWN_SELLER = '1P - Tovak';

export const languageOf = (code?: string | null): Language => (code?.toLowerCase() === 'th' ? 'th' : 'en');
export const sellerLabelOf = ({ seller }: Product) => seller?.shopName ?? OWN_SELLER;

/** Returns noon in Bangkok, `days` days from today. With these dates, the sample offers never expire. */
const dayFromNow = (days: number) => iso(atHour(Date.now() + days * DAY_MS, 12));

function presentCollection(collection: Collection, language: Language, origin: string) {
  const { id, handle, title, type, label, description, reward } = collection;
  const runsOut = Boolean(reward || description);
  return {
    id,
    handle,
    type,
    title: title[language],
    titleAlt: title[language === 'th' ? 'en' : 'th'],
    displayOrder: Number(id),
    description: description?.[language] ?? '',
    imageUrl: label ? labelUrl(label, origin) : '',
    startDate: runsOut ? dayFromNow(-3) : null,
    endDate: runsOut ? dayFromNow(14) : null,
    promotion: reward
      ? {
          conditionType: reward.isTiered ? 'TIERED' : 'THRESHOLD',
          conditionDetail: {
            rewardType: 'POINT',
            rewardValue: reward.points,
            targetValue: reward.targetValue,
            targetType: reward.targetType,
          },
          ruleId: `rule-${id}`,
          terms: POINTS_TERMS[language],
          skuCount: productsOfCollection(id).length,
          maxCap: reward.maxCap ?? 0,
        }
      : null,
  };
}

function sizeOf({ traits, packKg, units }: Product, language: Language) {
  if (traits.has('weighed')) return `${packKg} kg`;
  return `${units} ${language === 'th' ? 'หน่วย' : 'unit(s)'}`;
}

function slabPricesOf({ tiers, originPrice }: Product, language: Language) {
  if (tiers.length === 0) return null;
  return {
    slabPriceDescription: language === 'th' ? 'ซื้อเยอะ ยิ่งคุ้ม' : 'Buy more, save more',
    slabPriceTiers: tiers.map(({ quantity, price }, index) => ({
      tier: index + 1,
      quantity,
      priceInVat: price,
      discount: originPrice - price,
    })),
  };
}

function measurementsOf({ packKg }: Product) {
  const side = Math.cbrt(packKg) * 13;
  const [height, length, width] = [1.4, 1, 0.8].map((share) => Math.round(side * share));
  return { height, length, width, dimensionUnit: 'cm', weight: packKg, weightUnit: 'kg' };
}

function sellerDetailsOf({ seller }: Product) {
  const { shopId = 0, shopName = 'Tovak', marketplaceType = null } = seller ?? {};
  return { shopId, shopName, marketplaceType, fulfilledByPlatform: seller?.storeCode ? null : 'Quorex' };
}

function deliveryFields(product: Product, shopper: Shopper, language: Language) {
  const delivery = deliveryOf(product, {
    isExpress: shopper.isExpressDeliveryStore,
    isSameDay: shopper.isSameDayAllowedForStore,
  });
  const [earliest, latest] = delivery.days;
  return {
    deliveryIn24Hrs: arrivesIn24Hours(product),
    deliveryDescription: describeDelivery(delivery, language),
    shippingInfo: [
      {
        zone: 'TH',
        shippingPrice: product.seller?.shippingPrice ?? 0,
        deliveryTimeEarliestDays: earliest,
        deliveryTimeLatestDays: latest,
        deliveryTimeEarliestDate: dayFromNow(earliest),
        deliveryTimeLatestDate: dayFromNow(latest),
      },
    ],
  };
}

/** The surcharge for large quantities. From `minimumThreshold` packs on, each pack costs `percentage` percent more. */
export const upchargeOf = ({ traits }: Product) =>
  traits.has('upcharge') ? { percentage: 5, minimumThreshold: traits.has('weighed') ? 1 : 20 } : null;

function traitFields(product: Product) {
  const { traits, seller, packKg, categories } = product;
  const subsidised = traits.has('interestfree') ? 'yes_supplier_subsidized' : 'yes_customer_subsidized';
  return {
    status: traits.has('withdrawn') ? 'ARCHIVED' : 'ACTIVE',
    unavailableReason: null,
    isBulky: traits.has('bulky'),
    is1PX:
      traits.has('bulky') &&
      !seller &&
      !traits.has('preorder') &&
      categories[0]?.slug === 'kitchen-equipment',
    isAlcohol: traits.has('alcohol'),
    isPreOrder: traits.has('preorder'),
    isUltraFresh: traits.has('ultrafresh'),
    isWeightedFresh: traits.has('weighed'),
    sellInPiece: traits.has('piece'),
    moq: traits.has('weighed') ? packKg : 1,
    installmentType: traits.has('instalments') || traits.has('interestfree') ? subsidised : 'no',
    upcharge: upchargeOf(product),
  };
}

/**
 * Converts a product to the GraphQL type `CatalogueProduct`, which all services return. The URLs of the pictures begin with
 * `origin`.
 */
export function presentProduct(product: Product, shopper: Shopper, origin: string) {
  const { id, sku, brand, price, originPrice, traits } = product;
  const language = languageOf(shopper.lang);
  const stock = stockOf(product, shopper.storeCodes);
  const storage = storageOf(product);
  const isReduced = price < originPrice;
  const discountPeriod = {
    discountStartDate: isReduced ? dayFromNow(-3) : null,
    discountEndDate: isReduced ? dayFromNow(6) : null,
  };
  return {
    ...traitFields(product),
    ...deliveryFields(product, shopper, language),
    ...discountPeriod,
    id,
    sku,
    skuCode: product.barcode,
    tovakId: sku,
    title: product.title[language],
    brand: brand.name[language],
    brandDetails: {
      displayName: brand.name[language],
      flexiPageHandle: brandCollection(brand),
      logoUrl: brandLogoUrl(brand, origin),
    },
    description: descriptionOf(product, language),
    size: sizeOf(product, language),
    displayPrice: price,
    originPrice,
    priceUnit: 'THB',
    slabPrices: slabPricesOf(product, language),
    imageUrls: productImageUrls(product, origin),
    seller: sellerLabelOf(product),
    sellerDetails: sellerDetailsOf(product),
    totalInventory: stock.quantity,
    measurements: measurementsOf(product),
    storageInformation: storage?.[language] ?? '',
    expiryDays: storage?.days ?? null,
    collections: collectionsOf(product).map((collection) => presentCollection(collection, language, origin)),
    variants: [
      {
        ...discountPeriod,
        id: product.variantId,
        sku,
        price,
        compareAtPrice: originPrice,
        storeCode: stock.storeCode,
        inventoryQuantity: stock.quantity,
        isExpressDelivery: stock.isExpress,
        outsideOfDeliveryZone: false,
        rmsStatus: traits.has('withdrawn') ? 'D' : 'A',
        metafields: [{ key: 'status', value: traits.has('withdrawn') ? 'inactive' : 'active' }],
      },
    ] as const,
  };
}
