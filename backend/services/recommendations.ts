import { json } from '../core/replies';
import type { Request, Service } from '../core/types';
import { findProduct, products } from '../data/catalogue/products';
import type { Product } from '../data/catalogue/types';
import { customerOf } from './auth';
import { collectionNamed } from './content/sections';

const RELATED_LIMIT = 12;
const RANKINGS_PATH = '/recommendation/api/v1/collection/user-recommendations';

/** The collections that each segment of customers sees first. */
const favouredBySegment = {
  horeca: ['fresh-today', 'thai-kitchen'],
  cafe: ['cafe-essentials'],
  visitor: ['best-sellers'],
};

/** The products of the same department, the nearest in the category tree first. */
function relatedTo(productId: string) {
  const product = findProduct(productId);
  const closeness = (other: Product) =>
    other.categories.filter((category) => product?.categories.includes(category)).length;
  return products
    .filter((other) => other !== product && closeness(other) > 0)
    .sort((one, other) => closeness(other) - closeness(one))
    .slice(0, RELATED_LIMIT)
    .map(({ id }) => ({ id }));
}

function rankings(request: Request) {
  const favoured = favouredBySegment[customerOf(request)?.segments[0] ?? 'visitor'];
  const collectionRankings = favoured.map((handle) => ({
    collectionId: `Coll_${collectionNamed(handle).id}`,
  }));
  return json({ rankings: [{ collectionType: 'CAROUSEL', collectionRankings }] });
}

export const recommendations: Service = {
  routes: [
    {
      method: 'GET',
      path: '/recommendation/api/v1/product/:id',
      answer: (_, { id = '' }) => json(relatedTo(id)),
    },
    { method: 'GET', path: RANKINGS_PATH, answer: rankings },
    { method: 'GET', path: `${RANKINGS_PATH}/:anonymousId`, answer: rankings },
  ],
  graphql: [
    {
      endpoints: ['marketplace'],
      schema: `
        type RelatedProduct { id: String! }
        extend type Query { relatedProducts(productId: String!): [RelatedProduct!]! }
      `,
      resolvers: { relatedProducts: ({ productId }: { productId: string }) => relatedTo(productId) },
    },
  ],
};
