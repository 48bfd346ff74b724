import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VectorAnimationProps = {
  /** Imports the Lottie JSON on demand, so that the app starts without it. Pass the same function in each render. */
  load: () => Promise<{ default: object }>;
  /** True by default. */
  loop?: boolean;
  /** Pauses a looping animation. */
  paused?: boolean;
  /** Called when an animation without a loop has ended or could not be played. */
  onFinish?: () => void;
  /** Shown until a looping animation has loaded, and permanently if loading fails. */
  still?: ReactNode;
  /** Must contain a size, so that the layout does not change when the animation has loaded. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
