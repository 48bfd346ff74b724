import type { WindowMode } from './types';

/** Does nothing: a browser makes room for the keyboard automatically. */
export const AndroidUtilsModule: WindowMode = { setWindowAdjustResize() {}, setWindowAdjustPan() {} };
