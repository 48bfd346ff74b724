/*
 * Turns storefront products into the app's product type. `productOf` does the main work: it
 * flattens the GraphQL edges, reads seller and discount data from the variants' JSON metafields
 * and the remaining details from the product's metafields, and merges the parts. The order of
 * merging decides which value wins when several parts set the same field. The class at the end
 * applies this to a single product, a page or a batch.
 */
import type { MetafieldContract } from '@/features/product/types';
import { readStoreFrontId } from '../ids';
import { getDeliveryDateBasedOnCutOffTime } from './deliveryCutOff';
import type {
  Edges,
  ShippingInfoModel,
  StorefrontPage,
  StorefrontProduct,
  StorefrontProductModel,
  StorefrontVariant,
  StorefrontVariantModel,
} from './models';
import { ShopifyProductExtrasMapper } from './ShopifyProductExtrasMapper';
import {
  getFulfilledByPlatform,
  makeSize,
  parseIntStringOrNull,
  roundUpStringToTwoDecimalsOrNull,
  roundUptoTwoDecimals,
} from './values';

/**
 * Partial, so that each helper returns just the fields it found and doesn't overwrite others with
 * undefined when the parts are merged.
 */
type Fields = Partial<StorefrontProductModel>;
type ZoneTerms = Record<string, string | undefined>;
type SellerInfo = {
  shopId?: number;
  shopName?: string;
  marketplaceType?: string | null;
  shippingInfo?: Record<string, ZoneTerms>;
};
type DiscountPeriod = { discountStartDate?: string; discountEndDate?: string };

const nodesOf = <Node>({ edges }: Edges<Node>) => edges.map(({ node }) => node);

function jsonMetafield<Value>({ metafields }: StorefrontVariant, name: string): Value | null {
  // A missing or empty metafield gives an empty object, while the text `null` gives null, so
  // callers must handle both. Invalid JSON throws and ends the conversion of the product.
  return JSON.parse(nodesOf(metafields).find(({ key }) => key === name)?.value || '{}');
}

/**
 * Compares with null because 0 days is a valid delivery time.
 */
const deliveryDate = (days: number | null) => (days === null ? null : getDeliveryDateBasedOnCutOffTime(days));

function shippingOf([zone, terms]: [string, ZoneTerms]): ShippingInfoModel {
  // Reads the leading number of a text, such as 3 from `3 days`. Without a number the days are
  // null, and so is the date derived from them.
  const deliveryTimeEarliestDays = parseIntStringOrNull(terms['delivery-time-earliest-days']);
  const deliveryTimeLatestDays = parseIntStringOrNull(terms['delivery-time-latest-days']);
  return {
    zone,
    shippingPrice: roundUpStringToTwoDecimalsOrNull(terms['shipping-price']),
    deliveryTimeEarliestDays,
    deliveryTimeLatestDays,
    deliveryTimeEarliestDate: deliveryDate(deliveryTimeEarliestDays),
    deliveryTimeLatestDate: deliveryDate(deliveryTimeLatestDays),
  };
}

function sellerFields(variant: StorefrontVariant): Fields {
  const { shopId, shopName, marketplaceType, shippingInfo } =
    jsonMetafield<SellerInfo>(variant, 'sellerInfo') ?? {};
  // `seller` is set even without a name, so in the merge the last variant decides it. The other
  // fields are added only if present, which lets values from an earlier variant remain.
  const fields: Fields = { seller: shopName || '' };
  // Details need both an id and a name; with only one of them, `sellerDetails` is left out.
  if (shopId && shopName) {
    const fulfilledByPlatform = getFulfilledByPlatform(marketplaceType);
    fields.sellerDetails = {
      shopId,
      shopName,
      fulfilledByPlatform,
      marketplaceType: marketplaceType ?? null,
    };
  }
  // The zone names are the keys: `{ TH: terms }` becomes one entry with the zone `TH`.
  if (shippingInfo) fields.shippingInfo = Object.entries(shippingInfo).map(shippingOf);
  return fields;
}

