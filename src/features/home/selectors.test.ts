import { stateAfter } from '@test/stateAfter';
import {
  type CategoriesContract,
  CategoryLayout,
  FlexiPageComponents,
  type FlexiPageStructureModel,
} from '@/clients/library/pageStructure/contracts';
import * as actions from './actions';
import { getPageComponents } from './pageStructure';
import { homeReducer } from './reducer';
import { selectSideCategories } from './selectors';

const tree = (...categories: [string, CategoryLayout][]) =>
  ({
    id: categories[0]?.[0],
    component: FlexiPageComponents.CATEGORIES,
    data: categories.map(([slug, layout]) => ({ slug, layout }) as CategoriesContract),
  }) as FlexiPageStructureModel;
const components = [
  tree(
    ['dairy', CategoryLayout.Side],
    ['drinks/alcohol', CategoryLayout.Side],
    ['meat', CategoryLayout.Tabs],
  ),
  tree(['second', CategoryLayout.Side]),
];

test.each([
  ['page without a title', components],
  ['page with a title', { title: 'Home', components }],
])('the side categories come from the first category tree of a %s', (_, page) => {
  const slugs = (withAlcohol: boolean) =>
    selectSideCategories(stateAfter(actions.setHomePageStructureAction(page)), withAlcohol).map(
      ({ slug }) => slug,
    );
  expect(slugs(false)).toEqual(['dairy']);
  expect(slugs(true)).toEqual(['dairy', 'drinks/alcohol']);
});

test('a new page reuses the objects of unchanged sections, so that they are not rendered again', () => {
  const receive = (state: ReturnType<typeof homeReducer> | undefined, sections: FlexiPageStructureModel[]) =>
    homeReducer(state, actions.setHomePageStructureAction({ title: 'Home', components: sections }));
  const held = receive(undefined, components);
  expect(receive(held, JSON.parse(JSON.stringify(components)))).toBe(held);

  const fresh = [JSON.parse(JSON.stringify(components[0])), tree(['other', CategoryLayout.Side])];
  const sections = getPageComponents(receive(held, fresh).pageStructure.data);
  expect(sections).toEqual(fresh);
  expect(sections[0]).toBe(components[0]);
});
