import { createContext } from 'react';

/**
 * Whether the sheet around a component is closed and still animating out. Buttons then ignore presses, because a quick second
 * tap can still reach them and would run their action twice.
 */
export const LeavingSheet = createContext(false);
