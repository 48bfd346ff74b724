import { BASKET_SERVICE_GRAPHQL_URL, CAMPAIGN_SERVICE_URL } from '@/configuration/configKeys';
import { API_AUTH_HEADER, currentEnvConfig } from '@/configuration/environment';
import { LOYALTY_CAMPAIGN_SERVICE_ENABLED } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { createRestClient } from './createRestClient';

// Built once, at their first use. They hold no token: callers pass `requestHeaders(token)` with each request.

function restClient(serviceUrl: string, path: string) {
  const { origin } = new URL(serviceUrl);
  return createRestClient(origin + path, {
    'Content-Type': 'application/json',
    'X-Auth-Header': API_AUTH_HEADER,
  });
}

export const basketServiceRESTClient = restClient(
  currentEnvConfig[BASKET_SERVICE_GRAPHQL_URL],
  '/basket/api/v5',
);
export const loyaltyBasketServiceRESTClient = restClient(
  currentEnvConfig[BASKET_SERVICE_GRAPHQL_URL],
  '/basket/api/v1',
);
export const loyaltyRestClient = getFeatureToggle(LOYALTY_CAMPAIGN_SERVICE_ENABLED)
  ? restClient(currentEnvConfig[CAMPAIGN_SERVICE_URL], '/campaign/api/v1')
  : loyaltyBasketServiceRESTClient;
