import { createContext } from 'react';

/**
 * Whether the sheet around has been closed and still slides away. Its buttons do nothing then: the system may have aimed
 * a second tap at them before it learned that the sheet is out of reach, and the work of the first must not be done twice.
 */
export const LeavingSheet = createContext(false);
