export type Splash = {
  /** Keeps the native splash screen up past the first frame. */
  hold(): void;
  hide(): Promise<unknown>;
};
