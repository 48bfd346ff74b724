import { HTTPS } from './constants';

/** Adds "https://" if a URL has no scheme, because some services leave it out. Returns an empty text if there is no URL. */
export const getImageUrlWithProtocol = (url?: string | null) =>
  !url || /^https?:\/\//i.test(url) ? (url ?? '') : `${HTTPS}${url}`;
