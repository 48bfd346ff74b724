import { apolloClient } from '@/clients/registry';
import { trackError } from '@/tracking/trackError';
import { GET_ZIP_CODE_BY_STORE } from './documents';

/** Returns undefined if the request fails. */
export async function getZipCodesOfStores() {
  try {
    const { data, error } = await apolloClient.query({ query: GET_ZIP_CODE_BY_STORE, errorPolicy: 'all' });
    if (!data) throw error ?? new Error('The reply holds no data');
    return data.zipCodeByStore;
  } catch (failure) {
    trackError(failure);
    return undefined;
  }
}
