import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { attempt } from '../guard';
import type { VectorAnimationProps } from './types';

// The light player runs no expressions and fetches nothing. On a canvas, because each frame of an SVG has the
// whole page laid out and painted again.
const loadPlayer = () => import('lottie-web/build/player/lottie_light_canvas');

/** An animation that loads on a hidden screen finds a box without a size. Gives the way to stop. */
function fillBox(animation: AnimationItem, container: Element) {
  const observer = new ResizeObserver(() => animation.resize());
  observer.observe(container);
  return () => observer.disconnect();
}

/** A loader far down a list or on a covered screen rests. Gives the way to stop. */
function playWhileSeen(animation: AnimationItem, container: Element) {
  const observer = new IntersectionObserver((changes) =>
    changes.at(-1)?.isIntersecting ? animation.play() : animation.pause(),
  );
  observer.observe(container);
  return () => {
    observer.disconnect();
    animation.pause();
  };
}

export function VectorAnimation({
  load,
  loop = true,
  paused,
  onFinish,
  still,
  style,
  testID,
}: VectorAnimationProps) {
  const box = useRef<View>(null);
  const [looping, setLooping] = useState<AnimationItem>();
  const finish = useEffectEvent(() => onFinish?.());

  useEffect(() => {
    if (looping) return fillBox(looping, box.current as unknown as Element);
  }, [looping]);

  useEffect(() => {
    if (looping && !paused) return playWhileSeen(looping, box.current as unknown as Element);
  }, [looping, paused]);

  useEffect(() => {
    let animation: AnimationItem | undefined;
    let gone = false;
    attempt('Playing an animation', async () => {
      const [player, data] = await Promise.all([loadPlayer(), load()]);
      if (gone) return;
      animation = player.default.loadAnimation({
        container: box.current as unknown as Element,
        renderer: 'canvas',
        // The player writes into the data that it is given.
        animationData: structuredClone(data.default),
        loop,
        // An animation that ends must do so unseen too: its caller waits for that.
        autoplay: !loop,
      });
      animation.addEventListener('complete', () => finish());
      if (loop) setLooping(animation);
    }).then((playing) => playing || gone || finish());

    return () => {
      gone = true;
      setLooping(undefined);
      animation?.destroy();
    };
  }, [load, loop]);

  return (
    <View ref={box} style={style} testID={testID}>
      {!looping && still}
    </View>
  );
}
