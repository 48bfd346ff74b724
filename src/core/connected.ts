import { createContext, use } from 'react';

export const Connected = createContext<boolean | undefined>(undefined);

/** Whether the device is online. Undefined until the first check has finished. */
export const useIsConnected = () => use(Connected);
