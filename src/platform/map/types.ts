import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Position } from '../geolocation/types';

export type Region = Position & { latitudeDelta: number; longitudeDelta: number };

export type MapHandle = { moveTo(centre: Position, durationMs: number): void };

export type MapProps = {
  ref?: Ref<MapHandle>;
  /** Used only in the first render. */
  initialRegion: Region;
  marker?: Position;
  polygon?: { corners: Position[]; fillColor: string; strokeColor: string };
  /** Shows zoom buttons, if the platform has them. */
  zoomButtons?: boolean;
  onPress?: (position: Position) => void;
  /** Called with the map's new centre, while the map moves and when it stops. */
  onMove?: (centre: Position) => void;
  /** Shown instead of the map if the map is not available. */
  fallback: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
