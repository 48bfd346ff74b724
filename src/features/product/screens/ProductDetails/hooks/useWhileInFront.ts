import { useEffect, useEffectEvent } from 'react';
import { useVisit } from '@/core/visit';
import { afterNextFrame } from '@/core/whenIdle';
import { useLanguage } from '@/localisation/locale';
import type { PageHost } from '../pageHost';

/**
 * Runs `step` when the page becomes visible. While the page is visible, runs `step` again if one of `causes`, the language or
 * the visit changes. A covered page does not run it, because its requests would cancel those of the page above.
 */
export function useWhileInFront(
  { navigation, isPopup }: Pick<PageHost, 'navigation' | 'isPopup'>,
  causes: unknown[],
  step: () => void,
) {
  const run = useEffectEvent(step);
  const reasons = [useLanguage(), useVisit(), ...causes];
  useEffect(() => {
    // The sheet renders while the app handles the tap. Running `step` one frame later keeps the reaction to the tap fast.
    if (isPopup) return afterNextFrame(() => run());
    // A screen that loads lazily misses its first focus event, so `arrive` is also called directly. Other screens receive the
    // event after that, and `isInFront` prevents a second run.
    let isInFront = false;
    function arrive() {
      if (!isInFront) run();
      isInFront = true;
    }
    if (navigation.isFocused()) arrive();
    const stopFocus = navigation.addListener('focus', arrive);
    const stopBlur = navigation.addListener('blur', () => {
      isInFront = false;
    });
    return () => {
      stopFocus();
      stopBlur();
    };
  }, [navigation, isPopup, ...reasons]);
}
