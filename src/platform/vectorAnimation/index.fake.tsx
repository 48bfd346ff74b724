import { View } from 'react-native';
import type { VectorAnimationProps } from './types';

/** Plays nothing; a test ends it with `fireEvent(element, 'finish')`. */
export const VectorAnimation = ({ style, testID }: VectorAnimationProps) => (
  <View style={style} testID={testID} />
);
