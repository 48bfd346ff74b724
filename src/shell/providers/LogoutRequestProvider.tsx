import { type PropsWithChildren, useEffect, useSyncExternalStore } from 'react';
import { useDispatch } from 'react-redux';
import { endLogoutRequest, isLogoutRequested, onLogoutRequest } from '@/clients/logoutRequest';
import { logoutAction } from '@/features/auth/actions';

/** Turns the client layer's request for a logout into the logout action. */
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
