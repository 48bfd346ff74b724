import { act, fireEvent, screen } from '@testing-library/react-native';
import { sleep } from '@/core/sleep';
import { setFetchedRemoteDataAction } from '@/features/app/actions';
import { Navigation } from '@/navigation/Navigation';
import { navigationRef } from '@/navigation/navigationRef';
import { Routes } from '@/navigation/routes';
import { setRemoteValues } from '@/platform/remoteConfig/index.fake';
import type { RemoteValues } from '@/platform/remoteConfig/types';
import { signIn } from './session';
import { renderWithStore, startStore } from './store';

/** Renders the app's navigators with the real Redux store, and opens the home page. */
export async function startNavigation({ remote = {} as RemoteValues, signedIn = false } = {}) {
  setRemoteValues(remote);
  const app = await startStore();
  app.dispatch(setFetchedRemoteDataAction(true));
  if (signedIn) await signIn(app);
  renderWithStore(<Navigation />, app);
  await screen.findByTestId('tab_bar');
  return app;
}

/** The route parameters that open one of the sample customer's orders. */
export const sampleOrderParams = { orderName: '#1000130', orderNumber: 'TOVAKQOR1000130-1-1P' };

/**
 * Runs a step, and lets lazy screens and effects run after it. Does not wait for a promise that `run` returns, because a press
 * may take long.
 */
export const step = (run: () => unknown) => act(async () => void run());

export const passTime = (ms: number) => act(() => sleep(ms));

export const pressTab = (name: string) => step(() => fireEvent.press(screen.getByTestId(`tab_${name}`)));

/**
 * The open routes, outermost first, for example "Main > Shopping > homepage, Search". Of the tab bar, only the selected tab is
 * listed. Tabs inside a screen are not listed.
 */
export const openRoutes = () => levelsOf(navigationRef.getRootState()).join(' > ');

type Tree = { type?: string; index?: number; routes: readonly { name: string; state?: Tree }[] };

function levelsOf(state: Tree | undefined): string[] {
  if (!state) return [];
  const focused = state.routes[state.index ?? 0];
  const shown = state.type === 'tab' ? [focused] : state.routes;
  const hasTopTabs = focused?.state?.type === 'tab' && focused.name !== Routes.Main;
  return [shown.map((route) => route?.name).join(', '), ...levelsOf(hasTopTabs ? undefined : focused?.state)];
}
