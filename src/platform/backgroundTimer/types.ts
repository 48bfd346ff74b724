/** Starts a timer that also runs while the app is in the background. Returns a function that cancels the timer. */
export type StartBackgroundTimer = (run: () => void, ms: number) => () => void;
