import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type DerivedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { CarouselCounter } from './CarouselCounter';

type Props = {
  /** The carousel's scroll position, counted in slides. */
  progress: DerivedValue<number>;
  total: number;
  style?: StyleProp<ViewStyle>;
};

export function ProgressCarouselCounter({ progress, total, style }: Props) {
  const [index, setIndex] = useState(0);

  useAnimatedReaction(
    () => Math.round(progress.get()),
    (nearest, before) => {
      if (nearest !== before) scheduleOnRN(setIndex, nearest);
    },
  );

  // While a looping carousel moves from the last slide to the first, `index` can equal `total`. The counter then shows 1.
  return (
    <CarouselCounter currentIndex={index < total ? Math.max(index, 0) : 0} total={total} style={style} />
  );
}
