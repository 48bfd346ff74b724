import type { PropsWithChildren } from 'react';
import { useAppStateChange } from '@/core/useAppStateChange';
import { trackingPermission } from '@/platform/trackingPermission';

/** Asks for the tracking permission when the app becomes active, until the customer has decided. */
export function TrackingTransparencyProvider({ children }: PropsWithChildren) {
  useAppStateChange(async (state) => {
    if (state === 'active' && (await trackingPermission.getStatus()) === 'not-determined')
      await trackingPermission.request();
  });
  return children;
}
