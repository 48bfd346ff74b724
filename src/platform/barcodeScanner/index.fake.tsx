import { View } from 'react-native';
import type { BarcodeCameraProps } from './types';

/** A camera view that never finds a code. In a test, `fireEvent(element, 'codes', ['…'])` simulates a scanned code. */
export const BarcodeCamera = (_props: BarcodeCameraProps) => <View testID="camera" />;
