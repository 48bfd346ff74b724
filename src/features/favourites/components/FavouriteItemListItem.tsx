import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { isExpressDeliveryProduct } from '@/clients/library/product/productStatusRules';
import { SHOPPING_WF_COMMUNICATE_IN_KG_ENABLED } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { useAppSelector } from '@/core/storeHooks';
import { accessibility } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { Swipe, type SwipeHandle } from '@/design/components/Swipe';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { selectIsExpressMode } from '@/features/app/selectors';
import { Picture } from '@/features/basket/components/BasketListItem/Picture';
import { ProductTitle } from '@/features/basket/components/ProductTitle';
import { QuantityCounter } from '@/features/basket/components/QuantityCounter';
import { texts } from '@/features/basket/components/textStyles';
import { DiscountPrice } from '@/features/product/components/DiscountPrice';
import { getProductStatus } from '@/features/product/productUtils/availability';
import { getAdjustedMOQ } from '@/features/product/productUtils/prices';
import { ProductAvailability, type ProductContract } from '@/features/product/types';
import { FAVOURITE_MAX_PRODUCTS_LIMIT } from '../constants';
import type { FavouriteItem } from '../types';

type Props = {
  item: FavouriteItem;
  index: number;
  onItemPress: (id: string, index: number, product: ProductContract) => void;
  onItemDelete: (id: string) => void;
  onOpenSwipe: (id: string) => void;
  onChangeSwipeRef: (row: SwipeHandle | null, id: string) => void;
  /** Called with the quantity 0 if the customer wants to remove the item. */
  onQuantityChange: (id: string, quantity: number) => void;
  onQuantityFocus: (id: string) => void;
};

const NO_LICENCE = {};
const ignore = () => undefined;

/**
 * One product of a favourite list. The handlers in its props never change, so that a new quantity of another product does not
 * render it again.
 */
export const FavouriteItemListItem = memo(function FavouriteItemListItem(props: Props) {
  const { id, product, quantity } = props.item;
  const { t } = useTranslation();
  const countsInKg = useFeatureToggle(SHOPPING_WF_COMMUNICATE_IN_KG_ENABLED);
  const isExpress = useAppSelector(selectIsExpressMode);
  const isAvailable = useAppSelector(
    (state) => getProductStatus(product, undefined, false, state) === ProductAvailability.available,
  );
  const showKg = countsInKg && product.isWeightedFresh;
  const moq = getAdjustedMOQ(product.moq || 1);
  const size = showKg ? t('product.label.minimumOrderKg', { qty: moq }) : product.size;

  return (
    <Swipe
      onPressDelete={() => props.onItemDelete(id)}
      onOpen={() => props.onOpenSwipe(id)}
      onChangeRef={(row) => props.onChangeSwipeRef(row, id)}
    >
      <Pressable
        {...accessibility(`favourite_item_list_item_${id}`)}
        onPress={() => props.onItemPress(id, props.index, product)}
        style={({ pressed }) => [styles.row, pressed && sharedStyles.pressedContainer]}
      >
        <Picture product={product} />
        <View style={styles.details}>
          <ProductTitle title={product.title} />
          {size ? (
            <Text numberOfLines={1} style={texts.note}>
              {size}
            </Text>
          ) : null}
          <DiscountPrice
            isHorizontal
            small
            isDiscountPercentageVisible={false}
            displayPrice={product.displayPrice}
            originPrice={product.originPrice}
            priceUnit={product.priceUnit}
            accessibilityIdPrefix={product.title}
            showKg={showKg}
            moq={moq}
          />
        </View>
        {isAvailable && (!isExpress || isExpressDeliveryProduct(product)) ? (
          // Prevents a tap on the quantity field from opening the product.
          <Pressable accessible={false} tabIndex={-1} onPress={ignore}>
            <QuantityCounter
              inputId={id}
              accessibilityIdPrefix={product.title}
              quantity={quantity}
              totalInventory={FAVOURITE_MAX_PRODUCTS_LIMIT}
              multiplier={countsInKg ? moq : 1}
              showKg={showKg}
              onFocus={() => props.onQuantityFocus(id)}
              onValueChange={(next) => props.onQuantityChange(id, next)}
            />
          </Pressable>
        ) : (
          <StatusPill product={product} isExpress={isExpress} />
        )}
      </Pressable>
    </Swipe>
  );
});

function StatusPill({ product, isExpress }: { product: ProductContract; isExpress: boolean }) {
  const { t } = useTranslation();
  const status = useAppSelector((state) => getProductStatus(product, NO_LICENCE, isExpress, state));
  return (
    <View style={styles.pill}>
      <Text style={[texts.smallSemi, texts.grey]}>
        {t(`product.status.${status === ProductAvailability.available ? 'unavailable' : status}`)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    ...sharedStyles.divider,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    paddingHorizontal: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_12,
    backgroundColor: colors.tds_global_color_white,
  },
  details: { flex: 1, gap: spaces.tds_global_space_2 },
  pill: {
    height: 32,
    minWidth: 100,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spaces.tds_global_space_12,
    borderRadius: radius.tds_global_radius_16,
    backgroundColor: colors.tds_global_color_grey_20,
  },
});
