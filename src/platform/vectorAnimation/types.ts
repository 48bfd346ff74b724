import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VectorAnimationProps = {
  /** Imports the Lottie JSON, so that it stays out of start-up. Pass the same function at every render. */
  load: () => Promise<{ default: object }>;
  /** On unless turned off. */
  loop?: boolean;
  /** Holds a looping animation still. */
  paused?: boolean;
  /** Called when an animation that does not loop has ended, or could not be played. */
  onFinish?: () => void;
  /** Stands in a looping animation's place until it is there, and for good where it does not come. */
  still?: ReactNode;
  /** Must give the box a size: it holds its place while the animation loads. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
