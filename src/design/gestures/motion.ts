import { Easing } from 'react-native-reanimated';

/** The animation that moves an element to its final position after a drag. */
export const SETTLE = { duration: 250, easing: Easing.out(Easing.cubic) };
/** How much a fast swipe counts in addition to its distance: its speed times this number of seconds. */
export const FLICK_REACH = 0.1;
