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

/**
 * Renders the debug tools next to the app. The app keeps its position in the React tree, so it does not remount when the tools
 * appear or disappear.
 */
export function DebugMenuProvider({ children }: PropsWithChildren) {
  const isAvailable = useAppSelector(selectIsAvailable);
  // After a switch to production, the menu stays available until it is closed.
  const isMenuOpen = useAppSelector(selectDebugMenuActive);
  const hasTools = isAvailable || (isMenuOpen && getCurrentEnvConfig()[DEBUG_MENU_ENABLED] === 'true');

  return (
    <>
      <ConnectedFlagsProvider connected={hasTools}>{children}</ConnectedFlagsProvider>
      {hasTools && <Tools />}
    </>
  );
}
