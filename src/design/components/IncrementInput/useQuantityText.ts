import { useState } from 'react';
import { Keyboard } from 'react-native';
import {
  getRoundedMainValueBasedOnMultiplier,
  type QuantityScale,
  readNumber,
  roundInputValueToNearestMultiplier,
} from './quantity';

export type OnQuantityChange = (
  /** A count of multiples; 0 asks for the product's removal. */
  mainValue: number,
  isInputValue: boolean,
  isContinuousIncrement?: boolean,
  showTooltip?: () => void,
) => void;

type Options = {
  value: number;
  scale: QuantityScale;
  shouldUpdateOnEditing?: boolean;
  onValueChange: OnQuantityChange;
  /** The field was left with a text that had to be rounded. */
  onAdjusted: () => void;
};

/** The stepper's text: a draft while the field is edited, otherwise always the caller's `value`. */
export function useQuantityText({ value, scale, shouldUpdateOnEditing, onValueChange, onAdjusted }: Options) {
  const [draft, setDraft] = useState<string>();
  const text = draft ?? scale.display(value);
  const { multiplier, least, most, removal, format } = scale;

  const mainValueOf = (amount: number | string) => getRoundedMainValueBasedOnMultiplier(amount, multiplier);
  const show = (next: string) => setDraft((current) => (current === undefined ? undefined : next));
  const clamped = (next: string, typed: boolean) => {
    if (next === format(removal) && (!text || !typed)) return format(least);
    return readNumber(next) > most ? format(most) : next;
  };

  function commit(next: string, source: 'keyboard' | 'press' | 'longPress', showTooltip: () => void) {
    if (next.trim() === text.trim()) return;
    const typed = source === 'keyboard';
    // A 0 that replaces a text may be the start of "0.5": it counts only when the field is left.
    if (!(typed && text && readNumber(next) === 0)) {
      onValueChange(
        mainValueOf(next),
        typed,
        source === 'longPress',
        shouldUpdateOnEditing ? showTooltip : undefined,
      );
    }
    show(clamped(next, typed));
    if (!shouldUpdateOnEditing) Keyboard.dismiss();
  }

  function type(raw: string, showTooltip: () => void) {
    const next = raw.replaceAll(',', '.');
    const amount = readNumber(next);
    if (!next) return setDraft('');
    if (!(amount >= removal)) return;
    if (shouldUpdateOnEditing) commit(next, 'keyboard', showTooltip);
    else setDraft(amount > most ? format(most) : next);
  }

  function endEditing() {
    const typed = text || format(least);
    setDraft(undefined);
    onValueChange(mainValueOf(typed), true);
    if (roundInputValueToNearestMultiplier(typed, multiplier) !== text) onAdjusted();
  }

  return { text, editing: draft !== undefined, startEditing: () => setDraft(text), type, commit, endEditing };
}
