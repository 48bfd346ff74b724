import { userServiceClient } from '@/clients/registry';
import { createQueue } from '@/core/createQueue';
import { currentLanguage } from '@/localisation/translator';
import { getConsentBoolValue } from '@/tracking/consent';
import { GET_USER_AGREEMENTS_v2, SET_USER_AGREEMENTS_V2 } from './documents';
import type { ConsentFlow, ConsentOption } from './types';

const afterEarlierSaves = createQueue();

/** Gives whatever consents arrived, also beside errors. */
export async function fetchConsents(flow?: ConsentFlow): Promise<ConsentOption[]> {
  // A load that overtook a save would bring the old answers back.
  const client = await afterEarlierSaves(() => userServiceClient);
  const { data, error } = await client.query({
    query: GET_USER_AGREEMENTS_v2,
    variables: { locale: currentLanguage(), newStatusFlow: true, flow },
  });
  if (error && !data) throw error;
  return data?.consent?.consentOptions?.filter((consent) => consent !== null) ?? [];
}

export async function saveConsents(list: readonly ConsentOption[]) {
  // Taken now: by this save's turn another customer may be signed in.
  const client = userServiceClient;
  const purposes = list.map((consent) => ({ id: consent.id, accepted: getConsentBoolValue(consent) }));
  const { data } = await afterEarlierSaves(() =>
    client.mutate({ mutation: SET_USER_AGREEMENTS_V2, variables: { purposes, newStatusFlow: true } }),
  );
  return data?.consentUpdate;
}
