import { StyleSheet, View } from 'react-native';
import { APP_SAME_DAY_DELIVERY } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { colors } from '@/design/tokens/colors';
import { layered } from '@/design/unlayered';
import { CardPicture } from '@/features/product/components/cards/CardPicture';
import {
  FewDaysDeliveryIcon,
  FewDaysDeliveryIconTH,
  OneDayDeliveryIcon,
  ProductPlaceholderSm,
} from '@/icons';
import { LOCALE, useLanguage } from '@/localisation/locale';
import { DeliveryType } from '../../constants';
import type { ListedProduct } from './types';

const SIZE = 64;

type Props = {
  product: Pick<ListedProduct, 'imageUrls' | 'isBulky' | 'isPreOrder'>;
  deliveryType?: DeliveryType;
};

export function Picture({ product, deliveryType }: Props) {
  const isSameDay = useFeatureToggle(APP_SAME_DAY_DELIVERY);
  const isOneDay = deliveryType === DeliveryType.ONE_DAY && !isSameDay;
  // Bulky products and pre-orders take longer than the badges say, so they have no badge.
  const isSlow = product.isBulky || product.isPreOrder;
  const hasBadge = !isSlow && (isOneDay || deliveryType === DeliveryType.FEW_DAYS);
  return (
    <View {...(hasBadge && layered)} style={styles.picture}>
      <CardPicture
        uri={product.imageUrls?.[0]}
        height={SIZE}
        placeholder={<ProductPlaceholderSm size={SIZE} color={colors.tds_global_color_grey_20} />}
      />
      {hasBadge && (
        <View {...layered} style={styles.badge}>
          {isOneDay ? <OneDayDeliveryIcon /> : <FewDaysBadge />}
        </View>
      )}
    </View>
  );
}

const FewDaysBadge = () =>
  useLanguage() === LOCALE.TH ? <FewDaysDeliveryIconTH /> : <FewDaysDeliveryIcon />;

const styles = StyleSheet.create({
  picture: { width: SIZE, height: SIZE },
  badge: { position: 'absolute', top: 0, left: 0 },
});
