import { WEB_APP_URL } from '@/configuration/configKeys';
import { currentEnvConfig } from '@/configuration/environment';

/** A handle as one segment of a path. Dots alone would climb the path however they are encoded. */
export const asPathSegment = (handle: string) =>
  /^\.{0,2}$/.test(handle) ? undefined : encodeURIComponent(handle);

/** The address of a content web page; none for a handle that names no page. */
export function getPageBannerUrl(pageHandle: string, language: string) {
  const segment = asPathSegment(pageHandle);
  return segment && `${currentEnvConfig[WEB_APP_URL]}/static/${segment}/${language}/mobile`;
}
