import type { WindowMode } from './types';

export const AndroidUtilsModule = {
  setWindowAdjustResize: jest.fn(),
  setWindowAdjustPan: jest.fn(),
} satisfies WindowMode;
