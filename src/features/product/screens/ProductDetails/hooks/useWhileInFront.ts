import { useEffect, useEffectEvent } from 'react';
import { useVisit } from '@/core/visit';
import { afterNextFrame } from '@/core/whenIdle';
import { useLanguage } from '@/localisation/locale';
import type { PageHost } from '../pageHost';

/**
 * Loads something when the page comes to the front, and there whenever one of `causes`, the language or the visit changes. A covered
 * screen waits: its requests would take the place of those of the page on top.
 */
export function useWhileInFront(
  { navigation, isPopup }: Pick<PageHost, 'navigation' | 'isPopup'>,
  causes: unknown[],
  step: () => void,
) {
  const run = useEffectEvent(step);
  const reasons = [useLanguage(), useVisit(), ...causes];
  useEffect(() => {
    // The sheet is drawn within the tap, which would wait for the step too.
    if (isPopup) return afterNextFrame(() => run());
    // A lazily loaded screen misses its first focus event; one that was loaded before hears it after this.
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
