/*
 * Shows the delivery terms of a product in a bottom sheet. The text comes either from HTML
 * delivered with the product or from fixed translations, which differ for products delivered
 * within 24 hours and all others. The parent owns the visible state and closes the sheet through
 * onClose.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { BottomSheet } from '@/design/components/BottomSheet';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { ProductHtmlRender } from '@/features/product/components/ProductHtml';
import type { ProductContract } from '@/features/product/types';
import { useIsRevamp } from '../hooks/layoutHooks';
import { usePageHost } from '../pageHost';
import { CutOffTimes, Line, PartnerBadge } from './parts';

type Props = { product: ProductContract; visible: boolean; onClose: () => void };

export function DeliveryInfoSheet({ product, visible, onClose }: Props) {
  const { isPopup } = usePageHost();
  // An empty or absent popup text falls through to the fixed terms, as does any product while the
  // revamp is off.
  const popup = useIsRevamp() && product.deliveryDescription?.popup;
  return (
    <BottomSheet visible={visible} onClose={onClose} backgroundOpacity={isPopup ? 0.8 : undefined}>
      <View testID="delivery_info" style={styles.content}>
        {popup ? <ProductHtmlRender htmlInfo={popup} /> : <FixedTerms product={product} />}
      </View>
    </BottomSheet>
  );
}

/**
 * Needs no popup HTML, so it covers each case in which the product brings none.
 */
function FixedTerms({ product }: Pick<Props, 'product'>) {
  const { t } = useTranslation();
  // Part of a translation key, completed below with Title or SubTitle. A product delivered within
  // 24 hours uses product.message.deliveryTimeInfoTitle; another one uses
  // product.message.deliveryTimeInfo3PTitle.
  const texts = product.deliveryIn24Hrs ? 'deliveryTimeInfo' : 'deliveryTimeInfo3P';
  return (
    <View style={styles.terms}>
      <Text role="heading" style={fonts.style.tds_ui_font_heading_semi}>
        {t(`product.message.${texts}Title`)}
      </Text>
      <Text style={[styles.subtitle, sharedStyles.divider]}>{t(`product.message.${texts}SubTitle`)}</Text>
      {product.deliveryIn24Hrs ? (
        <CutOffTimes />
      ) : (
        <>
          <PartnerBadge product={product} />
          <Line>{t('product.message.delivery3PContent')}</Line>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: spaces.tds_global_space_24 },
  terms: { minHeight: 160, gap: spaces.tds_global_space_8 },
  subtitle: {
    ...fonts.style.tds_ui_font_medium_regular,
    paddingBottom: spaces.tds_global_space_16,
    color: colors.tds_global_color_grey_50,
  },
});
