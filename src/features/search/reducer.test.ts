import { stateAfter } from '@test/stateAfter';
import * as actions from './actions';
import { SortBy } from './constants';
import * as selectors from './selectors';

const historyOf = (...keywords: string[]) =>
  selectors.getSearchHistorySelector(
    stateAfter(...keywords.map((keyword) => actions.addToSearchHistoryAction(keyword))),
  ).searchHistory;

test('the history stores the ten newest keywords, without duplicates and in lower case', () => {
  expect(historyOf('milk', 'Coffee', 'rice', 'Milk')).toEqual(['milk', 'rice', 'coffee']);
  expect(historyOf(...'abcdefghijk')).toEqual([...'kjihgfedcb']);
});

test('resetting the search, or searching without a query, keeps the current category; clearing all variables removes it', () => {
  const searching = [
    actions.setSearchValueAction('milk'),
    actions.setCategorySlugAction('dairy'),
    actions.setIsGlobalSearchAction(false),
    actions.applySortActionV2(SortBy.PRICE_ASC),
    actions.setPersonalise(false),
  ];
  const both = { searchValue: undefined, sortByV2: SortBy.RELEVANCE, personalise: false };
  for (const reset of [actions.resetSearchValueAction(), actions.getSearchResultActionV2()])
    expect(stateAfter(...searching, reset).search.data).toMatchObject({
      ...both,
      categorySlug: 'dairy',
      isGlobalSearch: false,
    });
  expect(stateAfter(...searching, actions.clearSearchVariablesAction()).search.data).toMatchObject({
    ...both,
    categorySlug: '',
    isGlobalSearch: true,
  });
});

test('each keyword of a shopping list has its own result, even the keyword "__proto__"', () => {
  const queries = ['milk', '__proto__', 'rice'];
  const state = stateAfter(
    ...queries.map((query) =>
      actions.setMultiListSearchResultAction({ query, result: { hits: [], found: 0, page: 1 } }),
    ),
  );
  expect(Object.keys(state.search.data.multiListSearchResult)).toEqual(queries);
});

test('a chip is removed by its position', () => {
  const state = stateAfter(
    ...['a', 'b', 'a'].map((chip) => actions.setMultiListChipsAction(chip)),
    actions.removeMultiListChipsAction(2),
  );
  expect(selectors.getMultiListChips(state)).toEqual(['a', 'b']);
});

test.each([
  ['ab', false],
  ['abc', true],
  ['     ', false],
  ['  ab ', true],
])('"%s" is a valid search text if the minimum length is 3: %s', (value, isValid) => {
  const typed = actions.setSearchValueAction(value);
  expect(selectors.selectIsSearchValueValid(stateAfter(typed), 3)).toBe(isValid);
  expect(selectors.selectIsSearchInactive(stateAfter(typed), 3)).toBe(!isValid);
  expect(selectors.selectIsSearchInactive(stateAfter(typed, actions.setIsFocusSearchAction(true)), 3)).toBe(
    false,
  );
});
