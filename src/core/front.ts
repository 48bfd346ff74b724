import { AppState, Platform } from 'react-native';

/** Whether the app is in the background. The system may end a background app at any moment. */
export const isAway = () => ['background', 'inactive'].includes(AppState.currentState);

let isTabClosing = false;
if (Platform.OS === 'web') {
  addEventListener('pagehide', () => (isTabClosing = true));
  addEventListener('pageshow', () => (isTabClosing = false));
}

/** Whether the browser tab is closing. Requests sent now still reach the server, but their replies are lost. */
export const isClosing = () => isTabClosing;

/** Calls `finish` each time the app leaves the foreground. Use `finish` to send or store the customer's latest changes. */
export function onLeavingFront(finish: () => unknown) {
  const subscription = AppState.addEventListener('change', (state) => void (state !== 'active' && finish()));
  return () => subscription.remove();
}

/**
 * Calls `run` after `ms`, or earlier if the app leaves the foreground. Use it to store or send what the customer has changed.
 * Returns a function that cancels the call.
 */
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
