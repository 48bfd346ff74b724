import { isRetailerOrigin } from '@/configuration/environment';
import { useAppSelector } from '@/core/storeHooks';
import { isSameOrigin } from '../addresses';

/** The pages that may steer the app: the retailer's own, and the one that its checkout service named. */
export function useIsTrusted() {
  const checkoutPage = useAppSelector((state) => state.checkout.webUrl);
  return (sender: string) => isRetailerOrigin(sender) || isSameOrigin(sender, checkoutPage);
}
