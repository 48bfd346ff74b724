/*
 * Draws the price box of a product for cards, the product page and other layouts. `PriceBox` reads
 * the feature flag, gets the price for the basket quantity from a hook, and hands both to
 * `ShownPriceBox`, which calls no hooks and only derives the layout. The comparison of price and
 * original price decides the colours and whether a `DiscountStrip` follows the `PriceLine`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SHOPPING_PDP_REVAMP_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { useShownPrice } from '../../hooks/useShownPrice';
import { isPriceDiscounted } from '../../productUtils/prices';
import { PRICE_BOX_LAYOUT, type ProductContract, ProductListLayout } from '../../types';
import { DiscountStrip } from './DiscountStrip';
import { PriceLine } from './PriceLine';
import { UnitPriceLine } from './UnitPriceLine';

type Props = {
  product: ProductContract;
  boxLayout: PRICE_BOX_LAYOUT;
  /**
   * Compared only with `SEARCH`, which leaves out the text of the range label.
   */
  layout?: ProductListLayout;
  /** The number of packs in the basket. If it is 0 or missing, the box shows the first tier price. */
  quantityInBasket?: number;
  /** Shown at the right end of a card's price box. */
  renderPlusButton?: ReactNode;
};

/**
 * The quantity is taken out here because only the hook needs it; all other props go on unchanged.
 */
export function PriceBox({ quantityInBasket, ...box }: Props) {
  const isRevamp = useFeatureToggle(SHOPPING_PDP_REVAMP_ENABLED);
  const shown = useShownPrice(box.product, quantityInBasket);
  return <ShownPriceBox {...box} shown={shown} isRevamp={isRevamp} />;
}

/**
 * `shown` already depends on the basket quantity, so the quantity is not a prop here. Its type
 * follows the return type of the hook.
 */
type ShownProps = Omit<Props, 'quantityInBasket'> & {
  shown: ReturnType<typeof useShownPrice>;
  /** Whether the new product page is enabled. Only the price box on the product page uses this value. */
  isRevamp?: boolean;
};

/** Renders the price box with a price that is already calculated. Product cards use this component. */
export function ShownPriceBox({ product, shown, boxLayout, layout, renderPlusButton, isRevamp }: ShownProps) {
  const { price, originPrice, rangeLabel, isPerKg } = shown;
  const isCard = boxLayout === PRICE_BOX_LAYOUT.PLP;
  const isPage = boxLayout === PRICE_BOX_LAYOUT.PDP;
  const isDiscounted = isPriceDiscounted(price, originPrice);
  // On a card, a range label is enough for a red background. Without a discount, the ink then
  // stays black, because white ink needs a discount.
  const isRed = isDiscounted || (isCard && !!rangeLabel);
  const ink = isDiscounted ? styles.whiteInk : styles.blackInk;
  // These props go on exactly one view: on the box itself for a card, and on the outer view for
  // the other layouts. Otherwise, the same id would appear twice.
  const id = accessibility(`qty_counter_${product.id}`);

  // The order in the style lists matters, because later styles win. `red` replaces the grey of
  // `cardBox`, and `roomy` replaces the smaller top padding of `aboveStrip` if a discounted box is
  // not a card.
  const box = (
    <View
      {...(isCard && id)}
      style={[
        styles.box,
        isCard ? styles.cardBox : styles.hugging,
        isRed && styles.red,
        isPage && isRed && !isRevamp && styles.spaced,
      ]}
    >
      <View style={[styles.column, isDiscounted && styles.spread]}>
        <View
          style={[
            (isCard || isRed) && styles.inset,
            isDiscounted && styles.aboveStrip,
            isRed && !isCard && styles.roomy,
          ]}
        >
          {!!rangeLabel && layout !== ProductListLayout.SEARCH && (
            <Text
              {...accessibility(`${product.title}_min_unit`)}
              numberOfLines={1}
              style={[styles.range, ink]}
            >
              {rangeLabel}
            </Text>
          )}
          <PriceLine
            product={product}
            price={price}
            boxLayout={boxLayout}
            isPerKg={isPerKg}
            isDiscounted={isDiscounted}
            ink={ink}
          />
        </View>
        {isDiscounted && (
          <DiscountStrip product={product} price={price} originPrice={originPrice} small={!isPage} />
        )}
      </View>
      {isCard && renderPlusButton && <View style={styles.button}>{renderPlusButton}</View>}
    </View>
  );
  // A card needs no outer view, because no unit price follows its box.
  if (isCard) return box;
  // If `isPerKg` is true, the main price already ends with the kg suffix, so the unit price line
  // is left out.
  return (
    <View {...id}>
      {box}
      {isPage && !isRevamp && !isPerKg && <UnitPriceLine product={product} price={price} />}
    </View>
  );
}

/**
 * `hugging` makes the box as wide as its content and clips the strip at the rounded corners.
 * `aboveStrip` grows to take the free height, which keeps the strip at the bottom of the box.
 */
const styles = StyleSheet.create({
  box: { flexDirection: 'row', borderRadius: radius.tds_global_radius_8 },
  cardBox: { height: 54, justifyContent: 'space-between', backgroundColor: colors.tds_global_color_grey_10 },
  hugging: { alignSelf: 'flex-start', overflow: 'hidden' },
  red: { backgroundColor: colors.tds_global_color_red },
  spaced: { marginBottom: spaces.tds_global_space_8 },
  column: { flexShrink: 1, justifyContent: 'center' },
  spread: { justifyContent: 'space-between' },
  inset: { paddingLeft: spaces.tds_global_space_8 },
  aboveStrip: { flexGrow: 1, paddingTop: spaces.tds_global_space_2, justifyContent: 'center' },
  roomy: {
    paddingRight: spaces.tds_global_space_12,
    paddingBottom: spaces.tds_global_space_4,
    paddingTop: spaces.tds_global_space_4,
  },
  whiteInk: { color: colors.tds_global_color_white },
  blackInk: { color: colors.tds_global_color_black },
  range: { ...fonts.style.tds_ui_font_caption_bold, lineHeight: 15 },
  button: { justifyContent: 'center', paddingRight: spaces.tds_global_space_6 },
});
