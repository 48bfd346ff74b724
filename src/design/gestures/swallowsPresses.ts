import { Platform } from 'react-native';

const yes = () => true;
const stop = (event: Event) => event.stopPropagation();

/** Props for a view inside a pressable one: what is pressed in it stays in it. Far lighter than a `Pressable`. */
export const swallowsPresses: object =
  Platform.OS === 'web'
    ? { onStartShouldSetResponder: yes, onClick: stop, onKeyDown: stop }
    : { onStartShouldSetResponder: yes };
