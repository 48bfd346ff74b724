/** How Android makes room for the keyboard: it makes the app's window smaller, or moves the window up. */
export type WindowMode = {
  setWindowAdjustResize(): void;
  setWindowAdjustPan(): void;
};
