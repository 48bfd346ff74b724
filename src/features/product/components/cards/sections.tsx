import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { unlayered } from '@/design/unlayered';
import { useShownPrice } from '../../hooks/useShownPrice';
import { getAdjustedMOQ, isPriceDiscounted } from '../../productUtils/prices';
import { capitalizeFirstLetter } from '../../productUtils/texts';
import { PRICE_BOX_LAYOUT, type ProductListLayout } from '../../types';
import { DeliveryTextIcon } from '../DeliveryTextIcon';
import { ShownPriceBox } from '../PriceBox';
import { PromotionRibbon } from '../ribbons/PromotionRibbon';
import { RibbonListRow } from '../ribbons/Ribbon';
import { useRibbons } from '../ribbons/useRibbons';
import { WeightedFreshPrice } from '../weightedFresh/WeightedFreshPrice';
import { CardPicture } from './CardPicture';
import { ProductCardStylesMapping, ProductCardZizStylesMapping } from './cardStyles';
import { getCardButtonId, RoundAddToCartButtonZiz } from './RoundAddToCartButton';
import { ProductCardPriceSkeleton } from './skeletons';
import type { CardButtonProps } from './types';

type Laid = { layout: ProductListLayout };

type FrameProps = Laid &
  Record<'header' | 'content' | 'footer', ReactNode> & {
    absoluteTopLeftContent?: ReactNode;
    absoluteTopRightContent?: ReactNode;
  };

export const ProductCardRevamp = ({
  layout,
  header,
  content,
  footer,
  absoluteTopLeftContent,
  absoluteTopRightContent,
}: FrameProps) => (
  <>
    <View style={ProductCardStylesMapping[layout].top}>
      {header}
      {content}
    </View>
    <View {...unlayered} style={styles.footer}>
      {footer}
    </View>
    {absoluteTopLeftContent ? <View style={styles.topLeft}>{absoluteTopLeftContent}</View> : null}
    {absoluteTopRightContent ? <View style={styles.topRight}>{absoluteTopRightContent}</View> : null}
  </>
);

export function ProductCardImageSection({
  layout,
  productsImages,
  outOfStockComponent,
}: Laid & { productsImages: readonly string[]; outOfStockComponent?: ReactNode }) {
  const { imageContainer, imageHeight } = ProductCardZizStylesMapping[layout];
  return (
    <View style={imageContainer}>
      <CardPicture uri={productsImages[0]} height={imageHeight} />
      {outOfStockComponent}
    </View>
  );
}

type InfoProps = Laid & Pick<CardButtonProps, 'product' | 'basketCount' | 'isDisable'>;

export function ProductCardInfoSection({ isDisable, ...line }: InfoProps) {
  const { layout, product } = line;
  const look = ProductCardZizStylesMapping[layout];
  const { ribbonsRight } = useRibbons(product);

  return (
    <>
      <PromotionRibbon product={product} />
      <View {...unlayered} style={look.info}>
        <View style={look.textContainer}>
          {!!product.title && (
            <Text {...accessibility('list_item_title')} numberOfLines={2} style={[styles.title, look.title]}>
              {product.title}
            </Text>
          )}
          <SizeLine {...line} />
        </View>
        <View style={styles.brandRow}>
          {!!product.brand && (
            <Text {...accessibility('list_item_brand')} numberOfLines={1} style={look.brand}>
              {capitalizeFirstLetter(product.brand)}
            </Text>
          )}
          <View style={styles.delivery}>
            <DeliveryTextIcon product={product} />
          </View>
        </View>
        {!isDisable && ribbonsRight.length > 0 && <RibbonListRow items={ribbonsRight} />}
      </View>
    </>
  );
}

function SizeLine({ layout, product, basketCount }: Omit<InfoProps, 'isDisable'>) {
  const style = [fonts.style.tds_ui_font_footnote_regular, ProductCardZizStylesMapping[layout].size];
  if (product.isWeightedFresh)
    return <WeightLine product={product} basketCount={basketCount} style={style} />;
  if (!product.size || product.slabPrices?.slabPriceTiers?.length) return null;
  return (
    <Text {...accessibility('list_item_price')} numberOfLines={1} style={style}>
      {product.size}
    </Text>
  );
}

type WeightProps = Pick<InfoProps, 'product' | 'basketCount'> & { style: StyleProp<TextStyle> };

function WeightLine({ product, basketCount, style }: WeightProps) {
  const { t } = useTranslation();
  const { price, isPerKg } = useShownPrice(product, basketCount);
  const { moq, size, priceUnit } = product;

  if (!isPerKg) return <WeightedFreshPrice isPlp {...{ moq, priceUnit, size, style }} displayPrice={price} />;
  return moq ? (
    <Text numberOfLines={1} style={style}>
      {t('product.label.minimumOrderKg', { qty: getAdjustedMOQ(moq) })}
    </Text>
  ) : null;
}

export function ProductCardPriceSectionZiz({
  layout,
  product,
  basketCount,
  isDisable,
  handleAddPress,
  handleQuantityCountPress,
}: Laid & CardButtonProps) {
  const shown = useShownPrice(product);
  if (product.isAdditionalProductInfoLoading) return <ProductCardPriceSkeleton />;

  const button = isDisable ? undefined : (
    <RoundAddToCartButtonZiz
      product={product}
      basketCount={basketCount}
      isNormalProduct={!shown.rangeLabel && !isPriceDiscounted(shown.price, shown.originPrice)}
      accessibilityId={getCardButtonId(product.title, basketCount)}
      onPressAddToBasket={handleAddPress}
      onUpdateQuantityBasket={handleQuantityCountPress}
    />
  );
  return (
    <ShownPriceBox
      {...{ layout, product, shown }}
      boxLayout={PRICE_BOX_LAYOUT.PLP}
      renderPlusButton={button}
    />
  );
}

const styles = StyleSheet.create({
  topLeft: { position: 'absolute', top: 0, left: 0 },
  topRight: { position: 'absolute', top: 0, right: 0 },
  footer: { padding: spaces.tds_global_space_4 },
  title: { ...fonts.style.tds_ui_font_footnote_semi, lineHeight: 19.6 },
  brandRow: {
    height: 19.5,
    marginTop: spaces.tds_global_space_6,
    paddingTop: spaces.tds_global_space_6,
    borderTopWidth: 0.5,
    borderTopColor: colors.tds_global_color_grey_20,
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: spaces.tds_global_space_4,
  },
  delivery: { flexGrow: 1, alignItems: 'flex-end', paddingLeft: spaces.tds_global_space_4 },
});
