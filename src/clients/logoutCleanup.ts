const listeners = new Set<() => void>();
let isRequested = false;

/** Write true to have the customer logged out; `LogoutCleanupProvider` answers and writes false back. */
export function logoutCleanup(request?: boolean) {
  if (request !== undefined) {
    isRequested = request;
    for (const listener of listeners) listener();
  }
  return isRequested;
}

export function onLogoutCleanup(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}
