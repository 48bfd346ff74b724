import type { PropsWithChildren, ReactNode } from 'react';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { ScreenState } from '@/design/molecules/ScreenState';
import { getSessionAction } from '@/features/auth/actions';
import { selectSessionId } from '@/features/auth/selectors';
import { selectAccountAccessToken } from '../selectors';

/**
 * What differs for a visitor. Who started the app without a network has a session that the service could not be asked for
 * yet: they are no visitor, and could not log in either.
 */
export function OnceIdentified({ children, skeleton }: PropsWithChildren<{ skeleton?: ReactNode }>) {
  const dispatch = useDispatch();
  const isSignedIn = Boolean(useAppSelector(selectAccountAccessToken));
  const sessionId = useAppSelector(selectSessionId);
  const hasFailed = useAppSelector((state) => state.auth.isUnanswered);
  if (!sessionId || isSignedIn) return children;
  return (
    <ScreenState
      isEmpty
      isLoading={!hasFailed}
      hasFailed={hasFailed}
      skeleton={skeleton}
      onRetry={() => dispatch(getSessionAction({ sessionId, refresh: false }))}
    />
  );
}
