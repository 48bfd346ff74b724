import { type PropsWithChildren, useDeferredValue } from 'react';

/**
 * Renders its children slightly later, at low priority, so that a text field reacts first. The next keystroke interrupts the
 * render.
 */
export function Deferred({ children }: PropsWithChildren) {
  return useDeferredValue(children);
}
