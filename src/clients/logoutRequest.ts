const listeners = new Set<() => void>();
let isRequested = false;

function set(value: boolean) {
  isRequested = value;
  for (const listener of listeners) listener();
}

/** Asks for a logout from within the service clients. `LogoutRequestProvider` then logs the customer out. */
export const requestLogout = () => set(true);
export const endLogoutRequest = () => set(false);
export const isLogoutRequested = () => isRequested;

export function onLogoutRequest(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}
