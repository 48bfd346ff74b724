import { useEffect, useEffectEvent, useState } from 'react';

export const CLOSE_DURATION = 200;

type Phase = 'open' | 'leaving' | 'closed';

/** Follows `visible`, keeps the sheet on screen while it leaves, and reports each closing once. */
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
