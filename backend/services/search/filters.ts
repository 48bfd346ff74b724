/*
 * Decides whether a product stays in the results. `passes` joins its conditions with "and", so
 * each further filter can only narrow the results, while the values within one list are
 * alternatives. A filter that is left out excludes nothing, except that alcohol is hidden until
 * `allowAlcohol` is set. `stockFor` is shared with the facets and the search, so that they read
 * stock for the same stores.
 */
import { findCollection, isReduced } from '../../data/catalogue/collections';
import { arrivesIn24Hours } from '../../data/catalogue/delivery';
import { isExpressProduct, stockOf } from '../../data/catalogue/stock';
import type { Product } from '../../data/catalogue/types';
import { sellerLabelOf } from '../products/present';
import { shortHandleOf } from './suggestions';

export type Filters = {
  storeCode?: string;
  storeCodes?: string[];
  allowAlcohol?: boolean;
  expressDelivery?: boolean;
  isInStore?: boolean;
  /**
   * Has an effect only if it is false: true and undefined both let products of other sellers
   * through.
   */
  isTovakQor?: boolean;
  brands?: string[];
  brandEn?: string[];
  collections?: string[];
  collectionIds?: string[];
  category?: string[];
  /** If `to` is 0, there is no upper limit. */
  priceRange?: { from: number; to: number };
  availability?: boolean;
  hasPromotions?: boolean;
  delivery24Hr?: boolean;
  barcode?: string;
  seller?: string;
};

const OWN_SELLER = 'tovak';

/**
 * A given `storeCodes` wins over `storeCode`; with only `storeCode: '801'` the list becomes
 * `['801']`.
 */
export const stockFor = (product: Product, { storeCode = '', storeCodes = [storeCode] }: Filters) =>
  stockOf(product, storeCodes);

const anyOf = (values: string[] | undefined, fits: (value: string) => unknown) =>
  !values?.length || values.some(fits);

export function passes(product: Product, filters: Filters) {
  const { brand, price, traits, categories } = product;
  const isOwnStock = !product.seller?.storeCode;
  const isOfBrand = (name: string) => Object.values(brand.name).includes(name);
  // Accepts a collection, the last part of a category's slug or its Thai title, because
  // suggestions offer categories in these short forms. "eggs" fits the slug
  // "dairy-eggs-and-frozen/eggs", while the `category` filter needs the whole slug.
  const isInCollection = (name: string) =>
    findCollection(name)?.holds(product) ||
    categories.some(({ slug, title }) => shortHandleOf(slug) === name || title.th === name);
  const { from = 0, to = 0 } = filters.priceRange ?? {};
  return (
    (filters.allowAlcohol || !traits.has('alcohol')) &&
    (!filters.expressDelivery || isExpressProduct(product)) &&
    (filters.isTovakQor !== false || isOwnStock) &&
    anyOf(filters.brands, isOfBrand) &&
    anyOf(filters.brandEn, isOfBrand) &&
    anyOf(filters.collections, isInCollection) &&
    anyOf(filters.collectionIds, isInCollection) &&
    anyOf(filters.category, (path) => categories.some(({ slug }) => slug === path)) &&
    price >= from &&
    (!to || price <= to) &&
    (!filters.availability || stockFor(product, filters).quantity > 0) &&
    (!filters.hasPromotions || isReduced(product)) &&
    (!filters.delivery24Hr || arrivesIn24Hours(product)) &&
    (!filters.barcode || filters.barcode === product.barcode) &&
    (!filters.seller ||
      filters.seller === sellerLabelOf(product) ||
      (filters.seller === OWN_SELLER && isOwnStock))
  );
}
