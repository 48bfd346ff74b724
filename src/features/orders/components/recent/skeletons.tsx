import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SHOPPING_RECENT_ORDERS_REVAMP_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import {
  CommonSkeletonPlaceholder,
  type SkeletonLayoutItem,
} from '@/design/molecules/CommonSkeletonPlaceholder';
import { colors } from '@/design/tokens/colors';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { RECENT_ORDER_CARD_HEIGHT, RECENT_ORDER_CARD_WIDTH } from '../../constants';
import { COMPACT_CARD_WIDTH, MAX_DISPLAY_IMAGES, PLUS_BUTTON_SIZE, PRODUCT_IMAGE_SIZE } from './cardParts';

const bar = (width: ViewStyle['width'], height = 16): SkeletonLayoutItem => ({
  key: 'bar',
  width,
  height,
  borderRadius: radius.tds_global_radius_4,
});
const row = (children: SkeletonLayoutItem[], marginBottom = 0): SkeletonLayoutItem => ({
  key: 'row',
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  marginBottom,
  children,
});

const COMPACT_CARD = [
  row(
    [
      { key: 'words', flex: 1, gap: spaces.tds_global_space_4, children: [bar('90%'), bar('60%')] },
      { ...bar(PLUS_BUTTON_SIZE, PLUS_BUTTON_SIZE), borderRadius: radius.tds_global_radius_16 },
    ],
    spaces.tds_global_space_8,
  ),
  { ...bar('100%', PRODUCT_IMAGE_SIZE), borderRadius: radius.tds_global_radius_8 },
];

const FULL_CARD = [
  row([bar('45%'), bar(16)], spaces.tds_global_space_4),
  row([bar('40%')], spaces.tds_global_space_16),
  row(
    Array.from({ length: MAX_DISPLAY_IMAGES + 1 }, () => bar(PRODUCT_IMAGE_SIZE, PRODUCT_IMAGE_SIZE)),
    spaces.tds_global_space_16,
  ),
  row([bar('40%'), bar('20%')]),
];

export const RecentOrderCompactCardSkeleton = ({
  containerStyle,
}: {
  containerStyle?: StyleProp<ViewStyle>;
}) => <CommonSkeletonPlaceholder layout={COMPACT_CARD} containerStyle={[styles.compact, containerStyle]} />;

export function RecentOrdersListSkeleton() {
  const isCompact = useFeatureToggle(SHOPPING_RECENT_ORDERS_REVAMP_ENABLED);
  return (
    <View style={styles.strip}>
      {[0, 1, 2].map((place) =>
        isCompact ? (
          <RecentOrderCompactCardSkeleton key={place} />
        ) : (
          <CommonSkeletonPlaceholder key={place} layout={FULL_CARD} containerStyle={styles.full} />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    gap: spaces.tds_global_space_8,
    overflow: 'hidden',
    paddingLeft: spaces.tds_global_space_16,
  },
  compact: {
    width: COMPACT_CARD_WIDTH,
    padding: spaces.tds_global_space_8,
    borderWidth: 1,
    borderColor: colors.tds_global_color_grey_20,
    borderRadius: radius.tds_global_radius_16,
  },
  full: {
    width: RECENT_ORDER_CARD_WIDTH,
    height: RECENT_ORDER_CARD_HEIGHT,
    padding: spaces.tds_global_space_12,
  },
});
