import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { isAway, onLeavingFront } from '@/core/front';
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
  /** Names the product. A list may give the stepper to another one while its field is edited. */
  inputId?: string;
  value: number;
  scale: QuantityScale;
  shouldUpdateOnEditing?: boolean;
  onValueChange: OnQuantityChange;
  /** The field was left with a text that had to be rounded. */
  onAdjusted: () => void;
};

/** The stepper's text: a draft while the field is edited, otherwise always the caller's `value`. */
export function useQuantityText(options: Options) {
  const { inputId, value, scale, shouldUpdateOnEditing, onValueChange, onAdjusted } = options;
  const [draft, setDraft] = useState<string>();
  const [editedId, setEditedId] = useState(inputId);
  /** Reports what was typed to the caller of the product for which it was typed. */
  const reportTyped = useRef<() => void>(undefined);
  if (inputId !== editedId) {
    setEditedId(inputId);
    setDraft(undefined);
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: the stepper now belongs to another product
  useEffect(() => {
    reportTyped.current?.();
    reportTyped.current = undefined;
  }, [inputId]);

  const text = draft ?? scale.display(value);
  const isEditing = draft !== undefined;
  /** The field stays open. What is emptied, or a 0 as in "0.5", is no quantity yet. */
  const reportSoFar = useEffectEvent(() => {
    if (!readNumber(text)) return;
    reportTyped.current?.();
    reportTyped.current = undefined;
  });
  useEffect(() => (isEditing ? onLeavingFront(() => reportSoFar()) : undefined), [isEditing]);

  const { multiplier, least, most, removal, format } = scale;

  const mainValueOf = (amount: number | string) => getRoundedMainValueBasedOnMultiplier(amount, multiplier);
  const show = (next: string) => setDraft((current) => (current === undefined ? undefined : next));
  const clamped = (next: string, typed: boolean) => {
    if (next === format(removal) && !typed) return format(least);
    return readNumber(next) > most ? format(most) : next;
  };

  function commit(next: string, source: 'keyboard' | 'press' | 'longPress', showTooltip: () => void) {
    if (next.trim() === text.trim()) return;
    const typed = source === 'keyboard';
    reportTyped.current = undefined;
    // A typed 0 may be the start of "0.5": it counts only when the field is left.
    if (!typed || readNumber(next) !== 0) {
      onValueChange(
        mainValueOf(next),
        typed,
        source === 'longPress',
        shouldUpdateOnEditing ? showTooltip : undefined,
      );
    }
    if (shouldUpdateOnEditing) return show(clamped(next, typed));
    // The keyboard takes the focus with it, and leaving the field would ask for the minimum again.
    if (next === format(removal)) setDraft(undefined);
    else show(clamped(next, typed));
    Keyboard.dismiss();
  }

  function type(raw: string, showTooltip: () => void) {
    const next = raw.replaceAll(',', '.');
    const amount = readNumber(next);
    if (next && !(amount >= removal)) return;
    if (next && shouldUpdateOnEditing) return commit(next, 'keyboard', showTooltip);
    const shown = amount > most ? format(most) : next;
    setDraft(shown);
    reportTyped.current = () => onValueChange(mainValueOf(shown || format(least)), true);
  }

  function endEditing() {
    reportTyped.current = undefined;
    if (draft === undefined) return;
    // On Android leaving the app closes the keyboard, and with it the field.
    if (!text && isAway()) return setDraft(undefined);
    const typed = text || format(least);
    setDraft(undefined);
    onValueChange(mainValueOf(typed), true);
    if (roundInputValueToNearestMultiplier(typed, multiplier) !== text) onAdjusted();
  }

  return { text, editing: isEditing, startEditing: () => setDraft(text), type, commit, endEditing };
}
