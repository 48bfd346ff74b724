/*
 * Turns categories from the service into the app's models, level by level.
 * `buildMultipleCategories` and `buildSingleCategories` call each other until a category has no
 * children, and banners go to their own mappers. Only the listed fields are copied, so a new field
 * in the contract stays invisible to the app until it is added here.
 */
import { pick } from '../../pick';
import { readEach } from '../../readEach';
import type { CategoriesContract, ReferenceCollectionContract } from '../contracts';
import type { CategoriesModel, ReferenceCollection } from '../models';
import { BrandbannerMapper, TopbannerMapper } from './banners';

/** Replaces the text "\u00AD", as editors write it, with a real soft hyphen. */
export const withSoftHyphens = (title: string) => title.replaceAll('\\u00AD', '\u00AD');

/**
 * Fields that were not requested stay absent, as `bgColor` is on most levels.
 */
const buildReferenceCollection = (collection: ReferenceCollectionContract): ReferenceCollection =>
  pick(collection, ['collectionId', 'collectionName', 'bgColor', 'collectionImage']);

export class CategoriesMapper {
  /**
   * `readEach` leaves out and reports an entry that cannot be mapped. An invalid child therefore
   * disappears from its parent's list, while the parent and the siblings stay.
   */
  buildMultipleCategories(categories: CategoriesContract[]): CategoriesModel[] {
    return readEach(categories, (category) => this.buildSingleCategories(category));
  }

  /**
   * A category without a title fails in `withSoftHyphens`, which is how it comes to be left out.
   * Missing banners become null, and missing children, as on the deepest level of the query,
   * become an empty list. `searchFilter` is copied only for search filters: spreading `false` or
   * undefined adds nothing.
   */
  buildSingleCategories(category: CategoriesContract): CategoriesModel {
    const { referenceCollection, topBanner, topBanners, brandingBanner } = category;
    const banners = new TopbannerMapper();
    return {
      ...pick(category, ['color']),
      title: withSoftHyphens(category.title),
      ...pick(category, [
        'imageUrl',
        'slug',
        'categoryId',
        'isCollectionCategory',
        'layout',
        'position',
        'isFlexiPage',
        'flexiPageHandle',
      ]),
      referenceCollection: referenceCollection ? buildReferenceCollection(referenceCollection) : null,
      topBanner: topBanner ? banners.buildSingleTopbanner(topBanner) : null,
      topBanners: topBanners ? banners.buildMultipleTopbanner(topBanners) : null,
      brandingBanner: brandingBanner ? new BrandbannerMapper().buildBrandBanner(brandingBanner) : null,
      children: this.buildMultipleCategories(category.children ?? []),
      ...pick(category, ['menuGroup', 'isSearchFilter']),
      ...(category.isSearchFilter && pick(category, ['searchFilter'])),
    };
  }
}
