import type { WindowMode } from './types';

/** A browser makes room for the keyboard by itself. */
export const AndroidUtilsModule: WindowMode = { setWindowAdjustResize() {}, setWindowAdjustPan() {} };
