import { useEffect, useEffectEvent } from 'react';
import { useVisit } from '@/core/visit';
import { afterNextFrame } from '@/core/whenIdle';
import { useLanguage } from '@/localisation/locale';
import type { PageHost } from '../pageHost';

/**
 * Runs `step` when the page becomes visible. While the page is visible, runs `step` again if one of `causes`, the language or
 * the visit changes. A covered page does not run `step`, because its requests would cancel the requests of the visible page.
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
    // Calls `arrive` directly if the screen already has the focus, because a screen that loads lazily misses its first focus
    // event. Other screens receive this event later, and `isInFront` prevents a second run.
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
