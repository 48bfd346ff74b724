import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ORDER_CARD_IMAGE_SIZE } from '@/configuration/constants/layout';
import {
  ORDER_CARD_MAX_IMAGES_AMOUNT,
  ORDER_CARD_SELLER_NAME_NUMBER_OF_LINES,
} from '@/configuration/constants/values';
import { useFlags } from '@/configuration/flags/FlagsProvider';
import { ORDER_OVERVIEW_CARD_THUMBNAILS_FLAG } from '@/configuration/flags/flagKeys';
import { accessibility } from '@/design/accessibility';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { Text } from '@/design/atoms/Text';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { unlayered } from '@/design/unlayered';
import { InstallmentV2, ProductPlaceholderSm } from '@/icons';
import { orderStyles } from '../orderStyles';

type Props = {
  seller?: string;
  status?: string;
  delivery: ReactNode;
  /** The picture URL of each order line, undefined if a product has no picture. */
  pictures: readonly (string | undefined)[];
  name?: string;
  itemsCount?: number;
  amount?: string;
  hasInstalments?: boolean;
  tag?: ReactNode;
  banner?: ReactNode;
};

export function CardFrame({
  seller,
  status,
  delivery,
  pictures,
  name,
  itemsCount,
  amount,
  hasInstalments,
  tag,
  banner,
}: Props) {
  const { t } = useTranslation();
  const showsPictures = useFlags()[ORDER_OVERVIEW_CARD_THUMBNAILS_FLAG] && pictures.length > 0;

  return (
    <View {...unlayered} style={styles.card} {...accessibility('order_card')}>
      <View style={styles.content}>
        <View style={orderStyles.spread}>
          <Text
            numberOfLines={ORDER_CARD_SELLER_NAME_NUMBER_OF_LINES}
            style={[fonts.style.tds_ui_font_body_semi, orderStyles.shrinks]}
            {...accessibility('order_card_seller')}
          >
            {seller}
          </Text>
          <Text style={[orderStyles.bodySemi, orderStyles.red]} {...accessibility('order_card_status')}>
            {status}
          </Text>
        </View>
        {delivery}
        {showsPictures && <Thumbnails pictures={pictures} />}
        <View style={orderStyles.row}>
          <Text style={[orderStyles.body, sharedStyles.flex1]} {...accessibility('order_card_details')}>
            {t('order.label.orderWithNumber', { orderId: name })}
            {itemsCount !== undefined && (
              <Text style={styles.faint} {...accessibility('order_card_items_amount')}>
                {` (${t('order.label.items', { itemsCount }).replace(' ', '\u00A0')})`}
              </Text>
            )}
          </Text>
          {amount !== undefined && (
            <Text style={fonts.style.tds_ui_font_body_semi} {...accessibility('order_card_price')}>
              {amount}
            </Text>
          )}
          {amount !== undefined && hasInstalments && <InstallmentV2 />}
        </View>
        {tag}
      </View>
      {banner}
    </View>
  );
}

function Thumbnails({ pictures }: Pick<Props, 'pictures'>) {
  const isCut = pictures.length > ORDER_CARD_MAX_IMAGES_AMOUNT;
  const shown = isCut ? pictures.slice(0, ORDER_CARD_MAX_IMAGES_AMOUNT - 1) : pictures;
  const size = { width: ORDER_CARD_IMAGE_SIZE, height: ORDER_CARD_IMAGE_SIZE };

  return (
    <View style={orderStyles.row} {...accessibility('order_card_products_thumbnails')}>
      {shown.map((uri, place) => (
        <View
          key={place}
          style={[styles.thumbnail, size]}
          {...accessibility(
            uri ? 'order_card_product_thumbnail' : 'order_card_product_thumbnail_placeholder',
          )}
        >
          {uri ? (
            <ResizedImage
              source={{ uri }}
              recyclingKey={uri}
              resizeMode="contain"
              {...size}
              style={sharedStyles.flex1}
            />
          ) : (
            <ProductPlaceholderSm {...size} />
          )}
        </View>
      ))}
      {isCut && (
        <Text
          style={[orderStyles.body, styles.faint, styles.rest]}
          {...accessibility('order_card_unvisible_thumbnails_amount')}
        >
          {`+ ${pictures.length - shown.length}`}
        </Text>
      )}
    </View>
  );
}

export const CardDate = ({ text, isDelivered }: { text?: string; isDelivered?: boolean }) =>
  text ? (
    <Text
      style={fonts.style.tds_ui_font_subText_regular}
      {...accessibility(isDelivered ? 'order_card_delivered_date' : 'order_card_delivery_date')}
    >
      {text}
    </Text>
  ) : null;

const styles = StyleSheet.create({
  card: {
    ...sharedStyles.shadow,
    shadowOpacity: 0.12,
    elevation: 3,
    borderRadius: radius.tds_global_radius_8,
    backgroundColor: colors.tds_global_color_white,
  },
  content: { gap: spaces.tds_global_space_12, padding: spaces.tds_global_space_16 },
  faint: { color: colors.tds_global_color_grey_40 },
  rest: { flex: 1, textAlign: 'right' },
  thumbnail: {
    overflow: 'hidden',
    borderWidth: 0.5,
    borderColor: colors.tds_global_color_grey_30,
    borderRadius: radius.tds_global_radius_4,
  },
});
