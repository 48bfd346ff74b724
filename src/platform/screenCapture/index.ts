import type { ScreenCapture } from './types';

/** Undefined, because a web page cannot prevent screenshots. */
export const PreventScreenshotModule: ScreenCapture | undefined = undefined;
