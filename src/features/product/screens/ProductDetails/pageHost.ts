import { createContext, use } from 'react';
import type { AppNavigation } from '@/navigation/types';

export type PageHost = {
  productId: string;
  navigation: AppNavigation;
  /** Whether the page is in the bottom sheet. */
  isPopup: boolean;
  /**
   * Runs a step that opens another screen. All such steps must use this function, because an open product sheet has to close
   * first.
   */
  leave: (step: () => void) => void;
};

export const PageHostContext = createContext<PageHost | null>(null);

export function usePageHost() {
  const host = use(PageHostContext);
  if (!host) throw new Error('A section of the product page stands outside its container');
  return host;
}
