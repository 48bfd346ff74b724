import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';
import { attempt } from '../guard';
import type { ScreenCapture } from './types';

export const PreventScreenshotModule: ScreenCapture | undefined = {
  forbid: () => attempt('Forbidding screen capture', () => preventScreenCaptureAsync()),
  allow: () => attempt('Allowing screen capture', () => allowScreenCaptureAsync()),
};
