type ClientKeys = { idToken: string; sessionId: string };

let keys: ClientKeys | undefined;
let follower: ((keys: ClientKeys) => void) | undefined;

/** Stands between the root component, which is part of the first load, and the clients, which are not. */
export const clientKeys = {
  get: () => keys,
  /** Has every client rebuilt: at once, or as soon as their code is there. */
  set(latest: ClientKeys) {
    keys = latest;
    follower?.(latest);
  },
  follow(rebuild: (keys: ClientKeys) => void) {
    follower = rebuild;
    if (keys) rebuild(keys);
  },
};
