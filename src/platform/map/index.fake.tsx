import { View } from 'react-native';
import type { MapProps } from './types';

/** Draws nothing. A test reads its props, and plays `fireEvent(map, 'press' | 'rest', position)`. */
export const MapView = ({ ref: _ref, fallback: _fallback, ...props }: MapProps) => <View {...props} />;
