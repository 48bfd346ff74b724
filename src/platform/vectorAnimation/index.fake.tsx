import { View } from 'react-native';
import type { VectorAnimationProps } from './types';

/** Plays no animation. In a test, `fireEvent(element, 'finish')` simulates the end of the animation. */
export const VectorAnimation = ({ still, style, testID }: VectorAnimationProps) => (
  <View style={style} testID={testID}>
    {still}
  </View>
);
