import { startStore } from '@test/store';
import { sampleTree } from '@/features/catalogue/sampleCategories';
import { convertTwoDimensionalArray, navigateToCategoryRevampSearch } from './categories';

test('a category opens only if its layout is "side"', async () => {
  await startStore();
  const open = jest.fn();
  const openSlug = (slug: string) => navigateToCategoryRevampSearch(slug, sampleTree, 'Banner', open);
  expect(['kitchen/pots', 'nothing'].map(openSlug)).toEqual([false, false]);
  expect(open).not.toHaveBeenCalled();
  expect(openSlug('food')).toBe(true);
  expect(open).toHaveBeenCalledTimes(1);
});

test('a list is split into rows of the given length', () => {
  expect(convertTwoDimensionalArray([1, 2, 3, 4, 5], 2)).toEqual([[1, 2], [3, 4], [5]]);
});
