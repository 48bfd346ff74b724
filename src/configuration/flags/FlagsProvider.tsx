import { createContext, type PropsWithChildren, use } from 'react';
import { useAppSelector } from '@/core/storeHooks';
import { defaultFlags } from './defaultFlags';
import { selectFlags } from './selectors';

const FlagsContext = createContext(defaultFlags);

export function ConnectedFlagsProvider({
  connected = true,
  children,
}: PropsWithChildren<{ connected?: boolean }>) {
  const flags = useAppSelector(selectFlags);
  return <FlagsContext value={connected ? flags : defaultFlags}>{children}</FlagsContext>;
}

/** The switches of the debug menu, or their default values if the app has no debug menu. */
export const useFlags = () => use(FlagsContext);
