import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useEffect, useEffectEvent, useState } from 'react';

/** The ways out of the open modals, the newest last. */
const waysOut = new Set<() => void>();

/**
 * Before a push or a link opens its page, over which a modal would lie. One that Android's back does not close stays. One in
 * which the customer has typed something is away while another screen is in front, and then back.
 */
export function closeModals() {
  for (const leave of [...waysOut].reverse()) leave();
}

function createDraftMark() {
  let hasDraft = false;
  return {
    hasDraft: () => hasDraft,
    note() {
      hasDraft = true;
    },
  };
}

/** Tells the modal around that something has been typed in it. */
export const NoteDraft = createContext<(() => void) | undefined>(undefined);

type Place = 'kept' | 'asked for' | 'given';

/** After a request, whether the modal's screen is covered. What stands beside the screens is told of none. */
function usePlace() {
  const screen = use(NavigationContext);
  const [place, setPlace] = useState<Place>('kept');
  useEffect(() => {
    const stopBlur = screen?.addListener('blur', () =>
      setPlace((current) => (current === 'kept' ? 'kept' : 'given')),
    );
    const stopFocus = screen?.addListener('focus', () => setPlace('kept'));
    return () => {
      stopBlur?.();
      stopFocus?.();
    };
  }, [screen]);
  return { isAside: place === 'given', stepAside: () => setPlace('asked for') };
}

/** Lets `closeModals` close a modal or take it aside, and gives what its fields call for `NoteDraft`. */
export function useWayOut(isOpen: boolean, close?: () => void, keepsDraft?: boolean) {
  const [draft] = useState(createDraftMark);
  const { isAside, stepAside } = usePlace();
  const onLeave = useEffectEvent(() => (draft.hasDraft() && !keepsDraft ? stepAside() : close?.()));
  useEffect(() => {
    if (!isOpen) return;
    const leave = () => void onLeave();
    waysOut.add(leave);
    return () => void waysOut.delete(leave);
  }, [isOpen]);
  return { isAside, noteDraft: draft.note };
}
