import { StyleSheet, View } from 'react-native';
import { APP_SAME_DAY_DELIVERY } from '@/configuration/flags/flagKeys';
import { useFeatureToggle } from '@/configuration/flags/useFeatureToggle';
import { ResizedImage } from '@/design/atoms/ResizedImage';
import { colors } from '@/design/tokens/colors';
import { layered } from '@/design/unlayered';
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

type Props = { product: Pick<ListedProduct, 'imageUrls' | 'isBulky'>; deliveryType?: DeliveryType };

export function Picture({ product, deliveryType }: Props) {
  const uri = product.imageUrls?.[0];
  return (
    <View {...layered} style={styles.picture}>
      {uri ? (
        <ResizedImage
          source={{ uri }}
          recyclingKey={uri}
          alt=""
          height={SIZE}
          priority="low"
          resizeMode="contain"
          style={styles.picture}
        />
      ) : (
        <ProductPlaceholderSm size={SIZE} color={colors.tds_global_color_grey_20} />
      )}
      {deliveryType && !product.isBulky && (
        <View {...layered} style={styles.badge}>
          <DeliveryBadge deliveryType={deliveryType} />
        </View>
      )}
    </View>
  );
}

function DeliveryBadge({ deliveryType }: Pick<Props, 'deliveryType'>) {
  const isSameDay = useFeatureToggle(APP_SAME_DAY_DELIVERY);
  const isThai = useLanguage() === LOCALE.TH;
  if (deliveryType === DeliveryType.ONE_DAY) return isSameDay ? null : <OneDayDeliveryIcon />;
  if (deliveryType === DeliveryType.FEW_DAYS)
    return isThai ? <FewDaysDeliveryIconTH /> : <FewDaysDeliveryIcon />;
  return null;
}

const styles = StyleSheet.create({
  picture: { width: SIZE, height: SIZE },
  badge: { position: 'absolute', top: 0, left: 0 },
});
