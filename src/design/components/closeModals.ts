import { createContext, useEffect, useEffectEvent, useState } from 'react';

/** The ways out of the open modals, the newest last. */
const waysOut = new Set<() => void>();

/**
 * Before a push or a link opens its page, over which a modal would lie. One that Android's back does not close stays, and
 * so does one in which the customer has typed something.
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

/** Lets `closeModals` close a modal, and gives what its fields call for `NoteDraft`. */
export function useWayOut(isOpen: boolean, close?: () => void) {
  const [draft] = useState(createDraftMark);
  const onLeave = useEffectEvent(() => draft.hasDraft() || close?.());
  useEffect(() => {
    if (!isOpen) return;
    const leave = () => void onLeave();
    waysOut.add(leave);
    return () => void waysOut.delete(leave);
  }, [isOpen]);
  return draft.note;
}
