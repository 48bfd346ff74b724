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
    // Runs `step` one frame later, so that the sheet opens without a delay.
    if (isPopup) return afterNextFrame(() => run());
    let isInFront = false;
    function arrive() {
      if (!isInFront) run();
      isInFront = true;
    }
    // A screen that loads lazily misses its first focus event, so `arrive` is called directly. If the event still follows,
    // `isInFront` prevents a second run.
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
