import { guard } from '../guard';
import type { Cookies } from './types';

// Only these characters are encoded, because they would break the cookie header. All others are sent unchanged, as on phones.
const UNFIT_FOR_COOKIES = /[^!-~]|;/gu;

// Returns false if `url` has another host than the page, because a page can set cookies only for its own host. The port does
// not matter.
const write = (url: string, cookie: string) =>
  guard('Setting a cookie', false, () => {
    if (new URL(url).hostname !== location.hostname) return false;
    // biome-ignore lint/suspicious/noDocumentCookie: the Cookie Store API refuses cookies without "Secure"
    document.cookie = `${cookie}; Path=/; SameSite=Lax`;
    return true;
  });

export const cookies: Cookies = {
  set: (url, { name, value, secure }) =>
    write(url, `${name}=${value.replace(UNFIT_FOR_COOKIES, encodeURIComponent)}${secure ? '; Secure' : ''}`),
  remove: (url, name) => write(url, `${name}=; Max-Age=0`),
};
