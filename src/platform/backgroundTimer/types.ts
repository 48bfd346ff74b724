/** A timer that keeps running while the app is in the background. Gives the function that cancels it. */
export type StartBackgroundTimer = (run: () => void, ms: number) => () => void;
