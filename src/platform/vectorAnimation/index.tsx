import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { attempt } from '../guard';
import type { VectorAnimationProps } from './types';

// Loads a light version of the player, which runs no expressions and loads no files. The player renders to a canvas: with SVG,
// the browser would lay out and paint the whole page again for each frame.
const loadPlayer = () => import('lottie-web/build/player/lottie_light_canvas');

/**
 * Resizes the animation with its container, which has no size while its screen is hidden. Returns a function that ends the
 * resizing.
 */
function fillBox(animation: AnimationItem, container: Element) {
  const observer = new ResizeObserver(() => animation.resize());
  observer.observe(container);
  return () => observer.disconnect();
}

/**
 * Pauses the animation while it is scrolled out of view or its screen is covered. Returns a function that stops the animation.
 */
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
        // Copies the data, because the player changes the data that it receives.
        animationData: structuredClone(data.default),
        loop,
        // An animation without a loop also plays while it is not visible, because the caller waits for `onFinish`.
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
