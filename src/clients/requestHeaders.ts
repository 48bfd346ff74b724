import { API_AUTH_HEADER } from '@/configuration/environment';
import { currentLanguage } from '@/localisation/translator';
import { device } from '@/platform/device';

export type Token = string | null | undefined;

/** The headers of one request to the retailer's services. Callers of the REST clients must pass them. */
export const requestHeaders = (token: Token) => ({
  authorization: token ? `Bearer ${token}` : '',
  'x-request-id': device.randomUUID(),
  'x-device-platform': device.os,
  'x-app-version': device.appVersion,
  'x-app-language': currentLanguage(),
  'X-Auth-Header': API_AUTH_HEADER,
});
