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

/** The build was given no settings, and talks to the sample back end. */
export const hasSampleSettings = !process.env.EXPO_PUBLIC_SETTINGS;

export const API_AUTH_HEADER = loaded.build.API_AUTH_HEADER;
/** Without one no crash is reported. */
export const CRASH_REPORTS_DSN = loaded.build.CRASH_REPORTS_DSN;
/** Without one the analytics service's own host is used. */
export const ANALYTICS_HOST = loaded.build.ANALYTICS_HOST;

/** The build's environment, whatever was switched since. */
export const getCurrentEnv = (): EnvironmentName => loaded.buildEnv;
export const getCurrentEnvConfig = (): Configuration => configs[getCurrentEnv()];

/** The environment in force. Read these two at the moment of use: the debug menu can switch them. */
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

/** Whether an address lies on one of the retailer's own web sites: only those may get a customer's tokens. */
export function isRetailerOrigin(url: string): boolean {
  const origin = webOrigin(url);
  return origin !== undefined && RETAILER_SITES.some((key) => webOrigin(currentEnvConfig[key]) === origin);
}
