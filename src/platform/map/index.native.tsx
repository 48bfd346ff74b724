import Constants from 'expo-constants';
import { useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import PlatformMap, { Marker, Polygon } from 'react-native-maps';
import type { Position } from '../geolocation/types';
import type { MapProps } from './types';

const hasMap = Platform.OS === 'ios' || !Constants.expoConfig?.extra?.lacksAndroidMap;

export const MapView = ({ fallback, ...map }: MapProps) => (hasMap ? <DrawnMap {...map} /> : fallback);

function DrawnMap({
  ref,
  marker,
  polygon,
  zoomButtons = false,
  onPress,
  onMove,
  ...view
}: Omit<MapProps, 'fallback'>) {
  const map = useRef<PlatformMap>(null);
  useImperativeHandle(
    ref,
    () => ({ moveTo: (center, duration) => map.current?.animateCamera({ center }, { duration }) }),
    [],
  );

  const isPlaced = useRef(false);
  const report = ({ latitude, longitude }: Position) => onMove?.({ latitude, longitude });

  return (
    <PlatformMap
      {...view}
      ref={map}
      zoomControlEnabled={zoomButtons}
      // The centre that a tilted map reports is not the centre of the view.
      pitchEnabled={false}
      onPress={({ nativeEvent }) => onPress?.(nativeEvent.coordinate)}
      // On iOS, the map first moves from another region to `initialRegion`. These movements are not reported.
      onRegionChange={(centre) => isPlaced.current && report(centre)}
      onRegionChangeComplete={(centre) => {
        isPlaced.current = true;
        report(centre);
      }}
    >
      {polygon && (
        <Polygon
          coordinates={polygon.corners}
          fillColor={polygon.fillColor}
          strokeColor={polygon.strokeColor}
          strokeWidth={1}
        />
      )}
      {marker && <Marker testID="marker" coordinate={marker} />}
    </PlatformMap>
  );
}