function variantOf(variant: StorefrontVariant): StorefrontVariantModel {
  const { id, price, compareAtPrice, sku, storefrontId, rmsStatus } = variant;
  const period = jsonMetafield<DiscountPeriod>(variant, 'discountPeriod');
  // A null period gives two empty strings. If the period exists but lacks a date, that date is
  // undefined here, and `productOf` turns it into an empty string for the product.
  const { discountStartDate, discountEndDate } = period ?? { discountStartDate: '', discountEndDate: '' };
  return { id, price, compareAtPrice, sku, storefrontId, rmsStatus, discountStartDate, discountEndDate };
}

/** Returns the size, the measurements and the codes of a product, or no fields if the text can't be parsed. */
function extrasFields(text: string): Fields {
  // The fields are returned together or not at all: if the text can't be parsed, the product is
  // still converted, without size, measurements and codes.
  try {
    const extras = new ShopifyProductExtrasMapper().buildOne(text);
    return {
      size: makeSize(extras.unitNetContent, extras.unitNetContentUnit, extras.units, extras.unitType),
      measurements: {
        height: roundUptoTwoDecimals(extras.packagingHeight),
        length: roundUptoTwoDecimals(extras.packagingLength),
        width: roundUptoTwoDecimals(extras.packagingWidth),
        weight: roundUptoTwoDecimals(extras.packagingWeight),
        dimensionUnit: 'cm',
        weightUnit: 'kg',
      },
      sku: extras.providerSku || '',
      skuCode: extras.skuCode || '',
    };
  } catch {
    return {};
  }
}

function metafieldFields({ key, value }: MetafieldContract): Fields {
  if (key === 'extras') return extrasFields(value);
  // Metafields with other keys are ignored. A metafield named `title`, for example, adds nothing.
  return ['brand', 'shelfNumber', 'storageInformation'].includes(key) ? { [key]: value } : {};
}

/** Merges the objects. The fields of a later object override those of an earlier one. */
const merged = (parts: Fields[]): Fields => Object.assign({}, ...parts);

function productOf(product: StorefrontProduct): StorefrontProductModel {
  const variants = nodesOf(product.variants).map(variantOf);
  const { amount, currencyCode } = product.priceRange.minVariantPrice;
  // A price that can't be read as a number gives NaN, which becomes 0.
  const displayPrice = Number(amount) || 0;
  // The merged parts come first, so the product's own fields below override them. Among the
  // variants, a later one overrides an earlier one, but the discount dates and the original price
  // use the first variant. A `compareAtPrice` of `225` gives 225; null counts as 0 and falls back
  // to the display price.
  return {
    ...merged(nodesOf(product.variants).map(sellerFields)),
    ...merged(nodesOf(product.metafields).map(metafieldFields)),
    id: readStoreFrontId(product.id),
    title: product.title,
    description: product.descriptionHtml,
    totalInventory: product.totalInventory,
    variants,
    displayPrice,
    originPrice: Number(variants[0]?.compareAtPrice) || displayPrice,
    discountStartDate: variants[0]?.discountStartDate || '',
    discountEndDate: variants[0]?.discountEndDate || '',
    priceUnit: currencyCode,
    imageUrls: nodesOf(product.images).map(({ originalSrc }) => originalSrc),
    categoryIds: nodesOf(product.collections).map(({ id }) => id),
  };
}

/** Converts products of the storefront to the app's product type. */
export class ShopifyProductMapper {
  /**
   * The reply is optional: `buildSingle` reads its `product` and `buildCollection` its `edges`,
   * while `mapProduct` and `buildCollectionFromBatch` use just their arguments.
   */
  constructor(
    private readonly reply?: { product?: StorefrontProduct | null; edges?: StorefrontPage['edges'] },
  ) {}

  buildSingle() {
    return this.mapProduct(this.reply?.product);
  }

  buildCollection() {
    // Keeps each product's cursor beside its fields, because the caller takes the page's first and
    // last cursor from there. Without edges the result is undefined, not an empty list.
    return this.reply?.edges?.map(({ node, cursor }) => ({ ...productOf(node), cursor }));
  }

  buildCollectionFromBatch(products?: (StorefrontProduct | null)[]) {
    // Null products stay in the list as null, so each result keeps the position of its input.
    return products?.map((product) => this.mapProduct(product));
  }

  mapProduct(product?: StorefrontProduct | null) {
    return product ? productOf(product) : null;
  }
}
