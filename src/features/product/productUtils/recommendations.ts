import { PRODUCT_ID_PREFIX } from '@/configuration/constants/values';
import type { ProductContract } from '../types';
import { getProductAvailability } from './availability';

type Id = string | number;
type Products = readonly ProductContract[];

export type SimilarityRecord = { productId: Id; similarity?: number; vector_distance?: number };
export type RecommendationItem = {
  id: Id;
  alreadyPurchased?: boolean;
  recommendationScore?: number;
  normalisedRecommendationScore?: number;
};

/** Returns an array with the product and its scores, or an empty array if the product can't be bought. `id` has no prefix. */
function sellable<Scores extends object>(products: Products, id: Id, scores?: Scores) {
  const product = products.find((candidate) => candidate.id === PRODUCT_ID_PREFIX + id);
  return product && getProductAvailability(product).isAvailable ? [Object.assign({}, product, scores)] : [];
}

export function getRecommendationPieceResult(
  ids: readonly Id[],
  products: Products,
  records?: readonly SimilarityRecord[],
): (ProductContract & { similarityScore?: number; vectorDistance?: number })[] {
  if (!records) return ids.flatMap((id) => sellable(products, id));
  return records.flatMap(({ productId, similarity, vector_distance }) =>
    sellable(products, productId, { similarityScore: similarity, vectorDistance: vector_distance }),
  );
}

export const getRecommendationPieceResultV2 = (items: readonly RecommendationItem[], products: Products) =>
  items.flatMap(({ id, alreadyPurchased, recommendationScore, normalisedRecommendationScore }) =>
    sellable(products, id, { alreadyPurchased, recommendationScore, normalisedRecommendationScore }),
  );
