import type { View } from 'react-native';

export type CaptureSettings = { result: 'base64' | 'data-uri' };

/** Captures a view as a PNG image. Returns null if this fails. */
export type CaptureView = (view: View, settings: CaptureSettings) => Promise<string | null>;
