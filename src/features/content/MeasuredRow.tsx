import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { MeasuredRowProps } from './useDrawnRows';

/**
 * Reports the height of a row to `useDrawnRows`. In the browser, `onLayout` would be slower: it also computes the row's
 * position from all surrounding views.
 */
export function MeasuredRow({ row, onHeight, ...view }: MeasuredRowProps) {
  const frame = useRef<View>(null);
  useEffect(() => {
    // Ignores the height while the row's width is 0, because the screen is then hidden.
    const observer = new ResizeObserver(
      ([entry]) => entry?.contentRect.width && onHeight(row, entry.contentRect.height),
    );
    observer.observe(frame.current as unknown as HTMLElement);
    return () => observer.disconnect();
  }, [row, onHeight]);
  return <View {...view} ref={frame} />;
}
