const listeners = new Set<() => void>();
let isRequested = false;

function set(value: boolean) {
  isRequested = value;
  for (const listener of listeners) listener();
}

/**
 * Asks the app to log the customer out, for example after a service has ended the session. `LogoutRequestProvider` does the
 * logout.
 */
export const requestLogout = () => set(true);
export const endLogoutRequest = () => set(false);
export const isLogoutRequested = () => isRequested;

export function onLogoutRequest(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}
