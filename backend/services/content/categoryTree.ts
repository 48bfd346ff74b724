import { brandCollection, productsOfCollection } from '../../data/catalogue/collections';
import { categoryTree } from '../../data/catalogue/products';
import type { Brand, Category } from '../../data/catalogue/types';
import { type CampaignName, campaigns } from '../../data/content/campaigns';
import { brandLogoUrl, categoryImageUrl } from '../../pictures/addresses';
import { bannerUrl, paleGround } from '../../pictures/banners';
import {
  brandingBanner,
  brandsOf,
  brandTarget,
  COLLECTION_ID_PREFIX,
  collectionNamed,
  configurableBanner,
  mayRead,
  type Reader,
} from './sections';

type Look = {
  layout: 'side' | 'normal' | 'tabs';
  /** The banners at the top of the category. App versions that can show only one banner receive the first one. */
  banners?: CampaignName[];
  /** The picture above the tabs. */
  branding?: CampaignName;
  /** The handles of collections that are listed among the category's children. */
  collections?: string[];
};

/** The layout of each top-level category. Categories that are not listed here have a side menu and no banners. */
const looks: Record<string, Look> = {
  'fresh-food': { layout: 'side', banners: ['deals', 'thai'], collections: ['fresh-today'] },
  'dry-groceries': { layout: 'side', banners: ['thai'], collections: ['thai-kitchen'] },
  snacks: { layout: 'normal' },
  drinks: { layout: 'side', banners: ['cafe', 'bulk'], collections: ['cafe-essentials'] },
  'shop-supplies': { layout: 'side', banners: ['hotel'], collections: ['housekeeping'] },
  'kitchen-equipment': { layout: 'tabs', branding: 'equipment', collections: ['pay-monthly'] },
};

const BRANDS_IN_A_GROUP = 3;

const PLAIN = {
  color: '#FFFFFF',
  layout: 'normal',
  position: 'inside',
  menuGroup: 'category',
  isCollectionCategory: false,
  isFlexiPage: false,
  isSearchFilter: false,
  children: [],
};

const identityOf = (category: Category, reader: Reader) => ({
  ...PLAIN,
  categoryId: COLLECTION_ID_PREFIX + category.id,
  slug: category.slug,
  title: category.title[reader.language],
  imageUrl: categoryImageUrl(category, reader.origin),
});

/** A sub-category in the tree. If it has only one child, there is nothing to choose from, so the child is left out. */
const subCategoryNode = (category: Category, reader: Reader): object => ({
  ...identityOf(category, reader),
  children:
    category.children.length > 1 ? category.children.map((child) => subCategoryNode(child, reader)) : [],
});

/**
 * Returns the lowest of a product's categories that the category tree shows. The parameter lists the product's categories from
 * the top level down.
 */
export function deepestShown([department, group, shelf]: Category[]) {
  const showsShelves = looks[department?.slug ?? '']?.layout !== 'tabs' && (group?.children.length ?? 0) > 1;
  return (showsShelves && shelf) || group || department;
}

function collectionNode(parent: Category, handle: string, reader: Reader) {
  const { id, title } = collectionNamed(handle);
  return {
    ...PLAIN,
    categoryId: COLLECTION_ID_PREFIX + id,
    slug: `${parent.slug}/${handle}`,
    title: title[reader.language],
    imageUrl: categoryImageUrl({ id }, reader.origin),
    isCollectionCategory: true,
    referenceCollection: { collectionId: id, collectionName: title[reader.language] },
  };
}

const brandNode = (parent: Category, brand: Brand, reader: Reader) => ({
  ...PLAIN,
  categoryId: COLLECTION_ID_PREFIX + collectionNamed(brandCollection(brand)).id,
  slug: `${parent.slug}/${brand.handle}`,
  title: brand.name[reader.language],
  imageUrl: brandLogoUrl(brand, reader.origin),
  menuGroup: 'brand',
  isFlexiPage: true,
  flexiPageHandle: brandCollection(brand),
});

/**
 * Turns a category into a tab, which lists products instead of sub-categories. The picture above the products is sent twice,
 * because a feature flag decides whether the app shows `brandingBanner` or `collectionImage`.
 */
const asTab = (branding: CampaignName, reader: Reader) => (node: { referenceCollection?: object }) => ({
  ...node,
  children: [],
  brandingBanner: brandingBanner(branding, reader),
  referenceCollection: {
    ...node.referenceCollection,
    // The background colour behind the app's dark back arrow.
    bgColor: paleGround(campaigns[branding]),
    collectionImage: bannerUrl(branding, 'wide', reader.language, reader.origin),
  },
});

function departmentNode(category: Category, reader: Reader) {
  const { layout = 'side', banners = [], branding, collections = [] } = looks[category.slug] ?? {};
  const topBanners = banners.map(configurableBanner('wide', reader));
  const slides = reader.includeCategoryMultiBanner && topBanners.length > 1;
  const brands = layout === 'side' ? brandsOf(productsOfCollection(category.id), reader) : [];
  const children = [
    ...category.children.map((child) => subCategoryNode(child, reader)),
    ...collections.map((handle) => collectionNode(category, handle, reader)),
    ...brands.slice(0, BRANDS_IN_A_GROUP).map((brand) => brandNode(category, brand, reader)),
  ];
  return {
    ...identityOf(category, reader),
    layout,
    topBanner: slides ? undefined : topBanners[0],
    topBanners: slides ? topBanners : undefined,
    children: branding ? children.map(asTab(branding, reader)) : children,
  };
}

export const departments = (reader: Reader) =>
  categoryTree.filter(({ id }) => productsOfCollection(id).some(mayRead(reader)));

export const categoryNodes = (reader: Reader) =>
  departments(reader).map((category) => departmentNode(category, reader));

export const brandsByCategory = (reader: Reader) =>
  departments(reader).map((category) => ({
    categoryTitle: category.title[reader.language],
    analyticsName: category.slug,
    logo: categoryImageUrl(category, reader.origin),
    brands: brandsOf(productsOfCollection(category.id), reader).map((brand) => ({
      title: brand.name[reader.language],
      logo: brandLogoUrl(brand, reader.origin),
      target: brandTarget(brand),
    })),
  }));
