import { AppState, Platform } from 'react-native';

/** The system may end an app at any moment while it isn't in front, and a browser its tab. */
export const isAway = () => ['background', 'inactive'].includes(AppState.currentState);

let isTabClosing = false;
if (Platform.OS === 'web') {
  addEventListener('pagehide', () => (isTabClosing = true));
  addEventListener('pageshow', () => (isTabClosing = false));
}

/** A closing tab sends what goes out at once, and learns of no reply. */
export const isClosing = () => isTabClosing;

/** For what is neither sent nor stored yet: `finish` is called each time the app leaves the front. */
export function onLeavingFront(finish: () => unknown) {
  const subscription = AppState.addEventListener('change', (state) => void (state !== 'active' && finish()));
  return () => subscription.remove();
}

/** A timer for what the customer has done: it ends early as the app leaves the front. Gives the way to cancel it. */
export function soon(run: () => unknown, ms: number) {
  let isPending = true;
  const timer = setTimeout(finish, ms);
  const stopWatching = onLeavingFront(finish);

  function stop() {
    isPending = false;
    clearTimeout(timer);
    stopWatching();
  }
  function finish() {
    if (!isPending) return;
    stop();
    run();
  }

  if (isAway()) finish();
  return stop;
}
