import type { View } from 'react-native';

export type CaptureSettings = { result: 'base64' | 'data-uri' };

/** A PNG picture of a view, or null when none could be taken. */
export type CaptureView = (view: View, settings: CaptureSettings) => Promise<string | null>;
