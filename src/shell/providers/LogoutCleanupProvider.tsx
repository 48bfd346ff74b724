import { type PropsWithChildren, useEffect, useSyncExternalStore } from 'react';
import { useDispatch } from 'react-redux';
import { logoutCleanup, onLogoutCleanup } from '@/clients/logoutCleanup';
import { logoutAction } from '@/features/auth/actions';

/** Turns the client layer's request for a logout into the logout action. */
export function LogoutCleanupProvider({ children }: PropsWithChildren) {
  const dispatch = useDispatch();
  const isRequested = useSyncExternalStore(onLogoutCleanup, logoutCleanup);

  useEffect(() => {
    if (!isRequested) return;
    dispatch(logoutAction());
    logoutCleanup(false);
  }, [dispatch, isRequested]);

  return children;
}
