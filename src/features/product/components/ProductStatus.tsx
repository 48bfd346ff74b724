import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { SLIDER_IMAGE_HEIGHT } from '@/design/layout';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import type { ProductAvailability } from '../types';

type Props = {
  productStatus?: `${ProductAvailability}` | 'discontinued';
  isPdp?: boolean;
  isRecommendation?: boolean;
};

/** A label on top of the product picture, such as "out of stock". A press on the label counts as a press on the picture. */
export function ProductStatus({ productStatus = 'outOfStock', isPdp, isRecommendation }: Props) {
  const { t } = useTranslation();
  const isPage = isPdp && !isRecommendation;

  return (
    <View style={[styles.overlay, isPage ? styles.overSlider : styles.overPicture]}>
      <View style={[styles.pill, isPage ? styles.pagePill : !isRecommendation && styles.cardPill]}>
        <Text style={[styles.text, isPage && styles.pageText]}>{t(`product.status.${productStatus}`)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  overPicture: { top: 0, bottom: 0 },
  overSlider: { top: SLIDER_IMAGE_HEIGHT / 2 },
  pill: {
    maxWidth: '100%',
    justifyContent: 'center',
    paddingVertical: spaces.tds_global_space_2,
    borderRadius: radius.tds_global_radius_20,
    backgroundColor: colors.tds_global_opacity_black,
  },
  cardPill: { minHeight: 32 },
  pagePill: { minHeight: 40 },
  text: {
    ...fonts.style.tds_ui_font_subText_semi,
    lineHeight: 19.64,
    paddingHorizontal: spaces.tds_global_space_12,
    textAlign: 'center',
    color: colors.tds_global_color_white,
  },
  pageText: { fontSize: 16, lineHeight: 24, paddingHorizontal: spaces.tds_global_space_22 },
});
