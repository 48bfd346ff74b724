import { View } from 'react-native';
import type { BarcodeCameraProps } from './types';

/** Sees nothing; a test shows it a code with `fireEvent(element, 'codes', ['…'])`. */
export const BarcodeCamera = (_props: BarcodeCameraProps) => <View testID="camera" />;
