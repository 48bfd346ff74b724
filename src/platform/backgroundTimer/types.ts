/** Starts a timer that also runs while the app is in the background. Returns a function that cancels it. */
export type StartBackgroundTimer = (run: () => void, ms: number) => () => void;
