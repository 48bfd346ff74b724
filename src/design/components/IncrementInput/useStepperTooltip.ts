import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { TIMEOUT_1500_DELAY } from '@/configuration/constants/timing';
import { useKeyboardListeners } from '@/core/useKeyboardListeners';

/**
 * Opens the tooltip automatically the first time that `hasReason` is true, and later only when `open` is called. If the
 * keyboard is open, the tooltip opens only after the keyboard has closed, because the stepper moves when the keyboard closes.
 */
export function useStepperTooltip(hasReason: boolean) {
  const [stage, setStage] = useState<'closed' | 'keyboardLeaving' | 'settling' | 'open'>('closed');
  const keyboardShown = useRef(false);
  const openedByItself = useRef(false);
  // Does not use `useIsFocused`, which would render every stepper of a screen again when the customer leaves the screen.
  const navigation = useNavigation();

  useKeyboardListeners({
    onKeyboardShow: () => {
      keyboardShown.current = true;
    },
    onKeyboardHide: () => {
      keyboardShown.current = false;
      setStage((current) => (current === 'keyboardLeaving' ? 'settling' : current));
    },
  });

  useEffect(() => {
    if (stage !== 'settling') return;
    const timer = setTimeout(() => setStage('open'), TIMEOUT_1500_DELAY);
    return () => clearTimeout(timer);
  }, [stage]);

  function open() {
    setStage(keyboardShown.current ? 'keyboardLeaving' : 'open');
    if (keyboardShown.current) Keyboard.dismiss();
  }

  const openByItself = useEffectEvent(() => {
    if (openedByItself.current || !navigation.isFocused()) return;
    openedByItself.current = true;
    open();
  });
  useEffect(() => {
    if (!hasReason) return;
    openByItself();
    return navigation.addListener('focus', () => openByItself());
  }, [hasReason, navigation]);

  return { visible: stage === 'open', open, close: () => setStage('closed') };
}
