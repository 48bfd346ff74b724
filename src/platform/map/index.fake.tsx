import { View } from 'react-native';
import type { MapProps } from './types';

/** Renders no map. A test can read the props and call `fireEvent(map, 'press' | 'move', position)`. */
export const MapView = ({ ref: _ref, fallback: _fallback, ...props }: MapProps) => <View {...props} />;
