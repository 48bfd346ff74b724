import { stateAfter } from '@test/stateAfter';
import { setFiltersAction } from '@/features/search/actions';
import { getBlackListFilterSelector } from './selectors';

test("the customer's filters do not include the filters that define the list itself", () => {
  const filters = ['storeCode', 'brand', 'category', 'inStock'].map((attribute) => ({
    attribute,
    values: [],
  }));
  expect(getBlackListFilterSelector(stateAfter(setFiltersAction(filters)))).toEqual([filters[1], filters[3]]);
});
