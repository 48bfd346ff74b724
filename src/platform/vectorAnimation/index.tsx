import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { attempt } from '../guard';
import type { VectorAnimationProps } from './types';

// The light player draws SVG, runs no expressions and fetches nothing.
const loadPlayer = () => import('lottie-web/build/player/lottie_light');

/** Each frame lays out and paints the page again, even for a loader far down a list or on a covered screen. */
function playWhileSeen(animation: AnimationItem, container: Element) {
  const observer = new IntersectionObserver((changes) =>
    changes.at(-1)?.isIntersecting ? animation.play() : animation.pause(),
  );
  observer.observe(container);
  return observer;
}

export function VectorAnimation({ load, loop = true, onFinish, style, testID }: VectorAnimationProps) {
  const box = useRef<View>(null);
  const finish = useEffectEvent(() => onFinish?.());

  useEffect(() => {
    let animation: AnimationItem | undefined;
    let observer: IntersectionObserver | undefined;
    let gone = false;
    attempt('Playing an animation', async () => {
      const [player, data] = await Promise.all([loadPlayer(), load()]);
      if (gone) return;
      const container = box.current as unknown as Element;
      animation = player.default.loadAnimation({
        container,
        // The player writes into the data that it is given.
        animationData: structuredClone(data.default),
        loop,
      });
      animation.addEventListener('complete', () => finish());
      // One that ends must do so unseen too: its caller waits for that.
      if (loop) observer = playWhileSeen(animation, container);
    }).then((playing) => playing || gone || finish());

    return () => {
      gone = true;
      observer?.disconnect();
      animation?.destroy();
    };
  }, [load, loop]);

  return <View ref={box} style={style} testID={testID} />;
}
