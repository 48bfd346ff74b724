import { Platform } from 'react-native';

const yes = () => true;
const stop = (event: Event) => event.stopPropagation();

/**
 * Props for a view inside a pressable element. Pressing the view does not press that element. A view with these props renders
 * much faster than a `Pressable`.
 */
export const swallowsPresses: object =
  Platform.OS === 'web'
    ? { onStartShouldSetResponder: yes, onClick: stop, onKeyDown: stop }
    : { onStartShouldSetResponder: yes };
