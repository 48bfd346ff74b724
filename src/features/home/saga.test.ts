import { backend } from '@test/backend';
import { startStore } from '@test/store';
import { outcomeOf } from '@/core/outcomes';
import { getHomePageStructureAction } from './actions';
import { selectHomePageStructureCategories } from './selectors';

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
