import { stateAfter } from '@test/stateAfter';
import { setFiltersAction } from '@/features/search/actions';
import { getBlackListFilterSelector } from './selectors';

test("filters that define the list are not among the customer's choices", () => {
  const filters = ['storeCode', 'brand', 'category', 'inStock'].map((attribute) => ({
    attribute,
    values: [],
  }));
  expect(getBlackListFilterSelector(stateAfter(setFiltersAction(filters)))).toEqual([filters[1], filters[3]]);
});
