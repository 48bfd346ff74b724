import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SCREEN_WIDTH } from '@/configuration/constants/layout';
import { slider } from '@/configuration/constants/values';
import { SHOPPING_BANNER_WINDOW_SIZE } from '@/configuration/flags/valueKeys';
import { getRemoteValue } from '@/configuration/remoteConfig';
import { inOneGo, Later } from '@/core/Later';
import { lazyPart } from '@/core/lazyPart';
import { useAppSelector } from '@/core/storeHooks';
import { CarouselCounter } from '@/design/atoms/CarouselCounter';
import { InView } from '@/design/components/InView';
import type { SliderProps } from '@/design/components/Slider';
import { spaces } from '@/design/tokens/spaces';
import { useAbsoluteHeaderHeight } from '@/features/home/hooks/useAbsoluteHeaderAnimation';
import { useIsSearchInactive } from '@/features/search/hooks/useIsSearchInactive';
import { useIsInFront } from '@/navigation/hooks/useIsInFront';
import { AnimatedTopBannerBackroundImage } from './AnimatedTopBannerBackroundImage';
import { ANIMATED_TOP_BANNER_DIMENSIONS, INBETWEEN_BANNER_HEIGHT } from './dimensions';
import { InbetweenBannerItem, TopBannerItem } from './items';
import type { ConfigurableBannerSlide } from './slides';
import { useBannerCarouselSlideTimeout } from './useBannerCarouselSlideTimeout';

// The slider's code is loaded after the first frame. The first frame shows the first banner without a slider.
const Slider = lazyPart(
  async (): Promise<ComponentType<SliderProps<ConfigurableBannerSlide>>> =>
    (await import('@/design/components/Slider')).Slider,
);

export function useIsSliderAutoPlay() {
  const [isSliderInView, setIsSliderInView] = useState(false);
  const isInFront = useIsInFront();
  const isSearchInactive = useIsSearchInactive();
  const isSliderAutoPlay =
    slider.HOME_CONTENT_SLIDER_AUTOPLAY && isInFront && isSearchInactive && isSliderInView;
  return { isSliderAutoPlay, setIsSliderInView };
}

type Props = {
  slides: [ConfigurableBannerSlide, ...ConfigurableBannerSlide[]];
  isTopBanner: boolean;
  onImpression: (index: number) => void;
  onSlide: (index: number) => void;
};

export function ConfigurableSlider({ slides, isTopBanner, onImpression, onSlide }: Props) {
  const [index, setIndex] = useState(0);
  // Whether the customer can swipe from the first banner back to the last banner. False until a second banner has been
  // displayed.
  const [loops, setLoops] = useState(false);
  const { isSliderAutoPlay, setIsSliderInView } = useIsSliderAutoPlay();
  const autoplayInterval = useBannerCarouselSlideTimeout();
  const windowSize = useAppSelector(() => getRemoteValue(SHOPPING_BANNER_WINDOW_SIZE).asNumber());
  const belowHeader = { top: useAbsoluteHeaderHeight() + spaces.tds_global_space_4 };

  const currentIndex = Math.min(index, slides.length - 1);
  const Item = isTopBanner ? TopBannerItem : InbetweenBannerItem;
  const firstSlide = <Item item={slides[0]} isActiveItem />;

  function snap(to: number) {
    setIndex(to);
    if (to > 0) setLoops(true);
    onImpression(to);
  }

  function swipe(step: number) {
    const to = (currentIndex + step + slides.length) % slides.length;
    onSlide(to);
    if (loops || step > 0) setIndex(to);
  }

  return (
    <InView onChange={setIsSliderInView}>
      {isTopBanner && <AnimatedTopBannerBackroundImage slides={slides} currentIndex={currentIndex} />}
      <Later wait={inOneGo} fallback={firstSlide}>
        <Slider
          items={slides}
          renderItem={(item) => <Item item={item} isActiveItem={item.id === slides[currentIndex]?.id} />}
          fallback={firstSlide}
          width={SCREEN_WIDTH}
          height={isTopBanner ? ANIMATED_TOP_BANNER_DIMENSIONS.height : INBETWEEN_BANNER_HEIGHT}
          loop={loops}
          autoplay={isSliderAutoPlay}
          autoplayInterval={autoplayInterval}
          windowSize={windowSize}
          onSnapToItem={snap}
          onTouch={() => onImpression(currentIndex)}
          onSwipe={swipe}
        />
      </Later>
      <View style={styles.overlay}>
        <CarouselCounter
          currentIndex={currentIndex}
          total={slides.length}
          style={isTopBanner ? belowHeader : styles.inCard}
        />
      </View>
    </InView>
  );
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  inCard: { right: spaces.tds_global_space_24 },
});
