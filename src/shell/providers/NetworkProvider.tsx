import { createContext, type PropsWithChildren, use, useEffect, useState } from 'react';
import { network } from '@/platform/network';

const Connected = createContext<boolean | undefined>(undefined);

/** Nothing until the first check has answered. */
export const useIsConnected = () => use(Connected);

type Props = PropsWithChildren<{ pingTimeout: number; pingInterval: number }>;

export function NetworkProvider({ pingTimeout, pingInterval, children }: Props) {
  const [connected, setConnected] = useState<boolean>();
  useEffect(
    () => network.watch({ timeout: pingTimeout, interval: pingInterval }, setConnected),
    [pingTimeout, pingInterval],
  );
  return <Connected value={connected}>{children}</Connected>;
}
