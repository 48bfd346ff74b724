import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { attempt } from '../guard';
import type { VectorAnimationProps } from './types';

// The light player draws SVG, runs no expressions and fetches nothing.
const loadPlayer = () => import('lottie-web/build/player/lottie_light');

export function VectorAnimation({ load, loop = true, onFinish, style, testID }: VectorAnimationProps) {
  const box = useRef<View>(null);
  const finish = useEffectEvent(() => onFinish?.());

  useEffect(() => {
    let animation: AnimationItem | undefined;
    let gone = false;
    attempt('Playing an animation', async () => {
      const [player, data] = await Promise.all([loadPlayer(), load()]);
      if (gone) return;
      animation = player.default.loadAnimation({
        container: box.current as unknown as Element,
        // The player writes into the data that it is given.
        animationData: structuredClone(data.default),
        loop,
      });
      animation.addEventListener('complete', () => finish());
    }).then((playing) => playing || gone || finish());

    return () => {
      gone = true;
      animation?.destroy();
    };
  }, [load, loop]);

  return <View ref={box} style={style} testID={testID} />;
}
