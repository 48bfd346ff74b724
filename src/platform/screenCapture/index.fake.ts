import type { ScreenCapture } from './types';

export const PreventScreenshotModule = {
  forbid: jest.fn(async () => true),
  allow: jest.fn(async () => true),
} satisfies ScreenCapture;
