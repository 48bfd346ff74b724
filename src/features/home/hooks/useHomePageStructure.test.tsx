import { signIn } from '@test/session';
import { renderWithStore, startStore } from '@test/store';
import { act, waitFor } from '@testing-library/react-native';
import { outcomeOf } from '@/core/outcomes';
import { sleep } from '@/core/sleep';
import { setFetchedRemoteDataAction } from '@/features/app/actions';
import { selectAppIsAuthDataWasFetched } from '@/features/app/selectors';
import { translator } from '@/localisation/translator';
import { getHomePageStructureAction } from '../actions';
import { useHomePageStructure } from './useHomePageStructure';

function Start() {
  useHomePageStructure();
  return null;
}

async function startSignedIn() {
  const app = await startStore();
  app.dispatch(setFetchedRemoteDataAction(true));
  await signIn(app);
  await waitFor(() => expect(selectAppIsAuthDataWasFetched(app.getState())).toBe(true));
  return app;
}

test.each([
  ['th', 1],
  ['en', 0],
])('if the app starts in "%s", a stored English page is loaded again %d times', async (language, times) => {
  await translator.changeLanguage('en');
  const app = await startSignedIn();
  await outcomeOf(getHomePageStructureAction());
  await app.quit();

  await translator.changeLanguage(language);
  const next = await startSignedIn();
  next.actions.length = 0;
  await renderWithStore(<Start />, next);
  await act(() => sleep(50));
  expect(next.seen(getHomePageStructureAction)).toHaveLength(times);
});
