import { Shop } from './Shop';
import type { ShopConfig } from './types';

export type ClientSDKConfig = Omit<
  ShopConfig,
  'productServiceApiUrl' | 'productServiceRestApiUrl' | 'productServiceRestApiUrlV2'
> & {
  productServiceGqlUrl?: string;
  productServiceRestUrl?: string;
  productServiceRestUrlV2?: string;
};

/** The entry point of the client library. An instance never changes: a new token or new flags need a new instance. */
export class ClientSDK {
  readonly shop: Shop;

  constructor({
    productServiceGqlUrl,
    productServiceRestUrl,
    productServiceRestUrlV2,
    ...config
  }: ClientSDKConfig) {
    this.shop = new Shop({
      ...config,
      productServiceApiUrl: productServiceGqlUrl,
      productServiceRestApiUrl: productServiceRestUrl,
      productServiceRestApiUrlV2: productServiceRestUrlV2,
    });
  }
}
