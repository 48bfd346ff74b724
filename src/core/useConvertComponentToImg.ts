import { useRef } from 'react';
import type { View } from 'react-native';
import { captureView } from '@/platform/viewCapture';
import type { CaptureSettings } from '@/platform/viewCapture/types';

/**
 * Returns a ref for a view, and a function that captures this view as an image. Set `collapsable={false}` on the view:
 * otherwise Android may remove it from the native view tree.
 */
export function useConvertComponentToImg(settings: CaptureSettings) {
  const viewRef = useRef<View>(null);

  async function convertComponentToImg() {
    const picture = viewRef.current && (await captureView(viewRef.current, settings));
    if (!picture) throw new Error('The view could not be captured');
    return picture;
  }

  return [viewRef, convertComponentToImg] as const;
}
