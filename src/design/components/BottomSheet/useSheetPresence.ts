import { useEffect, useEffectEvent, useState } from 'react';

export const CLOSE_DURATION = 200;

type Phase = 'open' | 'leaving' | 'closed';

/**
 * Keeps the sheet mounted during its closing animation, after `visible` became false or `close` was called. Calls `onClose`
 * once for each closing.
 */
export function useSheetPresence(visible: boolean, onClose?: () => void, onDismiss?: () => void) {
  const [phase, setPhase] = useState<Phase>(visible ? 'open' : 'closed');
  const [wasVisible, setWasVisible] = useState(visible);
  const close = () => setPhase((current) => (current === 'open' ? 'leaving' : current));

  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setPhase('open');
    else close();
  }

  const finishClosing = useEffectEvent(() => {
    setPhase('closed');
    if (visible) onDismiss?.();
    onClose?.();
  });
  useEffect(() => {
    if (phase !== 'leaving') return;
    const timer = setTimeout(() => finishClosing(), CLOSE_DURATION);
    return () => clearTimeout(timer);
  }, [phase]);

  return { phase, close };
}
