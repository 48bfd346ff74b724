import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { GOOGLE_API_URL } from '@/configuration/configKeys';
import { currentEnvConfig } from '@/configuration/environment';
import { CentredText } from '@/design/atoms/CentredText';
import { Image as RemoteImage } from '@/design/atoms/Image';
import { Text } from '@/design/atoms/Text';
import { Loader } from '@/design/components/Loader';
import { imageAssets } from '@/design/images/imageAssets';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { useLanguage } from '@/localisation/locale';
import { trackEventAction } from '@/tracking/actions';
import { AnalyticEvents } from '@/tracking/events';
import { getAddressStringForMap } from '../records';
import { asQueryValue, withKey } from './geocoding';

const HEIGHT = 200;
const SIDE_MARGINS = 40;
const PIN = 40;
const QUIET_MS = 1000;

type Props = Record<'userAddr' | 'province' | 'district' | 'subdistrict' | 'zip', string> & {
  userLat?: number;
  userLng?: number;
  loading?: boolean;
};

/** Returns the URL of the service for map pictures, which is on the same server as the geocoder. */
const serviceAddress = () => new URL('/maps/api/staticmap', currentEnvConfig[GOOGLE_API_URL]).href;

export function StaticMap({
  userAddr,
  zip,
  province,
  district,
  subdistrict,
  userLat,
  userLng,
  loading,
}: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const language = useLanguage();
  const width = Math.ceil(useWindowDimensions().width) - SIDE_MARGINS;
  const [shown, setShown] = useState('');

  const hasPin = !!userLat && !!userLng;
  const center = hasPin
    ? `${userLat},${userLng}`
    : asQueryValue(getAddressStringForMap(userAddr, zip, province, district, subdistrict));
  const wanted = [userAddr, zip, province, district, subdistrict].every(Boolean)
    ? `${serviceAddress()}?language=${language}&center=${center}&zoom=16&size=${width}x${HEIGHT}&maptype=roadmap`
    : shown;

  useEffect(() => {
    if (wanted === shown) return;
    const pause = setTimeout(() => {
      setShown(wanted);
      dispatch(
        trackEventAction({
          name: AnalyticEvents.ADDRESS_DECODED,
          dict: { type: 'staticmap', googleUrl: wanted },
        }),
      );
    }, QUIET_MS);
    return () => clearTimeout(pause);
  }, [wanted, shown, dispatch]);

  if (!shown) return null;
  return (
    <View testID="static_map" style={[styles.frame, { width }]}>
      {!hasPin && <CentredText style={styles.review}>{t('address.message.confirmPinPreview')}</CentredText>}
      <View style={styles.picture}>
        <RemoteImage source={{ uri: withKey(shown) }} style={StyleSheet.absoluteFill} />
        <Image source={imageAssets.mapPinRed} style={styles.pin} />
        <Text style={styles.hint}>{t('address.label.editPin')}</Text>
      </View>
      {loading && <Loader />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignSelf: 'center',
    overflow: 'hidden',
    marginTop: spaces.tds_global_space_8,
    borderRadius: radius.tds_global_radius_8,
  },
  review: {
    ...fonts.style.tds_ui_font_footnote_semi,
    padding: spaces.tds_global_space_8,
    color: colors.tds_global_color_red_60,
    backgroundColor: colors.tds_global_color_red_10,
  },
  picture: { height: HEIGHT, alignItems: 'center', backgroundColor: colors.tds_global_color_grey_10 },
  // The tip of the pin marks the centre of the map.
  pin: { width: PIN, height: PIN, marginTop: HEIGHT / 2 - PIN },
  hint: {
    ...fonts.style.tds_ui_font_footnote_semi,
    position: 'absolute',
    bottom: spaces.tds_global_space_12,
    overflow: 'hidden',
    paddingVertical: spaces.tds_global_space_4,
    paddingHorizontal: spaces.tds_global_space_12,
    borderRadius: radius.tds_global_radius_12,
    backgroundColor: colors.tds_global_color_white,
  },
});
