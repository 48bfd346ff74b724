/** How Android makes room for the keyboard: by shrinking the app's window or by shifting it. */
export type WindowMode = {
  setWindowAdjustResize(): void;
  setWindowAdjustPan(): void;
};
