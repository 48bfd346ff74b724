import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { optionalAccessibility } from '@/design/accessibility';
import { Image } from '@/design/atoms/Image';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { PressableCustom } from '@/design/components/PressableCustom';
import { imageAssets } from '@/design/images/imageAssets';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { TriggerTypeValue } from '@/tracking/events';
import { COMPACT_CARD_HEIGHT, COMPACT_CARD_WIDTH } from '../../../constants';
import { useProductAvailability } from '../../../hooks/useProductAvailability';
import { useShownPrice } from '../../../hooks/useShownPrice';
import { ProductStatus } from '../../ProductStatus';
import { AdBox } from '../AdBox';
import { compactSquare } from '../cardStyles';
import { getCardButtonId, RoundAddToCartButtonZiz } from '../RoundAddToCartButton';
import type { CardProduct, TriggerType } from '../types';
import { CompactProductInfo } from './CompactProductInfo';
import { CompactProductPriceWithDiscount } from './CompactProductPriceWithDiscount';

type Props = {
  product: CardProduct;
  basketItemQuantity?: number;
  onPress: (triggerType: TriggerType) => void;
  isAdsCarousel?: boolean;
  accessibilityId?: string;
};

/** A small product card without a quantity sheet. Every press calls `onPress`, even a press on the round button. */
export function CompactProductCard({
  product,
  basketItemQuantity = 0,
  onPress,
  isAdsCarousel,
  accessibilityId,
}: Props) {
  const { status, isDisabled } = useProductAvailability(product);
  const { price, originPrice, rangeLabel, isPerKg } = useShownPrice(product, basketItemQuantity);

  return (
    <PressableCustom
      {...optionalAccessibility(accessibilityId)}
      onPress={() => onPress(TriggerTypeValue.ProductCard)}
      style={styles.card}
    >
      <View style={styles.square}>
        <CompactProductImage uri={product.imageUrls[0]} />
        {isAdsCarousel && product.isSponsored && <AdBox />}
        {isDisabled && <ProductStatus productStatus={status} />}
      </View>
      <CompactProductInfo
        product={product}
        targetSlabTierQtyRangeLabel={rangeLabel}
        displayPricePerUnit={price}
      />
      <CompactProductPriceWithDiscount
        displayPricePerUnit={price}
        originalPricePerUnit={originPrice}
        priceUnit={product.priceUnit}
        isPerKg={isPerKg}
      />
      {!isDisabled && (
        <View style={styles.button}>
          <RoundAddToCartButtonZiz
            small
            isNormalProduct
            product={product}
            basketCount={basketItemQuantity}
            accessibilityId={getCardButtonId(product.title, basketItemQuantity)}
            onPressAddToBasket={() => onPress(TriggerTypeValue.PlusButton)}
            onUpdateQuantityBasket={() => onPress(TriggerTypeValue.QuantityCount)}
          />
        </View>
      )}
    </PressableCustom>
  );
}

/**
 * Shows the app's logo until the picture has loaded. The logo is removed then, because it would be visible through a
 * transparent picture.
 */
export function CompactProductImage({ uri }: { uri?: string }) {
  const [loadedUri, setLoadedUri] = useState<string>();
  return (
    <>
      {(!uri || loadedUri !== uri) && (
        <Image
          source={imageAssets.tovakQorFilledRed}
          alt=""
          contentFit="contain"
          style={styles.placeholder}
        />
      )}
      <ResizedImage
        source={uri ? { uri } : null}
        recyclingKey={uri}
        alt=""
        width={COMPACT_CARD_WIDTH}
        height={COMPACT_CARD_WIDTH}
        priority="low"
        resizeMode="contain"
        onLoad={() => setLoadedUri(uri)}
        style={StyleSheet.absoluteFill}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    width: COMPACT_CARD_WIDTH,
    height: COMPACT_CARD_HEIGHT,
    borderRadius: radius.tds_global_radius_8,
    borderTopLeftRadius: radius.tds_global_radius_16,
    borderTopRightRadius: radius.tds_global_radius_16,
  },
  square: { ...compactSquare, marginBottom: spaces.tds_global_space_4 },
  placeholder: { width: 35, height: 34 },
  button: { position: 'absolute', top: 80, right: spaces.tds_global_space_12 },
});
