import {
  ADVANCED_PROMOTION_PRODUCT_SERVICE_API_VERSION,
  GRAPHQL_URL,
  PRODUCT_SERVICE_GRAPHQL_URL,
  PRODUCT_SERVICE_REST_URL,
  PRODUCT_SERVICE_REST_URL_V2,
  RECOMMENDATION_SERVICE_URL,
  SHOPIFY_GRAPHQL_TOKEN,
  SHOPIFY_GRAPHQL_URL,
  TOVAK_USER_GRAPHQL_URL,
  WEB_APP_URL,
} from '@/configuration/configKeys';
import { currentEnvConfig } from '@/configuration/environment';
import {
  ENABLE_ADVANCED_PROMOTION,
  PERFORMANCE_IMPROVEMENTS_FLAG,
  SHOPPING_1P_NEXT_DAY_ENABLED,
  SHOPPING_ENABLE_ALCOHOL_CATEGORY_FOR_ALL_USERS,
  SHOPPING_ON_DEMAND_ENABLED,
  SHOPPING_PDP_REVAMP_ENABLED,
  SHOPPING_WF_COMMUNICATE_IN_KG_ENABLED,
} from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { device } from '@/platform/device';
import { commonPersistedCache } from '../cache';
import { clientKeys } from '../clientKeys';
import type { Token } from '../requestHeaders';
import { Platform } from '../types';
import { ClientSDK } from './ClientSDK';

function productServiceGqlUrl() {
  const url = currentEnvConfig[PRODUCT_SERVICE_GRAPHQL_URL];
  if (!getFeatureToggle(ENABLE_ADVANCED_PROMOTION)) return url;
  return `${url}?apiVersion=${currentEnvConfig[ADVANCED_PROMOTION_PRODUCT_SERVICE_API_VERSION]}`;
}

export const getAppSdkClient = (token?: Token) =>
  new ClientSDK({
    shopifyGraphqlUrl: currentEnvConfig[SHOPIFY_GRAPHQL_URL],
    shopifyGraphqlToken: currentEnvConfig[SHOPIFY_GRAPHQL_TOKEN],
    apiUrl: currentEnvConfig[GRAPHQL_URL],
    apiAuthToken: token || null,
    productServiceGqlUrl: productServiceGqlUrl(),
    productServiceRestUrl: currentEnvConfig[PRODUCT_SERVICE_REST_URL],
    productServiceRestUrlV2: currentEnvConfig[PRODUCT_SERVICE_REST_URL_V2],
    tovakUserGraphqlUrl: currentEnvConfig[TOVAK_USER_GRAPHQL_URL],
    directRecommendationsApiUrl: currentEnvConfig[RECOMMENDATION_SERVICE_URL],
    locationServiceRestApiUrl: currentEnvConfig[WEB_APP_URL],
    persistedInMemoryCash: getFeatureToggle(PERFORMANCE_IMPROVEMENTS_FLAG) ? commonPersistedCache : undefined,
    consumerMetadata: { platform: Platform.APP, appVersion: device.appVersion },
    shopOptions: {
      allowAlcohol: getFeatureToggle(SHOPPING_ENABLE_ALCOHOL_CATEGORY_FOR_ALL_USERS),
      enableSellInPiece: getFeatureToggle(SHOPPING_WF_COMMUNICATE_IN_KG_ENABLED),
      enable1PX: getFeatureToggle(SHOPPING_1P_NEXT_DAY_ENABLED),
      enableBrandDetails: getFeatureToggle(SHOPPING_PDP_REVAMP_ENABLED),
      enableExpressDelivery: getFeatureToggle(SHOPPING_ON_DEMAND_ENABLED),
    },
  });

/** This client is replaced when the token changes. Read `appSdkClient` again for each call, and don't store it elsewhere. */
export let appSdkClient = getAppSdkClient(clientKeys.get()?.idToken);

export function updateAppSdkClient(token?: Token) {
  appSdkClient = getAppSdkClient(token);
}
