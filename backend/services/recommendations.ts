import { ownValue } from '../../src/core/ownValue';
import { json, Refusal } from '../core/replies';
import type { Request, Service } from '../core/types';
import { isReduced, mixed } from '../data/catalogue/collections';
import { findProduct, products } from '../data/catalogue/products';
import type { Product } from '../data/catalogue/types';
import { customerOf } from './auth';
import { collectionNamed } from './content/sections';

const RELATED_LIMIT = 12;
const RANKINGS_PATH = '/recommendation/api/v1/collection/user-recommendations';

/** The collections that the customers of each segment see first. */
const favouredBySegment = {
  horeca: ['fresh-today', 'thai-kitchen'],
  cafe: ['cafe-essentials'],
  visitor: ['best-sellers'],
};

/** Other products of the same department. The products that share the most categories with `product` come first. */
function neighboursOf(product?: Product) {
  const closeness = (other: Product) =>
    other.categories.filter((category) => product?.categories.includes(category)).length;
  return products
    .filter((other) => other !== product && closeness(other) > 0)
    .sort((one, other) => closeness(other) - closeness(one));
}

const relatedTo = (productId: string) =>
  neighboursOf(findProduct(productId))
    .slice(0, RELATED_LIMIT)
    .map(({ id }) => ({ id }));

/** Lists similar products: of the same brand if `type` is "brand", and of other brands for all other types. */
function similar({ url }: Request, { id = '' }: Record<string, string>) {
  const product = findProduct(id);
  const wantsBrand = url.searchParams.get('type') === 'brand';
  const items = neighboursOf(product)
    .filter((other) => (other.brand === product?.brand) === wantsBrand)
    .slice(0, RELATED_LIMIT)
    .map((other, place) => ({
      productId: other.id,
      similarity: 1 - place / 20,
      vector_distance: place / 20,
    }));
  return json({ items, totalCount: items.length, personalised: false });
}

function boughtTogether(request: Request, { id = '' }: Record<string, string>) {
  const aisle = findProduct(id)?.categories.at(-1);
  const items = products
    .filter((other) => other.traits.has('best') && other.categories.at(-1) !== aisle)
    .slice(0, RELATED_LIMIT)
    .map((other, place) => ({ id: other.id, recommendationScore: RELATED_LIMIT - place }));
  return json({
    items,
    totalCount: items.length,
    recommendationType: 'boughtTogether',
    algorithm: 'bestSellers',
    personalised: !!customerOf(request),
  });
}

const isFresh = (product: Product) => product.categories[0]?.slug === 'fresh-food';

/** Which products each personal list can contain. */
const lists: Record<string, (product: Product) => boolean> = {
  home: (product) => !product.traits.has('best') && (product.tiers.length > 0 || product.traits.has('new')),
  'top-picks': (product) => product.traits.has('best'),
  'fresh-food': isFresh,
  basket: (product) => !isFresh(product) && (isReduced(product) || product.traits.has('best')),
};

function personalList(request: Request, { name = '' }: Record<string, string>) {
  const offers = ownValue(lists, name);
  if (!offers) throw new Refusal(404, 'No such list');
  const customer = customerOf(request);
  const favoured = customer ? favouredBy(request).map((collection) => collection.holds) : [];
  const liking = (product: Product) => Number(name === 'home' && favoured.some((holds) => holds(product)));
  const offered = products.filter(offers);
  const ranked = mixed(offered)
    .sort((one, other) => liking(other) - liking(one))
    .map(({ id }, place) => ({ id, recommendationScore: offered.length - place }));

  const size = Number(request.url.searchParams.get('size')) || RELATED_LIMIT;
  const start = ((Number(request.url.searchParams.get('page')) || 1) - 1) * size;
  return json({
    items: ranked.slice(start, start + size),
    totalCount: ranked.length,
    recommendationType: name,
    algorithm: customer ? 'segment' : 'bestSellers',
    personalised: !!customer,
  });
}

const favouredBy = (request: Request) =>
  favouredBySegment[customerOf(request)?.segments[0] ?? 'visitor'].map(collectionNamed);

function rankings(request: Request) {
  const collectionRankings = favouredBy(request).map(({ id }) => ({ collectionId: `Coll_${id}` }));
  return json({ rankings: [{ collectionType: 'CAROUSEL', collectionRankings }] });
}

export const recommendations: Service = {
  routes: [
    {
      method: 'GET',
      path: '/recommendation/api/v1/product/:id',
      answer: (_, { id = '' }) => json(relatedTo(id)),
    },
    { method: 'GET', path: '/recommendations/api/v1/similar/:id', answer: similar },
    { method: 'GET', path: '/recommendation/api/:version/bought-together/:id', answer: boughtTogether },
    { method: 'GET', path: '/recommendation/api/:version/lists/:name', answer: personalList },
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
