import { useEffect } from 'react';
import { Keyboard, type KeyboardEventListener } from 'react-native';

type Options = {
  onKeyboardShow?: KeyboardEventListener;
  onKeyboardHide?: KeyboardEventListener;
  condition?: boolean;
};

export function useKeyboardListeners({ onKeyboardShow, onKeyboardHide, condition = true }: Options) {
  useEffect(() => {
    if (!condition) return;
    // Uses the "did" events, because Android sends no `keyboardWillShow` or `keyboardWillHide`.
    const shown = Keyboard.addListener('keyboardDidShow', (event) => onKeyboardShow?.(event));
    const hidden = Keyboard.addListener('keyboardDidHide', (event) => onKeyboardHide?.(event));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [condition, onKeyboardShow, onKeyboardHide]);
}
