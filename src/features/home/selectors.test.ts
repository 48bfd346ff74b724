import { stateAfter } from '@test/stateAfter';
import {
  type CategoriesContract,
  CategoryLayout,
  FlexiPageComponents,
  type FlexiPageStructureModel,
} from '@/clients/library/pageStructure/contracts';
import * as actions from './actions';
import { selectSideCategories } from './selectors';

const tree = (...categories: [string, CategoryLayout][]) =>
  ({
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
  ['bare', components],
  ['titled', { title: 'Home', components }],
])('the side categories come from the first tree of a %s page', (_, page) => {
  const slugs = (withAlcohol: boolean) =>
    selectSideCategories(stateAfter(actions.setHomePageStructureAction(page)), withAlcohol).map(
      ({ slug }) => slug,
    );
  expect(slugs(false)).toEqual(['dairy']);
  expect(slugs(true)).toEqual(['dairy', 'drinks/alcohol']);
});
