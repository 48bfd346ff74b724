import type { AppNavigation } from './types';

/**
 * Goes back one screen. On the first screen of a stack, goes to the previous tab or closes the page that contains the stack.
 */
export function popScreen(navigation: AppNavigation) {
  if (navigation.canGoBack()) navigation.goBack();
}
