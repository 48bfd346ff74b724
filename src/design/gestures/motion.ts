import { Easing } from 'react-native-reanimated';

/** The animation that moves an element to its final position after a drag. */
export const SETTLE = { duration: 250, easing: Easing.out(Easing.cubic) };
/** A swipe counts as if the finger had continued to move for this many seconds, so that a short but fast swipe is enough. */
export const FLICK_REACH = 0.1;
