import { sendRequest } from '@/clients/sendRequest';
import {
  OVILO_JWE_AUTH_URL,
  OVILO_SDK_WEBVIEW_AUTH_TOKEN,
  OVILO_SDK_WEBVIEW_AUTH_URL,
} from '@/configuration/configKeys';
import { type ConfigKey, currentEnvConfig } from '@/configuration/environment';

export type EncryptedPiiReply = { data: { encryptPiiData: { token: string } } };

export const PII_QUERY = 'query MyEncryptedPiiData { encryptPiiData { token } }';

/** Returns a setting of the partner's service. Throws if it is missing, because not every environment has these settings. */
export function partnerSetting(key: ConfigKey) {
  const value = currentEnvConfig[key];
  if (!value) throw new Error(`${key} is not set`);
  return value;
}

/**
 * Loads the customer's data in encrypted form. Does not use the GraphQL clients, because they would show a general message even
 * for errors that have their own pop-up.
 */
export async function fetchEncryptedPIIData(accessToken: string): Promise<EncryptedPiiReply> {
  const reply = await sendRequest(partnerSetting(OVILO_JWE_AUTH_URL), {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${accessToken}` },
    body: JSON.stringify({ query: PII_QUERY }),
  });
  const body = await reply.json();
  if (body.errors) throw new Error(body.errors[0]?.message);
  if (!reply.ok) throw new Error(`GraphQL request failed with status ${reply.status}`);
  return body;
}

export async function fetchAuthData(): Promise<{ data?: { access_token?: string } }> {
  const reply = await sendRequest(partnerSetting(OVILO_SDK_WEBVIEW_AUTH_URL), {
    method: 'POST',
    headers: {
      Authorization: `Basic ${partnerSetting(OVILO_SDK_WEBVIEW_AUTH_TOKEN)}`,
      'Content-Type': 'application/x-www-form-urlencoded',
    },
  });
  if (!reply.ok) throw new Error(`Request failed with status ${reply.status}`);
  return reply.json();
}
