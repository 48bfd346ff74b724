import type { AppNavigation } from './types';

/**
 * Pops one screen. Where that is the only one of its tab's stack, as after a link, the way leads to the tab
 * visited before, or off the page that holds the stack.
 */
export function popScreen(navigation: AppNavigation) {
  if (navigation.canGoBack()) navigation.goBack();
}
