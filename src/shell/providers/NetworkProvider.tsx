import { type PropsWithChildren, useEffect, useState } from 'react';
import { Connected } from '@/core/connected';
import { network } from '@/platform/network';

type Props = PropsWithChildren<{ pingTimeout: number; pingInterval: number }>;

export function NetworkProvider({ pingTimeout, pingInterval, children }: Props) {
  const [connected, setConnected] = useState<boolean>();
  useEffect(
    () => network.watch({ timeout: pingTimeout, interval: pingInterval }, setConnected),
    [pingTimeout, pingInterval],
  );
  return <Connected value={connected}>{children}</Connected>;
}
