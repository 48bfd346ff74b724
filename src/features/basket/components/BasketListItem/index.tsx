import { Pressable, StyleSheet, View } from 'react-native';
import { BC_WEIGHTED_FRESH_V3_ENABLED, WEIGHTED_FRESH_UPCHARGE } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { accessibility, optionalAccessibility } from '@/design/accessibility';
import { Swipe } from '@/design/components/Swipe';
import { swallowsPresses } from '@/design/gestures/swallowsPresses';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { unlayered } from '@/design/unlayered';
import { Details } from './Details';
import { Picture } from './Picture';
import { originPriceOf } from './prices';
import { QuantityArea } from './QuantityArea';
import type { BasketListItemProps, ListedLine, RowProps } from './types';
import { UpchargeTooltip } from './upcharge';

/** One line of a basket or of an order. */
export function BasketListItem<Line extends ListedLine>(props: BasketListItemProps<Line>) {
  const { item, accessibilityIdPrefix, isForOrderDetails, isPriceLoading, selectedProductID } = props;
  const isV3 = useFeatureToggle(BC_WEIGHTED_FRESH_V3_ENABLED) && !isForOrderDetails;
  if (!item?.productDetails) return null;

  const row = (
    <Row
      {...props}
      item={item}
      product={item.productDetails}
      prefix={accessibilityIdPrefix ?? 'product'}
      isV3={isV3}
      isRepricing={Boolean(isPriceLoading) && selectedProductID === item.productDetails.id}
    />
  );
  if (!props.swipeActive) return row;

  const { variantId = '', productId = '' } = item;
  function onPressDelete() {
    props.onCloseSwipe?.();
    props.onItemDelete?.(variantId, productId);
  }

  return (
    <Swipe onPressDelete={onPressDelete} onOpen={props.onOpenSwipe} onChangeRef={props.onChangeSwipeRef}>
      {row}
    </Swipe>
  );
}

function Row(props: RowProps) {
  const { item, product, editingItemId, onItemPress } = props;
  const isBeingEdited = Boolean(editingItemId) && item.variantId === editingItemId;
  // If false, the row gets no `onPress`. `disabled` is not used, because it would also disable the buttons inside the row.
  const isPressable = Boolean(onItemPress) && !editingItemId && props.available !== false;

  return (
    <View
      {...(props.swipeActive && unlayered)}
      onLayout={props.onItemLayout}
      style={[styles.frame, !props.hideDivider && sharedStyles.divider]}
    >
      <Pressable
        {...accessibility(`basket_list_item_${product.id}`)}
        onPress={isPressable ? () => onItemPress?.(product) : undefined}
        style={({ pressed }) => pressed && isPressable && sharedStyles.pressedContainer}
      >
        <View {...optionalAccessibility(props.containerAccessabilityId)} style={styles.row}>
          <Picture product={product} deliveryType={props.deliveryType} />
          <View style={styles.details}>{!isBeingEdited && <Details {...props} />}</View>
          {/* A tap on the counter's text field must not open the product. */}
          <View {...(props.onChange ? swallowsPresses : { style: styles.passive })}>
            <QuantityArea {...props} isBeingEdited={isBeingEdited} />
          </View>
          {props.renderExtraRight?.()}
        </View>
      </Pressable>
      {props.showUpchargeTooltip && product.isUpchargeApplied && <Upcharge product={product} />}
    </View>
  );
}

function Upcharge({ product }: Pick<RowProps, 'product'>) {
  const isFeeWording = useFeatureToggle(WEIGHTED_FRESH_UPCHARGE);
  return (
    <UpchargeTooltip
      containerStyle={styles.upcharge}
      unitsPerDayAmount={product.upchargeMinimumThreshold ?? 0}
      upchargePercentage={product.upchargePercentage ?? 0}
      productName={product.title}
      productSize={product.size}
      productImg={product.imageUrls?.[0] ?? ''}
      originPrice={originPriceOf(product)}
      upchargedPrice={product.displayPrice}
      isWeightedFresh={isFeeWording && product.isWeightedFresh}
    />
  );
}

const styles = StyleSheet.create({
  frame: { backgroundColor: colors.tds_global_color_white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_12,
    paddingHorizontal: spaces.tds_global_space_16,
    paddingVertical: spaces.tds_global_space_12,
  },
  details: { flex: 1, gap: spaces.tds_global_space_2 },
  passive: { pointerEvents: 'none' },
  upcharge: { marginHorizontal: spaces.tds_global_space_16, marginBottom: spaces.tds_global_space_12 },
});
