import { gql } from '@apollo/client';
import { backend } from '@test/backend';
import { API_AUTH_HEADER, currentEnvConfig } from '@/configuration/environment';
import {
  ENABLE_ADVANCED_PROMOTION,
  PERFORMANCE_IMPROVEMENTS_FLAG,
  SHOPPING_ON_DEMAND_ENABLED,
} from '@/configuration/flags/flagKeys';
import * as flags from '@/configuration/flags/getFeatureToggle';
import { device } from '@/platform/device';
import { commonPersistedCache } from '../cache';
import { updateApolloClient } from '../registry';
import { Platform } from '../types';
import { appSdkClient, getAppSdkClient } from './appSdkClient';
import { Shop } from './Shop';

const GRAPHQL_CLIENTS = [
  'shopifyClient',
  'catalogDataServiceClient',
  'productServiceApiClient',
  'tovakUserServiceClient',
] as const;
const HTTP_CLIENTS = [
  'locationServiceClient',
  'directRecommendationsServiceApiClient',
  'productServiceRestApiCient',
  'productServiceRestApiClientV2',
] as const;

/** Sends one request with each client. Returns the requests that the back end received. */
async function requestsOf(shop: Shop) {
  backend.fault({ on: '/', reply: { data: { health: 'ok' } } });
  const requests = new Map<string, ReturnType<typeof backend.received>[number] | undefined>();
  for (const name of GRAPHQL_CLIENTS) {
    await shop[name].query({ query: gql`{ health }` });
    requests.set(name, backend.received().at(-1));
  }
  for (const name of HTTP_CLIENTS) {
    await shop[name]?.get('/health');
    requests.set(name, backend.received().at(-1));
  }
  return requests;
}

const headerOf = (requests: Awaited<ReturnType<typeof requestsOf>>, header: string) =>
  [...requests.values()].map((request) => request?.headers[header]);

afterEach(() => jest.restoreAllMocks());

test('only the clients that need the token send it, and only if the library was created with a token', async () => {
  updateApolloClient('token');
  const bearer = 'Bearer token';
  expect(headerOf(await requestsOf(appSdkClient.shop), 'authorization')).toEqual([
    undefined,
    bearer,
    '',
    bearer,
    bearer,
    bearer,
    undefined,
    undefined,
  ]);

  updateApolloClient();
  expect(headerOf(await requestsOf(appSdkClient.shop), 'authorization')).toEqual([
    undefined,
    '',
    '',
    '',
    undefined,
    undefined,
    undefined,
    undefined,
  ]);
});

test("every client sends the app's header, and only the storefront client sends the storefront token", async () => {
  const requests = await requestsOf(getAppSdkClient().shop);
  expect(new Set(headerOf(requests, 'x-auth-header'))).toEqual(new Set([API_AUTH_HEADER]));
  expect(headerOf(requests, 'x-shopify-storefront-access-token').filter(Boolean)).toEqual([
    currentEnvConfig.SHOPIFY_GRAPHQL_TOKEN,
  ]);
  for (const name of ['catalogDataServiceClient', 'locationServiceClient']) {
    expect(requests.get(name)?.headers).toMatchObject({
      'x-device-platform': 'ios',
      'x-app-version': device.appVersion,
    });
  }
});

test('flags are read when the library is created, not when a client is first used', async () => {
  const before = getAppSdkClient().shop;
  const on: string[] = [ENABLE_ADVANCED_PROMOTION, PERFORMANCE_IMPROVEMENTS_FLAG, SHOPPING_ON_DEMAND_ENABLED];
  jest.spyOn(flags, 'getFeatureToggle').mockImplementation((flag) => on.includes(flag));
  const after = getAppSdkClient().shop;

  expect((await requestsOf(before)).get('productServiceApiClient')?.url.search).toBe('');
  expect((await requestsOf(after)).get('productServiceApiClient')?.url.search).toBe('?apiVersion=20230109');
  const sharing = (shop: Shop) => GRAPHQL_CLIENTS.filter((name) => shop[name].cache === commonPersistedCache);
  expect(sharing(before)).toEqual([]);
  expect(sharing(after)).toEqual(['catalogDataServiceClient', 'productServiceApiClient']);
  expect(after.product.shopOptions).toMatchObject({ enableExpressDelivery: true, allowAlcohol: false });
});

test('a web page that uses the library sends no app version', async () => {
  const shopOptions = { allowAlcohol: true, unheardOf: true };
  const shop = new Shop({
    apiUrl: currentEnvConfig.GRAPHQL_URL,
    consumerMetadata: { platform: Platform.WEB, appVersion: '9.9' },
    shopOptions,
  });
  await shop.catalogDataServiceClient.query({ query: gql`{ health }` });

  expect(backend.received()[0]?.headers['x-app-version']).toBe('');
  expect(shop.shopOptions).not.toHaveProperty('unheardOf');
});
