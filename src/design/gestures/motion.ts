import { Easing } from 'react-native-reanimated';

/** The animation that moves an element to its final position after a drag. */
export const SETTLE = { duration: 250, easing: Easing.out(Easing.cubic) };
/**
 * The speed of a swipe times this number of seconds is added to the distance of the swipe. A short but fast swipe therefore has
 * the effect of a longer one.
 */
export const FLICK_REACH = 0.1;
