import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { guard } from '../guard';
import type { VectorAnimationProps } from './types';

export function VectorAnimation({ load, loop = true, onFinish, style, testID }: VectorAnimationProps) {
  const [source, setSource] = useState<AnimationObject>();
  const giveUp = useEffectEvent(() => onFinish?.());

  useEffect(() => {
    guard('Loading an animation', undefined, load).then((data) =>
      data ? setSource(data.default as AnimationObject) : giveUp(),
    );
  }, [load]);

  return (
    <View style={style} testID={testID}>
      {source && (
        <LottieView
          source={source}
          autoPlay
          loop={loop}
          onAnimationFinish={(cancelled) => cancelled || onFinish?.()}
          onAnimationFailure={() => onFinish?.()}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}
