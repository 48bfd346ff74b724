import type { PropsWithChildren } from 'react';
import { DEBUG_MENU_ENABLED } from '@/configuration/configKeys';
import { currentEnvConfig, getCurrentEnvConfig } from '@/configuration/environment';
import { ConnectedFlagsProvider } from '@/configuration/flags/FlagsProvider';
import { selectDebugMenuActive } from '@/configuration/flags/selectors';
import { lazyCode, useLazyCode } from '@/core/lazyCode';
import { type RootState, useAppSelector } from '@/core/storeHooks';
import { trackError } from '@/tracking/trackError';

const tools = lazyCode(() => import('./debugMenu/DebugTools'));

const selectIsAvailable = (state: RootState) =>
  currentEnvConfig[DEBUG_MENU_ENABLED] === 'true' || state.AnalyticsLog.isInternalUser;

const selectIsOpen = (state: RootState) =>
  selectDebugMenuActive(state) || state.AnalyticsLog.isActiveAnalyticLog;

function Tools() {
  const { code } = useLazyCode(tools, useAppSelector(selectIsOpen), trackError);
  return code ? <code.DebugTools /> : null;
}

/** Its children keep their place in the tree when the tools come or go, so the app is not mounted anew. */
export function DebugMenuProvider({ children }: PropsWithChildren) {
  const isAvailable = useAppSelector(selectIsAvailable);
  // A menu that has switched to production stays until it is closed.
  const isMenuOpen = useAppSelector(selectDebugMenuActive);
  const hasTools = isAvailable || (isMenuOpen && getCurrentEnvConfig()[DEBUG_MENU_ENABLED] === 'true');

  return (
    <>
      <ConnectedFlagsProvider connected={hasTools}>{children}</ConnectedFlagsProvider>
      {hasTools && <Tools />}
    </>
  );
}
