import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { accessibility } from '@/design/accessibility';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { radius } from '@/design/tokens/radius';
import { useAbsoluteHeaderHeight } from '@/features/home/hooks/useAbsoluteHeaderAnimation';
import {
  ANIMATED_TOP_BANNER_IMAGE_MAIN_GRAPHIC_MARGIN_BOTTOM,
  ANIMATED_TOP_BANNER_OPACITY_ANIMATION_DURATION_MS,
  ANIMATED_TOP_BANNER_IMAGE_MAIN_GRAPHIC_WIDTH as CARD_WIDTH,
  INBETWEEN_BANNER_HEIGHT,
  ANIMATED_TOP_BANNER_IMAGE_MAIN_GRAPHIC_MARGIN_HORIZONTAL as MARGIN,
  ANIMATED_TOP_BANNER_DIMENSIONS as TOP,
} from './dimensions';
import type { ConfigurableBannerSlide } from './slides';

type Props = { item: ConfigurableBannerSlide; isActiveItem: boolean };

export const getImageSource = (image?: string | null) => (image ? { uri: image } : undefined);

const pressOf = (item: ConfigurableBannerSlide) =>
  ({ role: 'link', 'aria-label': item.title, onPress: () => item.onPress?.() }) as const;
const idOf = ({ item, isActiveItem }: Props) =>
  accessibility(`content_carousel_item_${isActiveItem ? 'active_' : ''}${item.id}`);
const groundOf = (item: ConfigurableBannerSlide) => ({ backgroundColor: item.backgroundColour ?? undefined });

/**
 * Returns the opacity of a slide's picture. The current slide becomes invisible once the background behind it has faded to the
 * same picture.
 */
export function useAnimatedTopBannerItemOpacity(isActive: boolean) {
  const [isHandedOver, setHandedOver] = useState(false);
  useEffect(() => {
    if (!isActive) return;
    const timer = setTimeout(() => setHandedOver(true), ANIMATED_TOP_BANNER_OPACITY_ANIMATION_DURATION_MS);
    return () => {
      clearTimeout(timer);
      setHandedOver(false);
    };
  }, [isActive]);
  return isActive && isHandedOver ? 0 : 1;
}

/** A card that shows a part of the banner's picture, exactly in front of the same part of the background picture. */
export function TopBannerItem(props: Props) {
  const { item } = props;
  const headerHeight = useAbsoluteHeaderHeight();
  const opacity = useAnimatedTopBannerItemOpacity(props.isActiveItem);
  const height = TOP.height - headerHeight - ANIMATED_TOP_BANNER_IMAGE_MAIN_GRAPHIC_MARGIN_BOTTOM;

  return (
    <Pressable {...pressOf(item)} style={TOP}>
      <View style={[styles.card, { marginTop: headerHeight, height }]}>
        <View {...idOf(props)} style={[TOP, groundOf(item), { top: -headerHeight, left: -MARGIN, opacity }]}>
          <ResizedImage
            source={getImageSource(item.image)}
            alt=""
            width={CARD_WIDTH}
            height={TOP.height}
            resizeMode="contain"
            draggable={false}
            style={TOP}
          />
        </View>
      </View>
    </Pressable>
  );
}

const IN_BETWEEN = { width: CARD_WIDTH, height: INBETWEEN_BANNER_HEIGHT };

export const InbetweenBannerItem = (props: Props) => (
  <Pressable {...pressOf(props.item)} style={[styles.card, groundOf(props.item)]}>
    <View {...idOf(props)}>
      <ResizedImage
        {...IN_BETWEEN}
        source={getImageSource(props.item.image)}
        alt=""
        hasBone
        priority="low"
        resizeMode="contain"
        draggable={false}
        style={IN_BETWEEN}
      />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    alignSelf: 'center',
    borderRadius: radius.tds_global_radius_8,
    overflow: 'hidden',
  },
});
