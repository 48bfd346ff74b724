import { useRef } from 'react';
import type { View } from 'react-native';
import { captureView } from '@/platform/viewCapture';
import type { CaptureSettings } from '@/platform/viewCapture/types';

/** The view that takes the reference needs `collapsable={false}`, or Android folds it away. */
export function useConvertComponentToImg(settings: CaptureSettings) {
  const viewRef = useRef<View>(null);

  async function convertComponentToImg() {
    const picture = viewRef.current && (await captureView(viewRef.current, settings));
    if (!picture) throw new Error('The view could not be captured');
    return picture;
  }

  return [viewRef, convertComponentToImg] as const;
}
