import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { imageAssets } from '@/design/images/imageAssets';
import { CommonSkeletonPlaceholder } from '@/design/molecules/CommonSkeletonPlaceholder';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import type { MultiStoreLocation } from '@/features/location/types';
import { ChevronRightSmIcon } from '@/icons';
import { LOCALE, useLanguage } from '@/localisation/locale';
import type { FullMailingAddress } from '../../types';
import { areaName } from '../areas';

type Props = {
  address?: FullMailingAddress | null;
  currentZipCode?: number | string | null;
  currentLocation?: MultiStoreLocation | null;
  loading?: boolean;
  /** Whether the address failed to load. The banner then offers a retry. */
  hasFailed?: boolean;
  onPress: () => void;
};

const BAR = [{ key: 'address', width: 200, height: 24.18 }];

function lineOf(
  { zip, address1, subDistrict, district, provinceLocale }: FullMailingAddress,
  isEnglish: boolean,
) {
  const areas = [subDistrict, district, provinceLocale].map((area) => areaName(area, isEnglish));
  return [zip, address1, ...areas].filter(Boolean).join(', ');
}

export function DeliveryAddressBanner(props: Props) {
  const { address, currentZipCode, currentLocation, loading, hasFailed, onPress } = props;
  const { t } = useTranslation();
  const isEnglish = useLanguage() === LOCALE.EN;
  const zipCode = String(currentZipCode ?? '');
  const matches =
    !!address && address.zip === zipCode && address.subDistrict?.nameTh === currentLocation?.subdistrict;
  const missing = hasFailed
    ? `${t('global.message.wasProblem')} · ${t('screens.retry')}`
    : `${zipCode} ${t('address.title.completeMyAddress')}`;

  return (
    <Pressable
      role="button"
      testID="delivery_address_banner"
      disabled={loading}
      onPress={() => onPress()}
      style={styles.banner}
    >
      <Image source={imageAssets.mapPin} style={styles.pin} />
      <Text style={styles.label}>{t('address.title.shipTo')}</Text>
      {loading ? (
        <CommonSkeletonPlaceholder layout={BAR} />
      ) : (
        <>
          <Text numberOfLines={1} style={[styles.line, !matches && styles.incomplete]}>
            {matches ? lineOf(address, isEnglish) : missing}
          </Text>
          <ChevronRightSmIcon />
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  banner: {
    ...sharedStyles.divider,
    height: spaces.tds_global_space_48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.tds_global_space_8,
    paddingHorizontal: spaces.tds_global_space_16,
    backgroundColor: colors.tds_global_color_white,
  },
  pin: { width: 20, height: 20 },
  label: { ...fonts.style.tds_ui_font_medium_regular, color: colors.tds_global_color_grey_50 },
  line: { ...fonts.style.tds_ui_font_medium_semi, flex: 1, color: colors.tds_global_color_black },
  incomplete: { color: colors.tds_global_color_red_70 },
});
