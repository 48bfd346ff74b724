import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LOYALTY_PRODUCT_PDP_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { FittedLine } from '@/design/atoms/FittedLine';
import { Text } from '@/design/atoms/Text';
import { CommonSkeletonPlaceholder } from '@/design/molecules/CommonSkeletonPlaceholder';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { COMPLEX_PROMOTION } from '@/features/loyalty/loyaltyEnums';
import { useMergeComplexPromotion } from '@/features/loyalty/promotions/hooks/useMergeComplexPromotion';
import { getComplexPromotionLoading } from '@/features/loyalty/selectors';
import { ComboPromotion, GetPoints } from '@/icons';
import { PROMOTION_DEFAULT_IMAGE_HEIGHT } from '../../constants';
import type { ProductContract } from '../../types';
import { PromotionImage } from '../PromotionImage';

const SETTLE_MS = 1000;
/** The delay before the skeleton shimmers. With a shorter delay, all new cards would shimmer during a scroll. */
const SHEEN_DELAY = SETTLE_MS + 1000;
const TAG_HEIGHT = 20;
const SKELETON = [{ key: 'progressLoading', height: TAG_HEIGHT, flex: 1 }];

const COMPLEX_LOOK = {
  Icon: ComboPromotion,
  color: colors.tds_global_color_purple,
  backgroundColor: colors.tds_global_color_light_purple,
};
const POINTS_LOOK = {
  Icon: GetPoints,
  color: colors.tds_global_color_brown,
  backgroundColor: colors.tds_global_color_yellow_5,
};

/**
 * Whether the promotions have loaded. Returns false for at least `SETTLE_MS`, because `isLoading` is also false before the
 * request has started.
 */
function useIsSettled(isLoading: boolean) {
  const [hasWaited, setHasWaited] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the loading state restarts the wait
  useEffect(() => {
    if (hasWaited) return;
    const timer = setTimeout(() => setHasWaited(true), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [isLoading, hasWaited]);
  return hasWaited && !isLoading;
}

export function PromotionRibbon({ product }: { product: ProductContract }) {
  const showsTags = useFeatureToggle(LOYALTY_PRODUCT_PDP_ENABLED);
  const isSettled = useIsSettled(
    useAppSelector((state) => getComplexPromotionLoading(state, product.tovakId || product.sku)),
  );
  const { displayPromotions, manualPromotionCount } = useMergeComplexPromotion(product);
  const [first] = displayPromotions;

  if (!isSettled)
    return (
      <CommonSkeletonPlaceholder layout={SKELETON} containerStyle={styles.row} sheenDelay={SHEEN_DELAY} />
    );
  if (!first || !showsTags)
    return (
      <PromotionImage
        collections={product.collections}
        accessibilityIdPrefix={product.title}
        style={styles.picture}
      />
    );

  const { Icon, color, backgroundColor } = first.type === COMPLEX_PROMOTION ? COMPLEX_LOOK : POINTS_LOOK;
  const furtherCount = displayPromotions.length - 1 + manualPromotionCount;
  return (
    <View style={styles.row}>
      <View style={[styles.tag, { backgroundColor }]}>
        <Icon size={12} />
        <FittedLine style={[styles.text, styles.title, { color }]}>{first.title}</FittedLine>
      </View>
      {furtherCount > 0 && <Text style={styles.text}>{`+${furtherCount}`}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  // The row is as high as the promotion's picture with its margin, so that the card keeps its height when the promotions have
  // loaded.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_4,
    height: PROMOTION_DEFAULT_IMAGE_HEIGHT,
    marginBottom: spaces.tds_global_space_4,
    marginHorizontal: spaces.tds_global_space_4,
  },
  picture: { marginHorizontal: spaces.tds_global_space_8 },
  tag: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_2,
    height: TAG_HEIGHT,
    paddingHorizontal: spaces.tds_global_space_4,
    borderRadius: radius.tds_global_radius_4,
  },
  text: { ...fonts.style.tds_ui_font_caption_semi, lineHeight: 18 },
  title: { flexShrink: 1 },
});
