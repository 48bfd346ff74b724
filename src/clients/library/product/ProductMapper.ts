/*
 * Turns product service replies into the app's product type. `buildSingle` copies the fields that
 * need no change, then adds those that need a prefix, a number or a default, and uses
 * `buildVariants` and `buildCategoryIds` for the nested lists. `buildMultiple` applies it to a
 * list. The class holds no state, so one instance can convert many products.
 */
import { CATEGORY_ID_PREFIX, PRODUCT_ID_PREFIX, VARIANT_ID_PREFIX } from '@/configuration/constants/values';
import { withoutNulls } from '@/core/withoutNulls';
import { buildStoreFrontId } from '../ids';
import { pick } from '../pick';
import type { ProductModel, ServiceProduct, VariantModel } from './models';

/**
 * Fields taken over under the same name and without conversion. One that needs a default or
 * another format belongs in `buildSingle`.
 */
const COPIED_PRODUCT_FIELDS = [
  'title',
  'description',
  'brand',
  'size',
  'displayPrice',
  'originPrice',
  'priceUnit',
  'sku',
  'skuCode',
  'seller',
  'sellerDetails',
  'shippingInfo',
  'measurements',
  'shelfNumber',
  'storageInformation',
  'status',
  'expiryDays',
  'collections',
  'slabPrices',
  'upcharge',
  'isBulky',
  'is1PX',
  'deliveryIn24Hrs',
  'isWeightedFresh',
  'sellInPiece',
  'moq',
  'installmentType',
  'isPreOrder',
  'isAlcohol',
  'isUltraFresh',
  'deliveryDescription',
  'brandDetails',
  'unavailableReason',
] as const;

/**
 * `id` and `price` are not listed because `buildVariants` converts them.
 */
const COPIED_VARIANT_FIELDS = [
  'compareAtPrice',
  'discountEndDate',
  'discountStartDate',
  'sku',
  'storeCode',
  'outsideOfDeliveryZone',
  'metafields',
  'inventoryQuantity',
  'rmsStatus',
  'isExpressDelivery',
] as const;

/** Converts products of the product service to the app's product type. */
export class ProductMapper {
  /**
   * The overloads let a caller with a definite product use the result without checking for
   * undefined.
   */
  buildSingle(product: ServiceProduct): ProductModel;
  buildSingle(product?: ServiceProduct | null): ProductModel | undefined;
  buildSingle(sent?: ServiceProduct | null): ProductModel | undefined {
    const product = withoutNulls(sent);
    if (!product) return undefined;
    // The product id gets its prefix as plain text, while variant and category ids are also
    // encoded. The copied fields come first, so the values set below them win.
    return {
      ...pick(product, COPIED_PRODUCT_FIELDS),
      id: PRODUCT_ID_PREFIX + product.id,
      imageUrls: product.imageUrls ?? [],
      variants: this.buildVariants(product.variants),
      totalInventory: Number(product.totalInventory ?? 0),
      discountStartDate: product.discountStartDate || '',
      discountEndDate: product.discountEndDate || '',
      categoryIds: this.buildCategoryIds(product.collections),
    };
  }

  /** Converts several products. Leaves out null entries, which are products that the service could not load. */
  buildMultiple(products?: (ServiceProduct | null)[] | null) {
    // A null product gives undefined, which becomes an empty array that `flatMap` removes. `[null,
    // product]` therefore gives one entry, and positions may differ from the input.
    return products?.flatMap((product) => this.buildSingle(product) ?? []);
  }

  buildVariants(variants?: ServiceProduct['variants'] | null): VariantModel[] | undefined {
    // The price can arrive as text: `12.50` becomes 12.5.
    return variants?.map((variant) => ({
      ...pick(variant, COPIED_VARIANT_FIELDS),
      id: buildStoreFrontId(VARIANT_ID_PREFIX + variant.id),
      price: Number(variant.price),
    }));
  }

  buildCategoryIds(collections?: { id: string }[] | null) {
    return collections?.map(({ id }) => buildStoreFrontId(CATEGORY_ID_PREFIX + id));
  }
}
