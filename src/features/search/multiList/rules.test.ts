import { MULTI_LIST_SEARCH_REGEX } from '@/configuration/flags/valueKeys';
import { setRemoteValues } from '@/platform/remoteConfig/index.fake';
import { errorCheckMultiListQueries, getMultiListQueries, getMultiListSearchRegex } from './rules';

test('a shopping list is split into keywords, without duplicates and without those that are too short', () => {
  expect(getMultiListQueries('Milk, bread ,milk,a, Eggs ,')).toEqual(['Milk', 'bread', 'Eggs']);
});

test.each([
  ['mi', false, true],
  ['milk,b', false, false],
  [' ,milk', false, false],
  ['milk, ', false, true],
  ['milk, b', false, false],
  ['milk', true, false],
])('"%s" (with an error: %s) can be searched: %s', (list, hasError, canSearch) => {
  expect(errorCheckMultiListQueries(list, hasError)).toBe(canSearch);
});

test.each(['coca-cola', 'lay’s', "lay's", '7-up', 'crème 1.5 l', 'M&M 20%'])(
  '"%s" can be typed',
  (keyword) => {
    expect(getMultiListSearchRegex().test(keyword)).toBe(true);
  },
);

test.each([
  ['/^[a-z,]+$/', false],
  ['', true],
  ['^[a-z(+$', true],
])('with the remotely configured pattern "%s", Thai is allowed: %s', (pattern, isAllowed) => {
  setRemoteValues({ [MULTI_LIST_SEARCH_REGEX]: pattern });
  expect(getMultiListSearchRegex().test('milk')).toBe(true);
  expect(getMultiListSearchRegex().test('นมสด')).toBe(isAllowed);
});
