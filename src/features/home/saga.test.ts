import { backend } from '@test/backend';
import { startStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { outcomeOf } from '@/core/outcomes';
import { getHomePageStructureAction } from './actions';
import { selectHasHomePageFailed, selectHomePageStructureCategories } from './selectors';

test('a reply without sections does not remove the categories', async () => {
  const app = await startStore();
  const categories = async () => {
    await outcomeOf(getHomePageStructureAction());
    return selectHomePageStructureCategories(app.getState());
  };
  const before = await categories();
  expect(before.length).toBeGreaterThan(5);
  backend.fault({ on: '/content/flexi-page', reply: { title: 'Home', components: [] } });
  expect(await categories()).toBe(before);
});

test('a page whose request was lost is loaded again without a new visit, and the error stays visible until then', async () => {
  const app = await startStore();
  backend.fault({ on: '/content/flexi-page', drop: true, times: 2 });
  await outcomeOf(getHomePageStructureAction());
  const states: [hasFailed: boolean, hasCategories: boolean][] = [];
  app.subscribe(() => {
    const state = app.getState();
    states.push([selectHasHomePageFailed(state), selectHomePageStructureCategories(state).length > 0]);
  });
  await waitFor(() => expect(states.at(-1)).toEqual([false, true]));
  expect(states).not.toContainEqual([false, false]);
});
