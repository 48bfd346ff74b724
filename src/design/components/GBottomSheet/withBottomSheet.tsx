import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import type { ComponentType } from 'react';
import type { BlurEvent, FocusEvent, TextInputProps } from 'react-native';

type FocusProps = Pick<TextInputProps, 'onFocus' | 'onBlur'>;

/**
 * Wraps a text input for use in a `GBottomSheet`. The input reports its focus to the sheet, so that the sheet moves above the
 * keyboard.
 */
export function withBottomSheet<Props extends FocusProps>(Field: ComponentType<Props>) {
  return function FieldInSheet(props: Props) {
    const keyboard = useBottomSheetInternal(true)?.animatedKeyboardState;

    const onFocus = (event: FocusEvent) => {
      const { target } = event.nativeEvent;
      keyboard?.set({ ...keyboard.get(), target });
      props.onFocus?.(event);
    };
    const onBlur = (event: BlurEvent) => {
      const state = keyboard?.get();
      // Reports the lost focus, unless another input already has the focus.
      if (state && state.target === event.nativeEvent.target) keyboard?.set({ ...state, target: undefined });
      props.onBlur?.(event);
    };

    return <Field {...props} onFocus={onFocus} onBlur={onBlur} />;
  };
}
