import type { PropsWithChildren } from 'react';
import { ConnectedFlagsProvider } from '@/configuration/flags/FlagsProvider';

export function DebugMenuProvider({ children }: PropsWithChildren) {
  return <ConnectedFlagsProvider>{children}</ConnectedFlagsProvider>;
}
