import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { BC_ENABLE_EXTRA_GEOCODING_CALL } from '@/configuration/flags/flagKeys';
import { getFeatureToggle } from '@/configuration/flags/getFeatureToggle';
import { Loader } from '@/design/components/Loader';
import { showText } from '@/design/flashMessage/outcomeMessages';
import { colors } from '@/design/tokens/colors';
import { goBack } from '@/navigation/navigationRef';
import type { Routes } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/types';
import type { Position } from '@/platform/geolocation/types';
import { trackEventAction } from '@/tracking/actions';
import { AnalyticEvents } from '@/tracking/events';
import { trackError } from '@/tracking/trackError';
import { bangkokCoordinates } from '../../constants';
import type { AddressFormValues } from '../../types';
import { FloatingButton } from '../components/parts';
import {
  asPosition,
  asQueryValue,
  type GeocodeResult,
  getGoogleGeocodeAddress,
  positionOf,
} from '../map/geocoding';
import { MapComponentV2 } from '../map/MapComponentV2';
import { getAddressStringForMap } from '../records';
import type { MapFullViewParams } from '../types';

type OnDecoded = (url: string, reply: object) => void;

async function geocode(values: AddressFormValues, onDecoded: OnDecoded) {
  const { address, postalCode, province, district, subdistrict } = values;
  const ask = (isCompact: boolean) =>
    getGoogleGeocodeAddress(
      asQueryValue(getAddressStringForMap(address, postalCode, province, district, subdistrict, isCompact)),
      onDecoded,
    );
  const namesTheArea = ({ formatted_address = '', types }: GeocodeResult) =>
    types?.includes('political') &&
    [subdistrict, district].every((name) => formatted_address.toLowerCase().includes(name.toLowerCase()));

  const first = await ask(false);
  if (!getFeatureToggle(BC_ENABLE_EXTRA_GEOCODING_CALL)) return first[0];
  const results = first.some(namesTheArea) ? first : await ask(true);
  return results.find(namesTheArea) ?? results[0];
}

/**
 * Returns the geocoder's result for the address or, if the geocoder does not know the address, for its area. The pin starts at
 * this position.
 */
const findStart = async (values: AddressFormValues, onDecoded: OnDecoded) =>
  (await geocode(values, onDecoded)) ?? geocode({ ...values, address: '' }, onDecoded);

export function MapFullView({ route }: ScreenProps<typeof Routes.MapFullView>) {
  return route.params?.values ? <PinScreen {...route.params} /> : <LoaderWithBackBtn />;
}

function PinScreen({ values, addressModified, setAllCoords }: MapFullViewParams) {
  const dispatch = useDispatch();
  const pin = asPosition(values.user_latitude, values.user_longitude);
  const held = asPosition(values.latitude, values.longitude);
  const [geocoded, setGeocoded] = useState(pin ? (held ?? pin) : addressModified ? undefined : held);
  const [isNotFound, setNotFound] = useState(false);
  const start = pin ?? geocoded ?? (isNotFound ? bangkokCoordinates : undefined);

  function track(name: string, { latitude: lat, longitude: lng }: Position) {
    dispatch(
      trackEventAction({ name, dict: { address: JSON.stringify(values), coordinates: { lat, lng } } }),
    );
  }

  function trackDecoded(googleUrl: string, reply: object) {
    const dict = { type: 'geocoding', googleUrl, googleResponse: JSON.stringify(reply) };
    dispatch(trackEventAction({ name: AnalyticEvents.ADDRESS_DECODED, dict }));
  }

  const begin = useEffectEvent(async (visit: { isOver: boolean }) => {
    if (values.latitude) showText('info', 'address.message.confirmLocation');
    if (start) return track(AnalyticEvents.ADDRESS_LOCATION_PROMPT, start);

    const found = await findStart(values, trackDecoded)
      .then(
        (result) => positionOf(result) ?? Promise.reject(new Error('The geocoder did not find the address')),
      )
      .catch(trackError);
    if (visit.isOver) return;
    if (!found) {
      showText('warning', 'global.message.somethingWentWrong');
      return setNotFound(true);
    }
    setGeocoded(found);
    track(AnalyticEvents.ADDRESS_LOCATION_PROMPT, found);
  });
  useEffect(() => {
    const visit = { isOver: false };
    begin(visit);
    return () => {
      visit.isOver = true;
    };
  }, []);

  if (!start) return <LoaderWithBackBtn />;
  return (
    <MapComponentV2
      initialCoords={start}
      mustMove={isNotFound}
      setValues={(latitude, longitude) => {
        const found = geocoded ?? { latitude, longitude };
        setAllCoords(latitude, longitude, found.latitude, found.longitude);
        track(AnalyticEvents.ADDRESS_LOCATION_CONFIRMED, { latitude, longitude });
      }}
    />
  );
}

const LoaderWithBackBtn = () => (
  <View style={styles.screen}>
    <Loader />
    <FloatingButton kind="back" onPress={goBack} />
  </View>
);

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.tds_global_color_white } });
