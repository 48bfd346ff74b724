import { sendRequest } from '@/clients/sendRequest';
import { GOOGLE_API_GEOCODE_KEY, GOOGLE_API_URL } from '@/configuration/configKeys';
import { currentEnvConfig } from '@/configuration/environment';
import type { Position } from '@/platform/geolocation/types';

export type GeocodeResult = {
  formatted_address?: string;
  types?: string[];
  geometry?: { location?: { lat?: number; lng?: number } };
};

/** For a text whose blanks are "+" already: only what would end the value or start an escape is encoded. */
export const asQueryValue = (text: string) => text.replace(/[%&#]/g, encodeURIComponent);

export const withKey = (url: string) => `${url}&key=${currentEnvConfig[GOOGLE_API_GEOCODE_KEY]}`;

/**
 * `address` is ready to stand in a query. The request avoids the REST clients, which would add the customer's token;
 * neither the callback nor a failure gets the key.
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

/** 0 stands for "none" in addresses and replies. */
export const asPosition = (latitude?: number | '', longitude?: number | ''): Position | undefined =>
  latitude && longitude ? { latitude, longitude } : undefined;

export const positionOf = (result?: GeocodeResult) =>
  asPosition(result?.geometry?.location?.lat, result?.geometry?.location?.lng);
