import { useState } from 'react';
import { useStore } from 'react-redux';
import { isRetailerOrigin } from '@/configuration/environment';
import type { RootState } from '@/core/storeHooks';
import { isSameOrigin } from '../addresses';

/**
 * Returns a function that tells whether a page may control the app. It accepts the retailer's pages, and the checkout page
 * whose URL came from the checkout service.
 */
export function useIsTrusted() {
  const { getState } = useStore<RootState>();
  // Keeps the URL from the first render. A later checkout, in a screen on top of this one, replaces the URL in the Redux store.
  const [checkoutPage] = useState(() => getState().checkout.webUrl);
  return (sender: string) => isRetailerOrigin(sender) || isSameOrigin(sender, checkoutPage);
}
