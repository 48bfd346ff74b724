import { Platform } from 'react-native';

/** A mouse that ends a drag also clicks what it holds, which would press the row or picture just dragged. */
export function ignoreNextClick() {
  if (Platform.OS !== 'web') return;
  const swallow = (event: Event) => event.stopPropagation();
  window.addEventListener('click', swallow, true);
  setTimeout(() => window.removeEventListener('click', swallow, true));
}
