import type { ApolloClient } from '@apollo/client';
import type { AxiosInstance } from 'axios';
import { PRODUCT_ID_PREFIX } from '@/configuration/constants/values';
import { queryPart, requireClient } from '../request';
import { GET_RELATED_PRODUCTS } from './documents';

const RELATED_PRODUCTS_COUNT = 8;
/** How long a page waits for the ranking of its sections. */
const RANKING_TIMEOUT_MS = 2000;

export type RelatedProduct = { id: string };
export type RankingEntry = { collectionId: string };
/** Each ranking is for one type of section, and starts with the best collection. */
export type CollectionRecommendations = {
  rankings: { collectionType: string; collectionRankings: RankingEntry[] }[];
};

export class Recommendations {
  constructor(
    private readonly client: ApolloClient,
    private readonly directRecommendationsServiceApiClient: AxiosInstance | undefined,
  ) {}

  async getRelatedProductIds(id: string, count = RELATED_PRODUCTS_COUNT) {
    const productId = id.replace(PRODUCT_ID_PREFIX, '');
    return (await queryPart<RelatedProduct[]>(this.client, GET_RELATED_PRODUCTS, { productId })).slice(
      0,
      count,
    );
  }

  async getDirectRecommendedProductById(productId: string) {
    return requireClient(this.directRecommendationsServiceApiClient).get<RelatedProduct[]>(
      `/product/${encodeURIComponent(productId)}`,
    );
  }

  async getCollectionRecommendations(
    pageName: string,
    anonymousId?: string | null,
    accessToken?: string | null,
  ) {
    const visitor = anonymousId ? `/${encodeURIComponent(anonymousId)}` : '';
    return requireClient(this.directRecommendationsServiceApiClient).get<CollectionRecommendations>(
      `/collection/user-recommendations${visitor}?pageName=${encodeURIComponent(pageName)}`,
      {
        timeout: RANKING_TIMEOUT_MS,
        headers: accessToken ? { Authorization: `Bearer ${accessToken}` } : undefined,
      },
    );
  }
}
