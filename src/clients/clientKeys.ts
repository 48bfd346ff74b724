type ClientKeys = { idToken: string; sessionId: string };

let keys: ClientKeys | undefined;
let follower: ((keys: ClientKeys) => void) | undefined;

/** Passes the session's keys from the root component to the service clients, whose code loads later. */
export const clientKeys = {
  get: () => keys,
  /** Creates all service clients again with the new keys: now, or as soon as their code has loaded. */
  set(latest: ClientKeys) {
    keys = latest;
    follower?.(latest);
  },
  follow(rebuild: (keys: ClientKeys) => void) {
    follower = rebuild;
    if (keys) rebuild(keys);
  },
};
