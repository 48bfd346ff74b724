// Unused. Instead, the app uses `BasketUpdateSheet`.
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { spokenName } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { BottomSheet } from '@/design/components/BottomSheet';
import { Button } from '@/design/components/Button';
import { IconButton } from '@/design/components/IconButton';
import { Rows } from '@/design/lists/Rows';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { BasketListItem } from '@/features/basket/components/BasketListItem';
import { listed, type Question, useUsableHeight } from '@/features/basket/components/sheets/stockSheets';
import { texts } from '@/features/basket/components/textStyles';
import type { BasketLine } from '@/features/basket/types';
import { CloseIcon, ShopWithSadFace } from '@/icons';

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
        {...spokenName(t('screens.close'))}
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

const styles = StyleSheet.create({
  content: { gap: spaces.tds_global_space_12, paddingTop: spaces.tds_global_space_4 },
  list: { flexShrink: 1, marginHorizontal: -spaces.tds_global_space_16 },
  close: { alignSelf: 'flex-end' },
  intro: { alignItems: 'center', gap: spaces.tds_global_space_8 },
});
