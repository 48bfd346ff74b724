import { useReactiveVar } from '@apollo/client/react';
import { type PropsWithChildren, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { logoutCleanup } from '@/clients/logoutCleanup';
import { logoutAction } from '@/features/auth/actions';

/** Turns the client layer's request for a logout into the logout action. */
export function LogoutCleanupProvider({ children }: PropsWithChildren) {
  const dispatch = useDispatch();
  const isRequested = useReactiveVar(logoutCleanup);

  useEffect(() => {
    if (!isRequested) return;
    dispatch(logoutAction());
    logoutCleanup(false);
  }, [dispatch, isRequested]);

  return children;
}
