import { act, fireEvent, screen } from '@testing-library/react-native';
import { setFetchedRemoteDataAction } from '@/features/app/actions';
import { Navigation } from '@/navigation/Navigation';
import { navigationRef } from '@/navigation/navigationRef';
import { setRemoteValues } from '@/platform/remoteConfig/index.fake';
import type { RemoteValues } from '@/platform/remoteConfig/types';
import { signIn } from './session';
import { renderWithStore, startStore } from './store';

/** The app's navigators on the real store, at the home page. */
export async function startNavigation({ remote = {} as RemoteValues, signedIn = false } = {}) {
  setRemoteValues(remote);
  const app = await startStore();
  app.dispatch(setFetchedRemoteDataAction(true));
  if (signedIn) await signIn(app);
  renderWithStore(<Navigation />, app);
  await screen.findByTestId('tab_bar');
  return app;
}

/** Runs a step and lets lazy screens and effects follow it. */
export const step = (run: () => unknown) => act(async () => void run());

export const pressTab = (name: string) => step(() => fireEvent.press(screen.getByTestId(`tab_${name}`)));

/** What is open, outermost first: "Main > Shopping > homepage, Search". A tab bar gives its chosen tab only. */
export const openRoutes = () => levelsOf(navigationRef.getRootState()).join(' > ');

type Tree = { type?: string; index?: number; routes: readonly { name: string; state?: Tree }[] };

function levelsOf(state: Tree | undefined): string[] {
  if (!state) return [];
  const focused = state.routes[state.index ?? 0];
  const shown = state.type === 'tab' ? [focused] : state.routes;
  return [shown.map((route) => route?.name).join(', '), ...levelsOf(focused?.state)];
}
