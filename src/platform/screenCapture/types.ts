/** Forbids or allows screenshots and screen recordings. Each function returns whether it succeeded. */
export type ScreenCapture = { forbid(): Promise<boolean>; allow(): Promise<boolean> };
