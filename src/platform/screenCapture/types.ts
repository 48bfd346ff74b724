/** Forbids and allows screenshots and recordings. Each call tells whether it went through. */
export type ScreenCapture = { forbid(): Promise<boolean>; allow(): Promise<boolean> };
