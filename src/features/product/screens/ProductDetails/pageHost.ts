import { createContext, use } from 'react';
import type { AppNavigation } from '@/navigation/types';

export type PageHost = {
  productId: string;
  navigation: AppNavigation;
  /** The page is in the bottom sheet. */
  isPopup: boolean;
  /** Every step that opens another screen goes through here. */
  leave: (step: () => void) => void;
};

export const PageHostContext = createContext<PageHost | null>(null);

export function usePageHost() {
  const host = use(PageHostContext);
  if (!host) throw new Error('A section of the product page stands outside its container');
  return host;
}
