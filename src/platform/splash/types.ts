export type Splash = {
  /** Keeps the native splash screen visible until `hide` is called. */
  hold(): void;
  hide(): Promise<unknown>;
};
