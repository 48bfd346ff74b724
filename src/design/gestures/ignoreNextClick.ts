import { Platform } from 'react-native';

/**
 * Ignores the click that a browser sends at the end of a drag with the mouse. Otherwise, the click would press the row or
 * picture that was dragged.
 */
export function ignoreNextClick() {
  if (Platform.OS !== 'web') return;
  const swallow = (event: Event) => event.stopPropagation();
  window.addEventListener('click', swallow, true);
  setTimeout(() => window.removeEventListener('click', swallow, true));
}
