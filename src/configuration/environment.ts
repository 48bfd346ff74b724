import { sampleOrigin } from '@/platform/host';
import {
  BASKET_URL,
  CHECKOUT_STANDALONE_URL,
  MESSAGE_CENTER_URL,
  PRODUCTION_ENV,
  SHOPPING_URL,
  WEB_APP_URL,
  WEB_AUTH_URL,
} from './configKeys';
import { loadSettings } from './settings/loadSettings';
import type { Configuration, EnvironmentName } from './settings/types';

export { ENVIRONMENTS, isTestEnvironment } from './settings/loadSettings';
export type { ConfigKey, Configuration, EnvironmentName } from './settings/types';

const loaded = loadSettings(process.env.EXPO_PUBLIC_ENV, process.env.EXPO_PUBLIC_SETTINGS, sampleOrigin);

export const configs = loaded.configs;

/** Whether the build has no settings of its own and uses the sample back end. */
export const hasSampleSettings = !process.env.EXPO_PUBLIC_SETTINGS;

export const API_AUTH_HEADER = loaded.build.API_AUTH_HEADER;
/** The address to which crashes are reported. If undefined, crashes are not reported. */
export const CRASH_REPORTS_DSN = loaded.build.CRASH_REPORTS_DSN;
/** The host of the analytics service. If undefined, events are sent to the service's default host. */
export const ANALYTICS_HOST = loaded.build.ANALYTICS_HOST;

/** The environment that the app was built for, even if the debug menu has switched to another one. */
export const getCurrentEnv = (): EnvironmentName => loaded.buildEnv;
export const getCurrentEnvConfig = (): Configuration => configs[getCurrentEnv()];

/**
 * The current environment. Read `currentEnv` and `currentEnvConfig` each time you need them, because the debug menu can change
 * them.
 */
export let currentEnv: EnvironmentName = getCurrentEnv();
export let currentEnvConfig = getCurrentEnvConfig();

export function updateEnvironment(name: EnvironmentName) {
  if (getCurrentEnv() === PRODUCTION_ENV) return;
  currentEnv = name;
  currentEnvConfig = configs[name];
}

const RETAILER_SITES = [
  WEB_APP_URL,
  WEB_AUTH_URL,
  BASKET_URL,
  SHOPPING_URL,
  CHECKOUT_STANDALONE_URL,
  MESSAGE_CENTER_URL,
] as const;

export function webOrigin(address: string) {
  try {
    const { protocol, origin } = new URL(address);
    return protocol === 'https:' || protocol === 'http:' ? origin : undefined;
  } catch {
    return undefined;
  }
}

/** Whether a URL belongs to one of the retailer's own web sites. Only these sites may get a customer's tokens. */
export function isRetailerOrigin(url: string): boolean {
  const origin = webOrigin(url);
  return origin !== undefined && RETAILER_SITES.some((key) => webOrigin(currentEnvConfig[key]) === origin);
}
