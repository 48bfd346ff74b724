import { APP_ASSETS_URL } from '../configuration/configKeys';
import { currentEnvConfig } from '../configuration/environment';

type Params = Record<string, string | number | boolean | null | undefined>;

/** Leaves out only what is undefined: null is sent as "null". Throws when `baseUrl` is no absolute address. */
export function generateUrlWithParamsFromObject(baseUrl: string, params: Params = {}): string {
  const url = new URL(baseUrl);
  for (const [name, value] of Object.entries(params)) {
    if (value !== undefined) url.searchParams.append(name, String(value));
  }
  return url.toString();
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** The address changes at local midnight and noon, so that a replaced asset gets past the caches. */
export function buildStrapiCDNURL(path: string): string {
  const now = new Date();
  const day = `${now.getFullYear()}${twoDigits(now.getMonth() + 1)}${twoDigits(now.getDate())}`;
  return `${currentEnvConfig[APP_ASSETS_URL]}${path}?version=${day}${now.getHours() < 12 ? 'AM' : 'PM'}`;
}
