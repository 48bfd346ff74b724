const listeners = new Set<() => void>();
let isRequested = false;

function set(value: boolean) {
  isRequested = value;
  for (const listener of listeners) listener();
}

/** The client layer has the customer logged out: `LogoutRequestProvider` does it, and ends the request. */
export const requestLogout = () => set(true);
export const endLogoutRequest = () => set(false);
export const isLogoutRequested = () => isRequested;

export function onLogoutRequest(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}
