/** The screen's brightness, from 0 to 1. */
export type Brightness = {
  /** Returns null if the platform does not report the brightness. */
  get(): Promise<number | null>;
  set(level: number): Promise<boolean>;
  /** Undoes `set`. `former` is the brightness before `set` was called. */
  restore(former: number): Promise<boolean>;
};
