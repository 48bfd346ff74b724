import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { sharedStyles } from '@/design/sharedStyles';
import { setLoadingAction } from '@/features/app/actions';
import type { Position } from '@/platform/geolocation/types';
import { MapView } from '@/platform/map';
import type { MapHandle } from '@/platform/map/types';
import { trackError } from '@/tracking/trackError';
import { bangkokCoordinates } from '../../constants';
import type { AddressFormValues } from '../../types';
import { NoMap } from '../components/parts';
import { asPosition, getGoogleGeocodeAddress, positionOf } from './geocoding';

const TYPING_PAUSE_MS = 600;
const GLIDE_MS = 1000;

type Props = {
  values: AddressFormValues;
  /** A key for the place of the address. It is the same in both languages. */
  place: string;
  /** The value of `place` when the form was opened. */
  storedPlace?: string;
  onChange: (position: Position, isTapped: boolean) => void;
};

/**
 * Looks up the address while the customer types, and moves the marker to it. A tap also moves the marker. If an address is not
 * found, the marker stays.
 */
export function MapComponent({ values, place, storedPlace, onChange }: Props) {
  const dispatch = useDispatch();
  const map = useRef<MapHandle>(null);
  const held =
    asPosition(values.user_latitude, values.user_longitude) ?? asPosition(values.latitude, values.longitude);
  const [marker, setMarker] = useState<Position>(held ?? bangkokCoordinates);
  /**
   * The `place` whose position is already known. This place is not looked up again. Otherwise, the marker would leave the
   * position on which the customer has tapped.
   */
  const located = useRef(held && storedPlace);

  function settle(position: Position, isTapped: boolean) {
    located.current = place;
    setMarker(position);
    map.current?.moveTo(position, GLIDE_MS);
    onChange(position, isTapped);
  }
  const onFound = useEffectEvent((position: Position) => settle(position, false));

  const area = [values.subdistrict, values.district, values.province, values.postalCode];
  const query = area.every(Boolean) ? [values.address, ...area, 'thailand'].filter(Boolean).join(', ') : '';

  useEffect(() => {
    const isLocated = () => located.current === place;
    if (!query || isLocated()) return;
    let phase: 'waiting' | 'asking' | 'over' = 'waiting';
    const end = () => {
      if (phase === 'asking') dispatch(setLoadingAction(false));
      phase = 'over';
    };
    const pause = setTimeout(() => {
      if (isLocated()) return;
      phase = 'asking';
      dispatch(setLoadingAction(true));
      getGoogleGeocodeAddress(encodeURIComponent(query))
        .then(([first]) => {
          const position = positionOf(first);
          if (position && phase === 'asking' && !isLocated()) onFound(position);
        }, trackError)
        .then(end);
    }, TYPING_PAUSE_MS);
    return () => {
      clearTimeout(pause);
      end();
    };
  }, [query, place, dispatch]);

  return (
    <MapView
      ref={map}
      testID="map-view"
      zoomButtons
      fallback={<NoMap />}
      initialRegion={{ ...bangkokCoordinates, ...marker }}
      marker={marker}
      onPress={(position) => settle(position, true)}
      style={sharedStyles.flex1}
    />
  );
}
