import { REPEAT_AND_CHECK } from '@/clients/graphql/sendOnce';
import { userServiceClient } from '@/clients/registry';
import { currentLanguage } from '@/localisation/translator';
import { getConsentBoolValue } from '@/tracking/consent';
import { GET_USER_AGREEMENTS_v2, SET_USER_AGREEMENTS_V2 } from './documents';
import type { ConsentFlow, ConsentOption } from './types';

/** Loads the consents. Returns the consents of the reply even if the reply also contains errors. */
export async function fetchConsents(flow?: ConsentFlow): Promise<ConsentOption[]> {
  const { data, error } = await userServiceClient.query({
    query: GET_USER_AGREEMENTS_v2,
    variables: { locale: currentLanguage(), newStatusFlow: true, flow },
  });
  const consents = data?.consent?.consentOptions;
  if (error && !consents) throw error;
  return consents?.filter((consent) => consent !== null) ?? [];
}

export async function saveConsents(list: readonly ConsentOption[]) {
  const purposes = list.map((consent) => ({ id: consent.id, accepted: getConsentBoolValue(consent) }));
  const { data } = await userServiceClient.mutate({
    mutation: SET_USER_AGREEMENTS_V2,
    variables: { purposes, newStatusFlow: true },
    context: REPEAT_AND_CHECK,
  });
  return data?.consentUpdate;
}
