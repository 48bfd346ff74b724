/*
 * Renders the banner area of a category and decides between one banner and a carousel. A single
 * banner is mapped to the configurable form and then to a slide item with its press action, while
 * the mapped form also supplies the analytics properties. Its impression depends on screen focus,
 * so coming back to the screen reports it again.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import type { CategoriesContract } from '@/clients/library/pageStructure/contracts';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { radius } from '@/design/tokens/radius';
import {
  getConfigurableBannerV2Slider,
  getMappedConfigurableBanners,
} from '@/features/content/banners/slides';
import { BANNER } from '@/features/content/targets';
import type { AppNavigation } from '@/navigation/types';
import { trackSDKEventAction } from '@/tracking/actions';
import { AnalyticsEvents } from '@/tracking/catalogue';
import { SOURCE_EVENTS } from '@/tracking/events';
import { useCategories } from '../../hooks/useCategories';
import {
  CATEGORY_BANNER_ASPECT_RATIO,
  CATEGORY_BANNER_CAROUSEL_WIDTH,
  CATEGORY_BANNER_HEIGHT,
} from '../../metrics';
import { CategoryBannerCarousel } from './CategoryBannerCarousel';

const { BANNER_CLICK, BANNER_IMPRESSION } = AnalyticsEvents.Shopping;

type Props = { category: CategoriesContract };

/** Shows the category's `topBanner`, or a carousel of its `topBanners` if `topBanner` is missing. */
export function CategoryBanners({ category }: Props) {
  const { topBanner, topBanners, categoryId, title } = category;
  // Banners without an app image are dropped here, so the carousel's indexes, including those sent
  // to analytics, count only the remaining ones.
  const banners = (topBanners ?? []).filter(({ format }) => format?.appImageUrl);
  // This choice is final: if `topBanner` maps to no banner, the section renders nothing and the
  // carousel is not tried.
  if (topBanner) return <SingleCategoryBannerSection category={category} />;
  return (
    banners.length > 0 && (
      <CategoryBannerCarousel banners={banners} categoryId={categoryId} categoryName={title} />
    )
  );
}

function SingleCategoryBannerSection({ category }: Props) {
  const dispatch = useDispatch();
  const navigation = useNavigation<AppNavigation>();
  const isFocused = useIsFocused();
  const { categoriesList } = useCategories();
  const { topBanner, categoryId, title: categoryName } = category;
  // The mapper takes a list, so the banner is wrapped in one. An empty result leaves `banner`
  // undefined.
  const [banner] = getMappedConfigurableBanners(topBanner ? [topBanner] : []);

  function track(event: typeof BANNER_CLICK | typeof BANNER_IMPRESSION) {
    // The order matters: fields of the mapped banner replace the three defaults above the spread,
    // and `bannerType` replaces any type that the banner brings along.
    const properties = {
      bannerPosition: 0,
      categoryId,
      categoryName,
      ...banner,
      bannerType: BANNER.CATEGORY_BANNER,
    };
    dispatch(trackSDKEventAction(event, properties));
  }

  const reportImpression = useEffectEvent(() => track(BANNER_IMPRESSION));
  // False while the screen is unfocused, otherwise the banner's id. Leaving and returning gives
  // id, false, id, so the effect runs again and reports a second impression. A render with an
  // unchanged id reports nothing.
  const shownId = isFocused && banner?.id;
  useEffect(() => {
    if (shownId) reportImpression();
  }, [shownId]);

  if (!banner) return null;
  // Click tracking is handed to the helper as a callback, so the press handler below calls only
  // the item's own `onPress`, if there is one.
  const item = getConfigurableBannerV2Slider(
    banner,
    0,
    categoriesList,
    () => track(BANNER_CLICK),
    navigation,
    SOURCE_EVENTS.CATEGORY_BANNER,
  );
  return (
    <CategoryBannerItem
      item={item}
      bannerHeight={CATEGORY_BANNER_HEIGHT}
      onPressItem={() => item.onPress?.()}
    />
  );
}

type ItemProps = {
  item: ReturnType<typeof getConfigurableBannerV2Slider>;
  bannerHeight: number;
  onPressItem: () => void;
};

/**
 * The frame gets its height from its width through the aspect ratio, so a width of 250 gives about
 * 95. The image is laid over the whole frame.
 */
function CategoryBannerItem({ item, bannerHeight, onPressItem }: ItemProps) {
  const { id, title, image, backgroundColour } = item;
  return (
    <Pressable
      role="button"
      aria-label={title ?? undefined}
      testID={`category_banner_item_${id}`}
      onPress={onPressItem}
      style={[styles.banner, !!backgroundColour && { backgroundColor: backgroundColour }]}
    >
      <ResizedImage
        source={{ uri: image ?? undefined }}
        alt=""
        width={CATEGORY_BANNER_CAROUSEL_WIDTH}
        height={bannerHeight}
        priority="high"
        resizeMode="contain"
        style={StyleSheet.absoluteFill}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  banner: {
    aspectRatio: CATEGORY_BANNER_ASPECT_RATIO,
    overflow: 'hidden',
    borderRadius: radius.tds_global_radius_8,
  },
});
