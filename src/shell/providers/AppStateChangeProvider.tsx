import type { PropsWithChildren } from 'react';
import { useDispatch } from 'react-redux';
import { useAppStateChange } from '@/core/useAppStateChange';
import { getNotificationTokenAction } from '@/features/notifications/actions';
import { trackAppStateEventAction } from '@/tracking/actions';

export function AppStateChangeProvider({ children }: PropsWithChildren) {
  const dispatch = useDispatch();
  useAppStateChange((state) => {
    dispatch(trackAppStateEventAction(state));
    if (state === 'active') dispatch(getNotificationTokenAction());
  });
  return children;
}
