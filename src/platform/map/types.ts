import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Position } from '../geolocation/types';

export type Region = Position & { latitudeDelta: number; longitudeDelta: number };

export type MapHandle = { moveTo(centre: Position, durationMs: number): void };

export type MapProps = {
  ref?: Ref<MapHandle>;
  /** Read once. */
  initialRegion: Region;
  marker?: Position;
  polygon?: { corners: Position[]; fillColor: string; strokeColor: string };
  /** Where the platform has them. */
  zoomButtons?: boolean;
  onPress?: (position: Position) => void;
  /** The map has come to rest around this centre. */
  onRest?: (centre: Position) => void;
  /** Stands in its place where there is no map. */
  fallback: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
