import { stateAfter } from '@test/stateAfter';
import { setFiltersAction } from '@/features/search/actions';
import { getBlackListFilterSelector } from './selectors';

test("filters that define a product list, such as its category, do not count as the customer's filters", () => {
  const filters = ['storeCode', 'brand', 'category', 'inStock'].map((attribute) => ({
    attribute,
    values: [],
  }));
  expect(getBlackListFilterSelector(stateAfter(setFiltersAction(filters)))).toEqual([filters[1], filters[3]]);
});
