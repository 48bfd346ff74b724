export type Haptics = {
  /** A light tap; a phone without a haptic engine vibrates briefly instead. */
  impactLight(): Promise<boolean>;
};
