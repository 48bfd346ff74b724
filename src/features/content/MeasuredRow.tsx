import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { MeasuredRowProps } from './useDrawnRows';

/**
 * Tells `useDrawnRows` how high a row is, whatever it holds. In the browser `onLayout` also works out its place, from
 * those of all the views around it.
 */
export function MeasuredRow({ row, onHeight, ...view }: MeasuredRowProps) {
  const frame = useRef<View>(null);
  useEffect(() => {
    // On a hidden screen it has no size, and keeps the one that it had.
    const observer = new ResizeObserver(
      ([entry]) => entry?.contentRect.width && onHeight(row, entry.contentRect.height),
    );
    observer.observe(frame.current as unknown as HTMLElement);
    return () => observer.disconnect();
  }, [row, onHeight]);
  return <View {...view} ref={frame} />;
}
