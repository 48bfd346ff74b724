import { type ApolloCache, ApolloClient, InMemoryCache } from '@apollo/client';
import { SetContextLink } from '@apollo/client/link/context';
import { API_AUTH_HEADER } from '@/configuration/environment';
import { createRestClient } from '../restClients';
import { createHttpLink } from '../transport';
import { Platform } from '../types';
import type { ShopConfig } from './types';

type Headers = Record<string, string>;

const UNCACHED = { fetchPolicy: 'no-cache', errorPolicy: 'all' } as const;

export const getDefaultHeaders = ({ apiAuthHeader }: ShopConfig) => ({
  'X-Auth-Header': apiAuthHeader || API_AUTH_HEADER,
});

// The services expect "ios" as the platform, whatever the device.
const consumerHeaders = ({ consumerMetadata }: ShopConfig) => ({
  'x-device-platform': 'ios',
  'x-app-version': consumerMetadata?.platform === Platform.APP ? consumerMetadata.appVersion : '',
});

const headerLink = (config: ShopConfig, headers: Headers) =>
  new SetContextLink((context) => ({
    headers: { ...context.headers, ...getDefaultHeaders(config), ...headers },
  }));

const shopifyAuthLink = (config: ShopConfig) =>
  headerLink(config, { 'X-Shopify-Storefront-Access-Token': config.shopifyGraphqlToken ?? '' });

const apiAuthLink = (config: ShopConfig, token?: string | null) =>
  headerLink(config, { ...consumerHeaders(config), authorization: token ? `Bearer ${token}` : '' });

const restHeaders = (config: ShopConfig): Headers => ({
  ...consumerHeaders(config),
  ...(config.apiAuthToken ? { Authorization: `Bearer ${config.apiAuthToken}` } : {}),
});

/** Creates the clients for the services of the library. Each client is created on first use. */
export class ShopClients {
  private readonly built = new Map<string, unknown>();

  constructor(protected readonly config: ShopConfig) {}

  protected once<Value>(name: string, build: () => Value): Value {
    if (!this.built.has(name)) this.built.set(name, build());
    return this.built.get(name) as Value;
  }

  private graphqlClient(url: string | undefined, authLink: SetContextLink, cache?: ApolloCache) {
    return new ApolloClient({
      link: authLink.concat(createHttpLink(url, getDefaultHeaders(this.config))),
      cache: cache ?? new InMemoryCache(),
      // Sends identical queries separately, so that a query after a change never gets a reply from before the change.
      queryDeduplication: false,
      defaultOptions: { query: UNCACHED },
      devtools: { enabled: false },
    });
  }

  private httpClient(url: string | undefined, headers?: Headers) {
    if (!url) return undefined;
    return createRestClient(url, { ...getDefaultHeaders(this.config), ...headers });
  }

  get shopifyClient() {
    return this.once('shopifyClient', () =>
      this.graphqlClient(this.config.shopifyGraphqlUrl, shopifyAuthLink(this.config)),
    );
  }

  get catalogDataServiceClient() {
    const { apiUrl, apiAuthToken, persistedInMemoryCash } = this.config;
    return this.once('catalogDataServiceClient', () =>
      this.graphqlClient(apiUrl, apiAuthLink(this.config, apiAuthToken), persistedInMemoryCash),
    );
  }

  get productServiceApiClient() {
    const { productServiceApiUrl, persistedInMemoryCash } = this.config;
    return this.once('productServiceApiClient', () =>
      this.graphqlClient(productServiceApiUrl, apiAuthLink(this.config), persistedInMemoryCash),
    );
  }

  get tovakUserServiceClient() {
    const { tovakUserGraphqlUrl, apiAuthToken } = this.config;
    return this.once('tovakUserServiceClient', () => {
      const client = this.graphqlClient(tovakUserGraphqlUrl, apiAuthLink(this.config, apiAuthToken));
      Object.assign(client.defaultOptions, { watchQuery: UNCACHED });
      return client;
    });
  }

  get searchServiceApiClient() {
    return this.once('searchServiceApiClient', () => this.httpClient(this.config.searchServiceApiUrl));
  }

  get locationServiceClient() {
    return this.once('locationServiceClient', () =>
      this.httpClient(this.config.locationServiceRestApiUrl, restHeaders(this.config)),
    );
  }

  get directRecommendationsServiceApiClient() {
    return this.once('directRecommendationsServiceApiClient', () =>
      this.httpClient(this.config.directRecommendationsApiUrl, restHeaders(this.config)),
    );
  }

  get productServiceRestApiCient() {
    return this.once('productServiceRestApiCient', () =>
      this.httpClient(this.config.productServiceRestApiUrl),
    );
  }

  get productServiceRestApiClientV2() {
    return this.once('productServiceRestApiClientV2', () =>
      this.httpClient(this.config.productServiceRestApiUrlV2),
    );
  }
}
