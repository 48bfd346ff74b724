import type { Request, Service } from '../../core/types';
import { shelfOf } from '../../data/catalogue/collections';
import { findProduct } from '../../data/catalogue/products';
import { isExpressProduct } from '../../data/catalogue/stock';
import type { Product } from '../../data/catalogue/types';
import { installmentPlans } from './installmentPlans';
import { presentProduct, type Shopper } from './present';
import { productQueries, productTypes } from './schema';
import { storefrontProducts } from './storefront';

type Paging = { offset?: number | null; first?: number | null };

const PAGE_SIZE = 20;

const maySee = (shopper: Shopper) => (product: Product) =>
  shopper.allowAlcohol || !product.traits.has('alcohol');

/** Returns the products sorted by id, not in the order of the request. */
function productsByIds(ids: string[], shopper: Shopper, { url }: Request) {
  const known = [...new Set(ids)].sort().flatMap((id) => findProduct(id) ?? []);
  return known.filter(maySee(shopper)).map((product) => presentProduct(product, shopper, url.origin));
}

/** One page of a collection's products. A cursor is the offset at which the next page begins. */
function pageOf(collectionId: string, args: Shopper & Paging, { url }: Request) {
  const listed = shelfOf(collectionId)
    .filter(maySee(args))
    .filter((product) => !args.isExpressDeliveryStore || isExpressProduct(product));
  const start = Math.max(args.offset ?? 0, 0);
  const page = listed.slice(start, start + (args.first ?? PAGE_SIZE));
  const end = start + page.length;
  return {
    collectionId,
    products: page.map((product) => presentProduct(product, args, url.origin)),
    pageInfo: {
      hasNextPage: end < listed.length,
      hasPreviousPage: start > 0,
      firstCursor: String(start),
      lastCursor: String(end),
      totalItems: listed.length,
      totalItemsString: String(listed.length),
    },
  };
}

export const products: Service = {
  graphql: [
    { endpoints: ['product', 'marketplace', 'basket'], schema: productTypes, resolvers: {} },
    {
      endpoints: ['product'],
      schema: productQueries,
      resolvers: {
        productById: (args: Shopper & { id: string }, request) => productsByIds([args.id], args, request)[0],
        products: (args: Shopper & { ids: string[] }, request) => productsByIds(args.ids, args, request),
        productsByCollectionId: (args: Shopper & Paging & { collectionId: string }, request) =>
          pageOf(args.collectionId, args, request),
        productsByCollectionIds: (args: Shopper & Paging & { collectionIds: string[] }, request) =>
          args.collectionIds.map((id) => pageOf(id, args, request)),
      },
    },
    storefrontProducts,
    installmentPlans,
  ],
};
