import { useTranslation } from 'react-i18next';
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { useWording } from '../../hooks/useWording';
import { getAdjustedMOQ } from '../../productUtils/prices';
import { getWeightedFreshPricePerUnitString } from '../../productUtils/texts';
import type { ProductContract } from '../../types';

type Props = Pick<ProductContract, 'moq' | 'displayPrice' | 'priceUnit' | 'size'> & {
  isPlp?: boolean;
  isHomeRecommendation?: boolean;
  style?: StyleProp<TextStyle>;
};

/**
 * Shows the minimum weight that can be ordered. If the app does not show weights in kilograms, shows the price per unit
 * instead.
 */
export function WeightedFreshPrice({
  moq,
  displayPrice,
  priceUnit,
  size,
  isPlp,
  isHomeRecommendation,
  style,
}: Props) {
  const { t } = useTranslation();
  const { language, isKgMode } = useWording();
  if (isKgMode && !moq) return null;

  const packWeight = moq || 1;
  const color = isPlp ? colors.tds_global_color_black : colors.tds_global_color_grey_50;
  return (
    <Text
      numberOfLines={isHomeRecommendation ? 1 : undefined}
      style={[fonts.style.tds_ui_font_footnote_regular, { color }, style]}
    >
      {isKgMode
        ? t('product.label.minOrderKg', { qty: getAdjustedMOQ(packWeight) })
        : getWeightedFreshPricePerUnitString(
            { size, priceUnit, displayPricePerUnit: displayPrice / packWeight },
            language,
          )}
    </Text>
  );
}
