import type { Cookie, Cookies } from './types';

export const cookieJar = new Map<string, Cookie & { url: string }>();

export const cookies: Cookies = {
  set: async (url, cookie) => Boolean(cookieJar.set(cookie.name, { ...cookie, url })),
  remove: async (_url, name) => {
    cookieJar.delete(name);
    return true;
  },
};
