import { network } from '@/platform/network';

export const NETWORK_REQUEST_FAILED = 'Network request failed';

/** Every service call goes through here. Each platform words a failed connection otherwise: this gives one wording. */
export async function sendRequest(input: RequestInfo | URL, init?: RequestInit): Promise<Response> {
  try {
    return await network.fetch(input, init);
  } catch (failure) {
    throw init?.signal?.aborted ? failure : new TypeError(NETWORK_REQUEST_FAILED);
  }
}
