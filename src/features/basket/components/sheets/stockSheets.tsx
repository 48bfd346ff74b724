/*
 * Informs the customer when stock doesn't cover the basket. `BasketUpdateSheet` lists the affected
 * lines before the checkout and waits for a confirmation, while `AddedProductsModal` only reports
 * a result and can be dismissed. The sheet takes its size from `useUsableHeight` and feeds its
 * rows through `listed`, both of which are exported for use elsewhere. Neither component changes
 * the basket itself: they report to the parent through `onSubmit` and `onClose`.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { WARNING_MODAL_ICON_SIZE } from '@/configuration/constants/layout';
import { Text } from '@/design/atoms/Text';
import { BottomSheet } from '@/design/components/BottomSheet';
import { Button } from '@/design/components/Button';
import { Modal } from '@/design/components/Modal';
import { Rows } from '@/design/lists/Rows';
import { spaces } from '@/design/tokens/spaces';
import { WarningIcon } from '@/icons';
import type { BasketLine, QuantityAdjustment } from '../../types';
import { BasketListItem } from '../BasketListItem';
import { texts } from '../textStyles';
import type { SheetProps } from './InfoSheet';

/**
 * `onSubmit` is the customer's consent and `onClose` the dismissal. Neither implies the other, so
 * the parent has to hide the sheet after a submit as well.
 */
export type Question = SheetProps & { onSubmit: () => void };

/**
 * The height below the top inset, such as the status bar or a notch: a frame of 800 with a top
 * inset of 50 gives 750. The bottom inset isn't subtracted.
 */
export function useUsableHeight() {
  return useSafeAreaFrame().height - useSafeAreaInsets().top;
}

/**
 * Builds the props that a basket line needs as a list row. A line without a `variantId` counts as
 * unavailable. Spread the result first, so that props such as `disabled` can be added after it.
 */
export const listed = (item: BasketLine, index: number) => ({
  item,
  index,
  available: Boolean(item.variantId),
  accessibilityIdPrefix: item.productDetails.title,
});

/**
 * In an adjustment, `oldQuantity` is what the customer had asked for and `newQuantity` what is
 * left after lowering. The row receives them as `quantitySetByUser` and `adjustedQuantity`, so
 * take care not to swap them.
 */
type UpdateProps = Question & {
  unavailableItems?: readonly BasketLine[];
  quantityAdjustedItems?: readonly QuantityAdjustment[];
};

/** Shown before the checkout. Lists the products that will be removed, and those whose quantity was lowered to the stock. */
export function BasketUpdateSheet({
  visible,
  onClose,
  onSubmit,
  unavailableItems,
  quantityAdjustedItems,
}: UpdateProps) {
  const { t } = useTranslation();
  // Caps the sheet and also sizes its list: with 750 usable, the list is 300 high (0.4 × 750) and
  // scrolls beyond that, which leaves room for the texts and the button.
  const height = useUsableHeight();
  return (
    <BottomSheet
      visible={visible}
      onDismiss={onClose}
      showCloseIcon
      dragFromTopOnly
      animationType="slide"
      containerStyle={{ maxHeight: height }}
      contentStyle={styles.content}
    >
      <Text role="heading" style={texts.title}>
        {t('alcohol.title.basketUpdate')}
      </Text>
      <Text style={texts.medium}>{t('alcohol.message.productWillBeRemoved')}</Text>
      <Text style={texts.bodySemi}>{t('alcohol.title.remove')}</Text>
      <ScrollView keyboardShouldPersistTaps="handled" style={[styles.list, { height: height * 0.4 }]}>
        <Rows of={unavailableItems} keyOf={(line) => line.variantId}>
          {(line, index) => (
            <View style={styles.dimmed}>
              <BasketListItem {...listed(line, index)} disabled />
            </View>
          )}
        </Rows>
        <Rows of={quantityAdjustedItems} keyOf={({ lineItem }) => lineItem.variantId}>
          {({ lineItem, oldQuantity, newQuantity }, index) => (
            <BasketListItem
              {...listed(lineItem, index)}
              quantityAdjusted={{ quantitySetByUser: oldQuantity, adjustedQuantity: newQuantity }}
              isQuantityUpdated
            />
          )}
        </Rows>
      </ScrollView>
      <Button title={t('basket.button.confirmAndContinue')} onPress={onSubmit} />
    </BottomSheet>
  );
}

/** Tells the customer that some of the requested products, or all of them (`isNoneAdded`), could not be added to the basket. */
export function AddedProductsModal({
  visible,
  onClose,
  isNoneAdded,
}: SheetProps & { isNoneAdded?: boolean }) {
  const { t } = useTranslation();
  // The value is the stem of two translation keys, for instance
  // 'basket.message.unableToAddPopupTitle'. If `isNoneAdded` is left out, the wording for a partly
  // successful addition is used.
  const wording = isNoneAdded ? 'unableToAddPopup' : 'addedUnavailablePopup';
  return (
    <Modal
      visible={visible}
      icon={<WarningIcon size={WARNING_MODAL_ICON_SIZE} />}
      title={t(`basket.message.${wording}Title`)}
      description={t(`basket.message.${wording}Description`)}
      descriptionStyle={styles.description}
      cancelButtonTitle={t('global.ok')}
      cancelButtonStyle={styles.ok}
      onCancel={onClose}
    />
  );
}

/**
 * `flexShrink` lets the list give up some of its set height when the sheet reaches its maximum,
 * rather than push the button out.
 */
const styles = StyleSheet.create({
  content: { gap: spaces.tds_global_space_12, paddingTop: spaces.tds_global_space_4 },
  list: { flexShrink: 1, marginHorizontal: -spaces.tds_global_space_16 },
  dimmed: { opacity: 0.5 },
  description: { marginTop: spaces.tds_global_space_8 },
  ok: { maxWidth: 145 },
});
