import { View } from 'react-native';
import type { VectorAnimationProps } from './types';

/** Plays nothing; a test ends it with `fireEvent(element, 'finish')`. */
export const VectorAnimation = ({ still, style, testID }: VectorAnimationProps) => (
  <View style={style} testID={testID}>
    {still}
  </View>
);
