import type { ApolloCache } from '@apollo/client';
import type { Platform } from '../types';

export type ShopOptions = {
  allowAlcohol: boolean;
  enableSellInPiece: boolean;
  enableExpressDelivery: boolean;
  enableBrandDetails: boolean;
  enable1PX: boolean;
};

export type ConsumerMetadata = { platform: Platform; appVersion: string };

export type ShopConfig = {
  shopifyGraphqlUrl?: string;
  shopifyGraphqlToken?: string;
  apiUrl?: string;
  /** The customer's id token. */
  apiAuthToken?: string | null;
  apiAuthHeader?: string;
  productServiceApiUrl?: string;
  productServiceRestApiUrl?: string;
  productServiceRestApiUrlV2?: string;
  tovakUserGraphqlUrl?: string;
  searchServiceApiUrl?: string;
  directRecommendationsApiUrl?: string;
  locationServiceRestApiUrl?: string;
  persistedInMemoryCash?: ApolloCache;
  consumerMetadata?: ConsumerMetadata;
  shopOptions?: Partial<ShopOptions>;
};
