import type { AppNavigation } from './types';

/**
 * Goes back one screen. If the tab's stack has only this screen, as after a link, goes to the previous tab, or closes the page
 * that contains the stack.
 */
export function popScreen(navigation: AppNavigation) {
  if (navigation.canGoBack()) navigation.goBack();
}
