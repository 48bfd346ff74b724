import { createContext, use, useEffect, useRef } from 'react';
import { Dimensions, View, type ViewProps } from 'react-native';

/** A screen provides its focus state here; without that no `InView` measures or reports. */
export const InViewContext = createContext({ enableInView: false });

export type InViewRectangle = { top: number; bottom: number; left: number; right: number };

type Props = ViewProps & {
  /** Hears the first measurement and then every change. A new function starts over. */
  onChange?: (inView: boolean, rectangle: InViewRectangle) => void;
  /** Milliseconds between measurements. */
  delay?: number;
  /** The share of the height, from the top, that must be inside the window. */
  threshold?: number;
  /** How far above or below the window still counts as inside it. */
  reach?: number;
};

// Layout is rounded to pixels, so a view as wide as the window can measure a little wider.
const ROUNDING = 0.5;

function isInWindow({ top, bottom, left, right }: InViewRectangle, reach: number) {
  const { width, height } = Dimensions.get('window');
  return Math.min(top + reach, left, height + reach - bottom, width - right) >= -ROUNDING;
}

export function InView({ onChange, delay, threshold, reach = 0, ...view }: Props) {
  const { enableInView } = use(InViewContext);
  const element = useRef<View>(null);

  useEffect(() => {
    if (!enableInView) return;
    let stopped = false;
    let reported: boolean | undefined;

    const report = (left: number, top: number, width: number, height: number) => {
      const rectangle = { top, bottom: top + height * (threshold || 1), left, right: left + width };
      const inView = isInWindow(rectangle, reach);
      if (stopped || inView === reported) return;
      reported = inView;
      onChange?.(inView, rectangle);
    };

    const timer = setInterval(() => element.current?.measureInWindow(report), delay || 1000);
    return () => {
      stopped = true;
      clearInterval(timer);
    };
  }, [enableInView, onChange, delay, threshold, reach]);

  return <View {...view} ref={element} collapsable={false} />;
}
