import { createContext, type PropsWithChildren, use } from 'react';
import { useAppSelector } from '@/core/storeHooks';
import { defaultFlags } from './defaultFlags';
import { selectFlags } from './selectors';

const FlagsContext = createContext(defaultFlags);

export function ConnectedFlagsProvider({ children }: PropsWithChildren) {
  return <FlagsContext value={useAppSelector(selectFlags)}>{children}</FlagsContext>;
}

/** The debug menu's switches. Where the app has no debug menu, and so no provider, their defaults. */
export const useFlags = () => use(FlagsContext);
