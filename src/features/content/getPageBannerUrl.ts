import { WEB_APP_URL } from '@/configuration/configKeys';
import { currentEnvConfig } from '@/configuration/environment';

/**
 * Encodes a page handle as one segment of a URL path. Returns undefined for "", "." and "..", because these segments would
 * change the path even if they are encoded.
 */
export const asPathSegment = (handle: string) =>
  /^\.{0,2}$/.test(handle) ? undefined : encodeURIComponent(handle);

/** Returns the URL of a content page in the web shop, or undefined if the handle is invalid. */
export function getPageBannerUrl(pageHandle: string, language: string) {
  const segment = asPathSegment(pageHandle);
  return segment && `${currentEnvConfig[WEB_APP_URL]}/static/${segment}/${language}/mobile`;
}
