import { type PropsWithChildren, useDeferredValue } from 'react';

/** Renders its children at a low priority, so that typing in a text field is not delayed. */
export function Deferred({ children }: PropsWithChildren) {
  return useDeferredValue(children);
}
