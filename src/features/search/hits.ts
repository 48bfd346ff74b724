import { isProductInStock } from '@/clients/library/product/productStatusRules';
import { PRODUCT_ID_PREFIX } from '@/configuration/constants/values';
import { getProductAvailability } from '@/features/product/productUtils/availability';
import { getSlabPricesWithZeroTierFromSlabPrices } from '@/features/product/productUtils/formatProduct';
import { LOCALE, type Locale } from '@/localisation/language';
import { currentLanguage } from '@/localisation/translator';
import { PLP_ADS_CAROUSEL_PRODUCTS_COUNT, PLP_TOTAL_HIGHLIGHTED_CAROUSEL_PRODUCTS_COUNT } from './constants';
import type { SearchHit } from './types';

export const getLocalizationValue = (thai = '', english?: string, language = currentLanguage()) =>
  (language === LOCALE.EN && english) || thai || '';

/**
 * Combines a search hit with its full product record, once the record has loaded. Prices, stock and pictures are those of the
 * search document.
 */
const toListItem = ({ document, curated }: SearchHit, position: number, language: Locale) => ({
  ...document.product,
  id: PRODUCT_ID_PREFIX + document.productId,
  brand: getLocalizationValue(document.brand, document.brandEn, language),
  title: getLocalizationValue(document.title, document.titleEn, language),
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

const mapped = new WeakMap<SearchHit, { language: Locale; item: ProductSearchResult }>();

/**
 * Converts search hits to products. For an unchanged hit, returns the same object again, so that the card does not render
 * again. Components must pass the language.
 */
export const getProductSearchResultFromTypesense = (
  hits: readonly SearchHit[],
  language = currentLanguage(),
) =>
  hits.map((hit, position) => {
    const known = mapped.get(hit);
    if (known?.language === language && known.item.position === position) return known.item;
    const item = toListItem(hit, position, language);
    mapped.set(hit, { language, item });
    return item;
  });

/**
 * The products for the ads carousel, sponsored products first. The function reads the Redux store directly, so components must
 * use `useAdsCarouselProducts` instead.
 */
export function getAdsCarouselProducts(hits: readonly SearchHit[] = [], language = currentLanguage()) {
  const offered = getProductSearchResultFromTypesense(hits, language).filter(
    (product) => isProductInStock(product) && getProductAvailability(product).isAvailable,
  );
  const sponsored = offered
    .filter(({ isSponsored }) => isSponsored)
    .slice(0, PLP_ADS_CAROUSEL_PRODUCTS_COUNT);
  const others = offered.filter(({ isSponsored }) => !isSponsored);
  return [...sponsored, ...others].slice(0, PLP_TOTAL_HIGHLIGHTED_CAROUSEL_PRODUCTS_COUNT);
}

export const findProductById = <Product extends { id: string }>(
  products: readonly Product[] | undefined,
  id: string,
) => products?.find((product) => product.id === id);
