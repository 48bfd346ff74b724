import type { Token } from '../requestHeaders';

let current: Token | undefined;
let follower: ((token?: Token) => void) | undefined;

/** Stands between the registry, which is part of the first load, and the client library, which is not. */
export const libraryToken = {
  get: () => current,
  set(token?: Token) {
    current = token;
    follower?.(token);
  },
  follow(rebuild: (token?: Token) => void) {
    follower = rebuild;
  },
};
