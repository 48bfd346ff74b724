import { HTTPS } from './constants';

/** The services send some addresses without a scheme. No address stays none. */
export const getImageUrlWithProtocol = (url?: string | null) =>
  !url || /^https?:\/\//i.test(url) ? (url ?? '') : `${HTTPS}${url}`;
