import { MESSAGE_CENTER_URL } from '@/configuration/configKeys';
import { currentEnvConfig, isRetailerOrigin } from '@/configuration/environment';
import { generateUrlWithParamsFromObject } from '@/core/urls';
import { navigate } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { device } from '@/platform/device';
import { isOnSite } from '../addresses';
import { type MessageRule, textOf } from '../messages';
import type { VideoPlayerParams } from '../types';

export const viewerIdentity = (sessionId = '') => ({
  sessionId,
  deviceId: device.getUniqueId(),
  appVersion: device.appVersion,
});

/**
 * Adds the session and device ids to a URL, but only on the retailer's sites. A URL from a link or an editor may lead to a
 * foreign site, which must not learn who is watching.
 */
export const withIdentity = (url: string, sessionId: string | undefined) =>
  isRetailerOrigin(url) ? generateUrlWithParamsFromObject(url, viewerIdentity(sessionId)) : url;

/** Returns the URL of the player page, or an empty text if `url` would lead to a site other than the message center's. */
export function playerAddress({ url = '', sessionId, deviceId, appVersion }: VideoPlayerParams = {}) {
  const address = currentEnvConfig[MESSAGE_CENTER_URL] + url;
  if (!isOnSite(address, MESSAGE_CENTER_URL)) return '';
  return generateUrlWithParamsFromObject(address, { sessionId, deviceId, appVersion });
}

export const playVideoRule = (sessionId: string | undefined, from: MessageRule['from']): MessageRule => ({
  from,
  onlyOnSuccess: true,
  act({ data }) {
    if (!textOf(data.url)) return;
    navigate(Routes.VideoPlayer, {
      url: textOf(data.url),
      videoId: textOf(data.videoId),
      videoImage: textOf(data.videoImage),
      videoToken: textOf(data.videoToken),
      ...viewerIdentity(sessionId),
    });
  },
});
