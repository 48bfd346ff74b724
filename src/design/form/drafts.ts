import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import type { FieldValues, Path, UseFormReturn } from 'react-hook-form';
import { departuresSoFar, onDeparture } from '@/core/departure';

/** What was typed in forms that went from under another screen, by the form's name. */
const drafts = new Map<string, FieldValues>();
onDeparture(() => drafts.clear());

/** What has been saved is no draft, whether the form is still there or went before the answer. */
export const settleDraft = (name: string) => void drafts.set(name, {});

/**
 * Whoever goes back or saves has left the form. Who goes on to another place from a screen above it has not, and finds what
 * they have typed when they open it again.
 */
export function useDraft<Values extends FieldValues>(
  form: UseFormReturn<Values>,
  name: string | undefined,
  initialValues: Values,
  isWhole?: boolean,
) {
  const screen = use(NavigationContext);

  const restore = useEffectEvent((name: string) => {
    for (const [field, value] of Object.entries(drafts.get(name) ?? {}))
      form.setValue(field as Path<Values>, value, { shouldDirty: true, shouldTouch: true });
    drafts.delete(name);
  });
  const keep = useEffectEvent((name: string) => {
    // No ticks: an agreement is given for what is on show.
    const texts = Object.entries(form.getValues()).filter(([, value]) => typeof value !== 'boolean');
    const typed = texts.filter(([field, value]) => value !== initialValues[field]);
    if (typed.length > 0 && !drafts.has(name)) drafts.set(name, Object.fromEntries(isWhole ? texts : typed));
  });

  useEffect(() => {
    if (!screen || !name) return;
    restore(name);
    const customer = departuresSoFar();
    let isCovered = false;
    const stopBlur = screen.addListener('blur', () => {
      isCovered = true;
    });
    const stopFocus = screen.addListener('focus', () => {
      isCovered = false;
    });
    return () => {
      stopBlur();
      stopFocus();
      if (isCovered && customer === departuresSoFar()) keep(name);
    };
  }, [screen, name]);
}
