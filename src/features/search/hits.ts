import { PRODUCT_ID_PREFIX } from '@/configuration/constants/values';
import { getSlabPricesWithZeroTierFromSlabPrices } from '@/features/product/productUtils/formatProduct';
import { LOCALE } from '@/localisation/language';
import { currentLanguage } from '@/localisation/translator';
import type { SearchHit } from './types';

export const getLocalizationValue = (thai = '', english?: string) =>
  (currentLanguage() === LOCALE.EN && english) || thai || '';

/** Prices, stock and pictures are the search document's; the rest is the full record's, once that has come. */
const toListItem = ({ document, curated }: SearchHit, position: number) => ({
  ...document.product,
  id: PRODUCT_ID_PREFIX + document.productId,
  brand: getLocalizationValue(document.brand, document.brandEn),
  title: getLocalizationValue(document.title, document.titleEn),
  displayPrice: document.displayPrice,
  originPrice: document.originalPrice,
  priceUnit: document.priceUnit,
  imageUrls: document.images ?? [],
  categoryIds: document.collectionIds,
  totalInventory: document.inventoryQuantity,
  seller: document.seller,
  queryID: '',
  objectID: '',
  position,
  variantId: document.id,
  storeCode: document.storeCode,
  isAdditionalProductInfoLoading: document.isAdditionalProductInfoLoading,
  promotions: document.promotions ?? [],
  boostedScore: document.boostedScore,
  slabPricesWithZeroTier: getSlabPricesWithZeroTierFromSlabPrices(
    document.product?.slabPrices,
    document.product?.displayPrice,
    document.product?.originPrice,
  ),
  isSponsored: curated,
  tovakId: document.tovakId,
  sku: document.sku || '',
});

export type ProductSearchResult = ReturnType<typeof toListItem>;

export const getProductSearchResultFromTypesense = (hits: readonly SearchHit[]) => hits.map(toListItem);

export const findProductById = <Product extends { id: string }>(
  products: readonly Product[] | undefined,
  id: string,
) => products?.find((product) => product.id === id);
