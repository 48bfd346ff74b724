import type { ReactElement } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { Carousel, type CarouselPanGesture } from 'react-native-reanimated-carousel';
import { scheduleOnRN } from 'react-native-worklets';
import { useSteadyCallback } from '@/core/useSteadyCallback';
import { ignoreNextClick } from '../gestures/ignoreNextClick';

/** How far a finger must move sideways before the slider moves. Until then, the page can scroll instead. */
const PAN_DISTANCE = 10;

export type SliderProps<Item> = {
  items: Item[];
  renderItem: (item: Item, index: number) => ReactElement;
  width: number;
  height: number;
  loop?: boolean;
  autoplay?: boolean;
  autoplayInterval?: number;
  /** How many slides stay rendered. With 0, all slides stay rendered. */
  windowSize?: number;
  /** Receives the slider's scroll position, counted in slides. */
  progress?: SharedValue<number>;
  onSnapToItem?: (index: number) => void;
  /** Called when a finger touches the slider, whether for a tap, a swipe or a scroll of the page. */
  onTouch?: () => void;
  /** Called when a swipe begins: with 1 towards the next slide, with -1 towards the previous one. */
  onSwipe?: (step: 1 | -1) => void;
  testID?: string;
};

/** The slider that all rows of banners use. */
export function Slider<Item>(props: SliderProps<Item>) {
  const { items, renderItem, width, height, autoplayInterval = 0 } = props;
  const onTouch = useSteadyCallback(() => props.onTouch?.());
  const onSwipe = useSteadyCallback((step: 1 | -1) => props.onSwipe?.(step));
  const slides = items.length > 1;

  function configurePan(pan: CarouselPanGesture) {
    pan.config.touchAction = 'pan-y';
    pan
      .activeOffsetX([-PAN_DISTANCE, PAN_DISTANCE])
      .onBegin(() => {
        'worklet';
        scheduleOnRN(onTouch);
      })
      .onStart(({ translationX, velocityX }) => {
        'worklet';
        scheduleOnRN(onSwipe, (translationX || velocityX) > 0 ? -1 : 1);
      })
      .onEnd(() => {
        'worklet';
        scheduleOnRN(ignoreNextClick);
      });
  }

  return (
    <Carousel
      testID={props.testID}
      data={items}
      renderItem={({ item, index }) => renderItem(item, index)}
      style={{ width, height }}
      itemSize={width}
      loop={slides && (props.loop ?? true)}
      autoplay={slides && props.autoplay}
      autoplayInterval={autoplayInterval}
      renderWindowSize={props.windowSize || undefined}
      progress={props.progress}
      onSnapToItem={props.onSnapToItem}
      onConfigurePanGesture={configurePan}
    />
  );
}
