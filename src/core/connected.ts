import { createContext, use } from 'react';

export const Connected = createContext<boolean | undefined>(undefined);

/** Nothing until the first check has answered. */
export const useIsConnected = () => use(Connected);
