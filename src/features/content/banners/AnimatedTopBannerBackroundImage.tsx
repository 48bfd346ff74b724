import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { whenIdle } from '@/core/whenIdle';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { getResizedImgUri } from '@/design/images/getResizedImgUri';
import { prefetch } from '@/design/images/prefetch';
import {
  ANIMATED_TOP_BANNER_OPACITY_ANIMATION_DURATION_MS,
  ANIMATED_TOP_BANNER_DIMENSIONS as SIZE,
} from './dimensions';
import { getImageSource } from './items';
import type { ConfigurableBannerSlide } from './slides';

const FADE = {
  duration: ANIMATED_TOP_BANNER_OPACITY_ANIMATION_DURATION_MS,
  easing: Easing.inOut(Easing.ease),
};

type Props = { slides: ConfigurableBannerSlide[]; currentIndex: number };

export function useAnimatedTopBannerImagesPreload({ slides, currentIndex }: Props) {
  const requested = useRef(new Set<string>());
  useEffect(() => {
    const neighbours = [slides[(currentIndex + 1) % slides.length], slides.at(currentIndex - 1)];
    const addresses = new Set(neighbours.flatMap((slide) => getResizedImgUri(SIZE, slide?.image) ?? []));
    return whenIdle(() => {
      const missing = [...addresses].filter((address) => !requested.current.has(address));
      for (const address of missing) {
        requested.current.add(address);
        void prefetch(address);
      }
    });
  }, [slides, currentIndex]);
}

const Picture = ({ slide }: { slide?: ConfigurableBannerSlide }) => (
  <ResizedImage
    {...SIZE}
    source={getImageSource(slide?.image)}
    alt=""
    priority="high"
    resizeMode="contain"
    style={[SIZE, { backgroundColor: slide?.backgroundColour ?? undefined }]}
  />
);

type LayerProps = {
  slide?: ConfigurableBannerSlide;
  index: number;
  isShown: boolean;
  onShown: (index: number) => void;
};

export function useAnimatedTopBannerAnimatedBgImg({ index, isShown, onShown }: Omit<LayerProps, 'slide'>) {
  const opacity = useSharedValue(isShown ? 1 : 0);
  useEffect(() => {
    if (isShown) return opacity.set(1);
    opacity.set(
      withTiming(1, FADE, (isFinished) => {
        if (isFinished) scheduleOnRN(onShown, index);
      }),
    );
  }, [isShown, index, onShown, opacity]);
  return useAnimatedStyle(() => ({ opacity: opacity.get() }));
}

function Layer({ slide, ...layer }: LayerProps) {
  const animatedBackgroundSlideOpacityStyle = useAnimatedTopBannerAnimatedBgImg(layer);

  return (
    <Animated.View style={[StyleSheet.absoluteFill, animatedBackgroundSlideOpacityStyle]}>
      <Picture slide={slide} />
    </Animated.View>
  );
}

/**
 * Renders the current banner across the full width, behind the slides. A new banner fades in over the previous one and then
 * replaces it.
 */
export function AnimatedTopBannerBackroundImage({ slides, currentIndex }: Props) {
  const [staticBackgroundSlideIndex, setStaticIndex] = useState(currentIndex);
  useAnimatedTopBannerImagesPreload({ slides, currentIndex });

  return (
    <View style={styles.behind}>
      {[...new Set([staticBackgroundSlideIndex, currentIndex])].map((index) => (
        <Layer
          key={index}
          index={index}
          slide={slides[index]}
          isShown={index === staticBackgroundSlideIndex}
          onShown={setStaticIndex}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ behind: { ...SIZE, position: 'absolute', pointerEvents: 'none' } });
