import { sendRequest } from '@/clients/sendRequest';
import { GOOGLE_API_GEOCODE_KEY, GOOGLE_API_URL } from '@/configuration/configKeys';
import { currentEnvConfig } from '@/configuration/environment';
import type { Position } from '@/platform/geolocation/types';

export type GeocodeResult = {
  formatted_address?: string;
  types?: string[];
  geometry?: { location?: { lat?: number; lng?: number } };
};

/**
 * Encodes only the characters that would end a query value or start an escape sequence. Spaces in `text` must already be
 * written as "+".
 */
export const asQueryValue = (text: string) => text.replace(/[%&#]/g, encodeURIComponent);

export const withKey = (url: string) => `${url}&key=${currentEnvConfig[GOOGLE_API_GEOCODE_KEY]}`;

/**
 * Returns the geocoder's results for `address`, which must already be encoded for the query. Neither the URL that `onDecoded`
 * receives nor an error contains the API key. Does not use the REST clients, because they would add the customer's token.
 */
export async function getGoogleGeocodeAddress(
  address: string,
  onDecoded?: (url: string, reply: object) => void,
) {
  const url = `${currentEnvConfig[GOOGLE_API_URL]}?address=${address}`;
  const reply = await sendRequest(withKey(url))
    .then((answer): Promise<{ results?: GeocodeResult[] } | null> => answer.json())
    .catch(() => null);
  if (!reply?.results) throw new Error('The geocoder gave no answer');
  onDecoded?.(url, reply);
  return reply.results;
}

/** Returns undefined if a coordinate is 0: in addresses and replies, 0 means that there is no position. */
export const asPosition = (latitude?: number | '', longitude?: number | ''): Position | undefined =>
  latitude && longitude ? { latitude, longitude } : undefined;

export const positionOf = (result?: GeocodeResult) =>
  asPosition(result?.geometry?.location?.lat, result?.geometry?.location?.lng);
