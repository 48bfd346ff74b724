import type { ScreenCapture } from './types';

/** A page has no say in this: there is no module. */
export const PreventScreenshotModule: ScreenCapture | undefined = undefined;
