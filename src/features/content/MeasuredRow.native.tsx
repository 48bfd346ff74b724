import { View } from 'react-native';
import type { MeasuredRowProps } from './useDrawnRows';

export const MeasuredRow = ({ row, onHeight, ...view }: MeasuredRowProps) => (
  <View {...view} onLayout={({ nativeEvent }) => onHeight(row, nativeEvent.layout.height)} />
);
