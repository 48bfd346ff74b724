import { type PropsWithChildren, useDeferredValue } from 'react';

/** Follows its children a moment late and gives way to the next keystroke, so that the field is answered first. */
export function Deferred({ children }: PropsWithChildren) {
  return useDeferredValue(children);
}
