import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { IS_NARROW_SCREEN } from '@/configuration/constants/layout';
import { formatPrice, getCurrencySymbol } from '@/core/money';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { fonts } from '@/design/tokens/fonts';
import { PRICE_BOX_LAYOUT, type ProductContract } from '../../types';

const LONGEST_FREE_AMOUNT = 7;
/**
 * The longest amount that fits next to "/kg" at full size, in characters. On a narrow screen, "/kg" takes the space of two
 * characters.
 */
const LONGEST_FREE_AMOUNT_PER_KG = IS_NARROW_SCREEN ? 5 : LONGEST_FREE_AMOUNT;
const FIXED_WIDTH = IS_NARROW_SCREEN ? 86 : 95;
const SYMBOL_WIDTH = 16;
const KG_SUFFIX_WIDTH = 24;
/** The average width of a digit or separator, as a fraction of the font size. */
const CHARACTER_WIDTH = 0.52;

/** Returns a smaller font size for a long amount on a card, so that the price is never cut off. */
function fitted(amount: string, isPerKg: boolean) {
  const room = FIXED_WIDTH - SYMBOL_WIDTH - (isPerKg ? KG_SUFFIX_WIDTH : 0);
  const fontSize = Math.min(styles.small.fontSize, Math.floor(room / (amount.length * CHARACTER_WIDTH)));
  return { fontSize };
}

type Props = {
  product: ProductContract;
  price: number;
  boxLayout: PRICE_BOX_LAYOUT;
  isPerKg: boolean;
  isDiscounted: boolean;
  ink: TextStyle;
};

export function PriceLine({ product, price, boxLayout, isPerKg, isDiscounted, ink }: Props) {
  const amount = formatPrice(price);
  const currency = ` ${getCurrencySymbol(product.priceUnit)} `;
  const isPage = boxLayout === PRICE_BOX_LAYOUT.PDP;
  const isCard = boxLayout === PRICE_BOX_LAYOUT.PLP;
  const isLong = !isPage && amount.length > (isPerKg ? LONGEST_FREE_AMOUNT_PER_KG : LONGEST_FREE_AMOUNT);
  const suffixFont = isPage ? fonts.style.tds_ui_font_heading_semi : fonts.style.tds_ui_font_footnote_bold;
  const suffixSize = !isCard && { fontSize: isDiscounted ? 16 : 14 };

  return (
    <Text
      {...accessibility(`${product.title}_total_display_price`)}
      numberOfLines={1}
      style={[
        isPage ? styles.large : styles.small,
        isLong && styles.long,
        isLong && isCard && fitted(amount, isPerKg),
        ink,
      ]}
    >
      {amount}
      <Text style={[fonts.style.tds_ui_font_caption_bold, ink]}>{currency}</Text>
      {isPerKg && <PerKg style={[suffixFont, suffixSize, ink]} />}
    </Text>
  );
}

function PerKg({ style }: { style: StyleProp<TextStyle> }) {
  const { t } = useTranslation();
  return <Text style={style}>{`/${t('weightedFresh.label.kg')}`}</Text>;
}

const styles = StyleSheet.create({
  small: { ...fonts.style.tds_ui_font_heading_bold, lineHeight: 23, height: 22 },
  long: { minWidth: FIXED_WIDTH },
  large: { ...fonts.style.tds_ui_font_heading_h2_bold, lineHeight: 30 },
});
