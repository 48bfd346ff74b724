import { APP_ASSETS_URL } from '../configuration/configKeys';
import { currentEnvConfig } from '../configuration/environment';

type Params = Record<string, string | number | boolean | null | undefined>;

/**
 * Adds `params` to the URL's query. Undefined values are left out, but null is sent as "null". Throws if `baseUrl` is not an
 * absolute URL.
 */
export function generateUrlWithParamsFromObject(baseUrl: string, params: Params = {}): string {
  const url = new URL(baseUrl);
  for (const [name, value] of Object.entries(params)) {
    if (value !== undefined) url.searchParams.append(name, String(value));
  }
  return url.toString();
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

/**
 * Adds a version number to the URL. The number changes at midnight and noon, local time, so caches load a replaced file within
 * half a day.
 */
export function buildStrapiCDNURL(path: string): string {
  const now = new Date();
  const day = `${now.getFullYear()}${twoDigits(now.getMonth() + 1)}${twoDigits(now.getDate())}`;
  return `${currentEnvConfig[APP_ASSETS_URL]}${path}?version=${day}${now.getHours() < 12 ? 'AM' : 'PM'}`;
}
