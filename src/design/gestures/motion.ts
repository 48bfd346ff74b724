import { Easing } from 'react-native-reanimated';

/** How something that was dragged comes to rest. */
export const SETTLE = { duration: 250, easing: Easing.out(Easing.cubic) };
/** A flick counts as the distance that it would cover in this many seconds. */
export const FLICK_REACH = 0.1;
