import { type PropsWithChildren, useEffect, useSyncExternalStore } from 'react';
import { useDispatch } from 'react-redux';
import { endLogoutRequest, isLogoutRequested, onLogoutRequest } from '@/clients/logoutRequest';
import { logoutAction } from '@/features/auth/actions';

/** Logs the customer out when a service client asks for it. */
export function LogoutRequestProvider({ children }: PropsWithChildren) {
  const dispatch = useDispatch();
  const isRequested = useSyncExternalStore(onLogoutRequest, isLogoutRequested);

  useEffect(() => {
    if (!isRequested) return;
    dispatch(logoutAction());
    endLogoutRequest();
  }, [dispatch, isRequested]);

  return children;
}
