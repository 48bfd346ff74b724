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

type Props = { values: AddressFormValues; onChange: (latitude: number, longitude: number) => void };

/** Finds the address as it is typed; a tap moves the marker. An address that is not found keeps its position. */
export function MapComponent({ values, onChange }: Props) {
  const dispatch = useDispatch();
  const map = useRef<MapHandle>(null);
  const [marker, setMarker] = useState<Position>(
    asPosition(values.latitude, values.longitude) ?? bangkokCoordinates,
  );

  function settle(position: Position) {
    setMarker(position);
    map.current?.moveTo(position, GLIDE_MS);
    onChange(position.latitude, position.longitude);
  }
  const onFound = useEffectEvent(settle);

  const area = [values.subdistrict, values.district, values.province, values.postalCode];
  const query = area.every(Boolean) ? [values.address, ...area, 'thailand'].filter(Boolean).join(', ') : '';

  useEffect(() => {
    if (!query) return;
    let phase: 'waiting' | 'asking' | 'over' = 'waiting';
    const end = () => {
      if (phase === 'asking') dispatch(setLoadingAction(false));
      phase = 'over';
    };
    const pause = setTimeout(() => {
      phase = 'asking';
      dispatch(setLoadingAction(true));
      getGoogleGeocodeAddress(encodeURIComponent(query))
        .then(([first]) => {
          const position = positionOf(first);
          if (position && phase === 'asking') onFound(position);
        }, trackError)
        .then(end);
    }, TYPING_PAUSE_MS);
    return () => {
      clearTimeout(pause);
      end();
    };
  }, [query, dispatch]);

  return (
    <MapView
      ref={map}
      testID="map-view"
      zoomButtons
      fallback={<NoMap />}
      initialRegion={{ ...bangkokCoordinates, ...marker }}
      marker={marker}
      onPress={settle}
      style={sharedStyles.flex1}
    />
  );
}
