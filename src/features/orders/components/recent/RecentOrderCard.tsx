import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { dateFormats } from '@/configuration/constants/dateFormats';
import { CURRENCY_CODES } from '@/configuration/constants/values';
import { formatOptionalPrice } from '@/core/money';
import { accessibility } from '@/design/accessibility';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { Text } from '@/design/atoms/Text';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { ChevronRightSmIcon } from '@/icons';
import { useFormatDate } from '@/localisation/dates';
import { RECENT_ORDER_CARD_HEIGHT, RECENT_ORDER_CARD_WIDTH } from '../../constants';
import { useOrderStatusLabel } from '../../hooks/statusHooks';
import type { OrderSummary } from '../../types';
import { orderStyles } from '../orderStyles';
import { MAX_DISPLAY_IMAGES, RecentOrderProductsCounter, RecentOrderTitle, TILE } from './cardParts';

export const RecentOrderCard = ({
  header,
  content,
  footer,
}: Record<'header' | 'content' | 'footer', ReactNode>) => (
  <View style={styles.card}>
    {header}
    {content}
    {footer}
  </View>
);

export function RecentOrderCardHeader({
  orderName,
  orderPlacedDate,
}: {
  orderName?: string;
  orderPlacedDate?: string;
}) {
  const writeDate = useFormatDate()(dateFormats.orderPlacedDate);
  return (
    <View style={styles.header}>
      <View style={styles.words}>
        <RecentOrderTitle orderName={orderName} />
        {orderPlacedDate ? <Text style={orderStyles.note}>{writeDate(orderPlacedDate)}</Text> : null}
      </View>
      <ChevronRightSmIcon
        color={colors.tds_global_color_grey_50}
        {...accessibility(`${orderName}_view_btn`)}
      />
    </View>
  );
}

export function RecentOrderCardImagesSection({
  productsImages,
}: {
  productsImages: readonly (string | undefined)[];
}) {
  const hidden = productsImages.length - MAX_DISPLAY_IMAGES;
  return (
    <View style={orderStyles.row}>
      {productsImages.slice(0, MAX_DISPLAY_IMAGES).map((uri, place) => (
        <View key={place} style={TILE}>
          <ResizedImage source={uri ? { uri } : undefined} {...TILE} resizeMode="contain" style={TILE} />
        </View>
      ))}
      {hidden > 0 && <RecentOrderProductsCounter count={hidden} containerStyle={styles.counter} />}
    </View>
  );
}

type FooterProps = Pick<OrderSummary, 'status' | 'lineItems' | 'orderName'> & {
  totalAmount?: number;
  priceUnit?: string;
};

export function RecentOrderCardFooter({ totalAmount, priceUnit, status, lineItems, orderName }: FooterProps) {
  const { t } = useTranslation();
  const { statusLabel, statusLabelColor } = useOrderStatusLabel({ orderName, lineItems, status });
  return (
    <View style={orderStyles.spread}>
      <Text style={styles.total} {...accessibility(`${orderName}_total_price`)}>
        {t('order.label.totalAmount', {
          totalAmount: formatOptionalPrice(totalAmount, priceUnit ?? CURRENCY_CODES.THB),
        })}
      </Text>
      <Text
        style={[fonts.style.tds_ui_font_subText_semi, { color: statusLabelColor }]}
        {...accessibility(`${orderName}_status`)}
      >
        {statusLabel}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    justifyContent: 'space-between',
    width: RECENT_ORDER_CARD_WIDTH,
    height: RECENT_ORDER_CARD_HEIGHT,
    padding: spaces.tds_global_space_12,
  },
  header: { flexDirection: 'row' },
  words: { flex: 1, gap: spaces.tds_global_space_4 },
  counter: { borderWidth: 0, borderRadius: radius.tds_global_radius_4 },
  total: { ...fonts.style.tds_ui_font_subText_regular, color: colors.tds_global_color_grey_50 },
});
