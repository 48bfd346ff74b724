/*
 * Builds category objects and a small ready-made tree of them. Nesting works by handing finished
 * children to the parent's call, and ids go through one prefixing helper, so expected ids can be
 * built with the same function.
 */
import { type CategoriesContract, CategoryLayout } from '@/clients/library/pageStructure/contracts';
import { CATEGORY_ID_PREFIX } from '@/configuration/constants/values';

// Sample data for tests and stories.

export const idOf = (id: number) => CATEGORY_ID_PREFIX + id;

/** Creates a category whose title is the last part of its slug. */
export const sampleCategory = (
  id: number,
  slug: string,
  children: CategoriesContract[] = [],
  more?: Partial<CategoriesContract>,
): CategoriesContract => ({
  categoryId: idOf(id),
  slug,
  title: slug?.split('/').at(-1) ?? '',
  layout: CategoryLayout.Normal,
  referenceCollection: null,
  topBanner: null,
  topBanners: null,
  brandingBanner: null,
  children,
  ...more,
});

/**
 * `more` is spread last, so this `referenceCollection` replaces the default null.
 */
const deals = {
  isCollectionCategory: true,
  referenceCollection: { collectionId: '2', collectionName: 'Deals' },
};

/**
 * Covers a three-level branch, a childless collection category, and both the side and the tabs
 * layout.
 */
export const sampleTree = [
  sampleCategory(
    1,
    'food',
    [
      sampleCategory(11, 'food/snacks', [sampleCategory(111, 'food/snacks/chips')]),
      sampleCategory(12, 'food/deals', [], deals),
    ],
    { layout: CategoryLayout.Side },
  ),
  sampleCategory(2, 'kitchen', [sampleCategory(21, 'kitchen/pots')], { layout: CategoryLayout.Tabs }),
];
