/** The screen's brightness, from 0 to 1. */
export type Brightness = {
  /** Null when the platform does not tell. */
  get(): Promise<number | null>;
  set(level: number): Promise<boolean>;
  /** Undoes `set`, given the level from before it. */
  restore(former: number): Promise<boolean>;
};
