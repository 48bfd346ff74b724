import * as flags from './flagKeys';

/** Debug-menu switches that start off with real settings and on with the sample, which shows every feature. */
export const sampleSwitches: readonly string[] = [
  // Express
  flags.SHOPPING_EXPRESS_ENTRY_POINT_ANIMATION_ENABLED,
];
