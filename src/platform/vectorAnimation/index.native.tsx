import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { guard } from '../guard';
import type { VectorAnimationProps } from './types';

export function VectorAnimation({
  load,
  loop = true,
  paused,
  onFinish,
  still,
  style,
  testID,
}: VectorAnimationProps) {
  const [source, setSource] = useState<AnimationObject>();
  const giveUp = useEffectEvent(() => onFinish?.());

  useEffect(() => {
    guard('Loading an animation', undefined, load).then((data) =>
      data ? setSource(data.default as AnimationObject) : giveUp(),
    );
  }, [load]);

  const player = useRef<LottieView>(null);
  useEffect(() => {
    if (!paused || !source) return;
    player.current?.pause();
    return () => player.current?.resume();
  }, [paused, source]);

  return (
    <View style={style} testID={testID}>
      {source ? (
        <LottieView
          ref={player}
          source={source}
          autoPlay
          loop={loop}
          onAnimationFinish={(cancelled) => cancelled || onFinish?.()}
          onAnimationFailure={() => onFinish?.()}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        still
      )}
    </View>
  );
}
