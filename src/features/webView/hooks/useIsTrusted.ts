import { useState } from 'react';
import { useStore } from 'react-redux';
import { isRetailerOrigin } from '@/configuration/environment';
import type { RootState } from '@/core/storeHooks';
import { isSameOrigin } from '../addresses';

/** The pages that may steer the app: the retailer's own, and the one that its checkout service named. */
export function useIsTrusted() {
  const { getState } = useStore<RootState>();
  // The next purchase may begin above this page.
  const [checkoutPage] = useState(() => getState().checkout.webUrl);
  return (sender: string) => isRetailerOrigin(sender) || isSameOrigin(sender, checkoutPage);
}
