import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { WARNING_MODAL_ICON_SIZE } from '@/configuration/constants/layout';
import { Text } from '@/design/atoms/Text';
import { BottomSheet } from '@/design/components/BottomSheet';
import { Button } from '@/design/components/Button';
import { IconButton } from '@/design/components/IconButton';
import { Modal } from '@/design/components/Modal';
import { Rows } from '@/design/lists/Rows';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { CloseIcon, ShopWithSadFace, WarningIcon } from '@/icons';
import type { BasketLine, QuantityAdjustment } from '../../types';
import { BasketListItem } from '../BasketListItem';
import { texts } from '../textStyles';
import type { SheetProps } from './InfoSheet';

type Question = SheetProps & { onSubmit: () => void };

function useUsableHeight() {
  return useSafeAreaFrame().height - useSafeAreaInsets().top;
}

const listed = (item: BasketLine, index: number) => ({
  item,
  index,
  available: Boolean(item.variantId),
  accessibilityIdPrefix: item.productDetails.title,
});

type UpdateProps = Question & {
  unavailableItems?: readonly BasketLine[];
  quantityAdjustedItems?: readonly QuantityAdjustment[];
};

/** Before the checkout: what will be removed, and what was cut to its stock. */
export function BasketUpdateSheet({
  visible,
  onClose,
  onSubmit,
  unavailableItems,
  quantityAdjustedItems,
}: UpdateProps) {
  const { t } = useTranslation();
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

export function UnavailableItemsPopup({
  visible,
  onClose,
  onSubmit,
  items,
}: Question & { items: readonly BasketLine[] }) {
  const { t } = useTranslation();
  const height = useUsableHeight();
  return (
    <BottomSheet
      visible={visible}
      onDismiss={onClose}
      dragFromTopOnly
      containerStyle={{ height, maxHeight: height }}
      contentStyle={[styles.content, sharedStyles.flex1]}
    >
      <IconButton
        icon={<CloseIcon color={colors.tds_global_color_black} />}
        onPress={onClose}
        containerStyle={styles.close}
      />
      <View style={styles.intro}>
        <ShopWithSadFace size={80} color={colors.tds_global_color_red} />
        <Text style={[texts.title, texts.centred]}>{t('basket.message.unavailablePopupTitle')}</Text>
        <Text style={[texts.medium, texts.grey, texts.centred]}>
          {t('basket.message.unavailablePopupDescription')}
        </Text>
      </View>
      <ScrollView scrollEnabled={items.length > 1} style={[styles.list, sharedStyles.dividerTop]}>
        <Rows of={items} keyOf={(line) => line.variantId}>
          {(line, index) => <BasketListItem {...listed(line, index)} disabled />}
        </Rows>
      </ScrollView>
      <Button title={t('basket.button.removeAndProceed')} onPress={onSubmit} />
      <Button outline title={t('basket.button.goBackToBasket')} onPress={onClose} />
    </BottomSheet>
  );
}

/** After several products were added at once and some, or all, could not be. */
export function AddedProductsModal({
  visible,
  onClose,
  isNoneAdded,
}: SheetProps & { isNoneAdded?: boolean }) {
  const { t } = useTranslation();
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

const styles = StyleSheet.create({
  content: { gap: spaces.tds_global_space_12, paddingTop: spaces.tds_global_space_4 },
  list: { flexShrink: 1, marginHorizontal: -spaces.tds_global_space_16 },
  dimmed: { opacity: 0.5 },
  close: { alignSelf: 'flex-end' },
  intro: { alignItems: 'center', gap: spaces.tds_global_space_8 },
  description: { marginTop: spaces.tds_global_space_8 },
  ok: { maxWidth: 145 },
});
