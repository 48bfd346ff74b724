import Constants from 'expo-constants';
import { useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import PlatformMap, { Marker, Polygon } from 'react-native-maps';
import type { MapProps } from './types';

const hasMap = Platform.OS === 'ios' || !Constants.expoConfig?.extra?.lacksAndroidMap;

export const MapView = ({ fallback, ...map }: MapProps) => (hasMap ? <DrawnMap {...map} /> : fallback);

function DrawnMap({
  ref,
  marker,
  polygon,
  zoomButtons = false,
  onPress,
  onRest,
  ...view
}: Omit<MapProps, 'fallback'>) {
  const map = useRef<PlatformMap>(null);
  useImperativeHandle(
    ref,
    () => ({ moveTo: (center, duration) => map.current?.animateCamera({ center }, { duration }) }),
    [],
  );

  return (
    <PlatformMap
      {...view}
      ref={map}
      zoomControlEnabled={zoomButtons}
      onPress={({ nativeEvent }) => onPress?.(nativeEvent.coordinate)}
      onRegionChangeComplete={({ latitude, longitude }) => onRest?.({ latitude, longitude })}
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
