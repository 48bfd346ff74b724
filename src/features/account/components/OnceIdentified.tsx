import type { PropsWithChildren, ReactNode } from 'react';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { ScreenState } from '@/design/molecules/ScreenState';
import { getSessionAction } from '@/features/auth/actions';
import { selectSessionId } from '@/features/auth/selectors';
import { selectAccountAccessToken } from '../selectors';

/**
 * Renders the `children` once it is known whether the customer is signed in. Until then, shows a loader or a retry button.
 * After a start without a network, the stored session can't be confirmed until the network is back.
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
