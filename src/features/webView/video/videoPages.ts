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

/** A strip's address may come from content: one on a foreign site does not learn who is watching. */
export const withIdentity = (url: string, sessionId: string | undefined) =>
  isRetailerOrigin(url) ? generateUrlWithParamsFromObject(url, viewerIdentity(sessionId)) : url;

/** Empty when `url` would lead off the message center's site. */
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
