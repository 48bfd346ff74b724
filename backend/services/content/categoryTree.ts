import { productsOfCollection } from '../../data/catalogue/collections';
import { categoryTree } from '../../data/catalogue/products';
import type { Category } from '../../data/catalogue/types';
import type { CampaignName } from '../../data/content/campaigns';
import { brandLogoUrl, categoryImageUrl } from '../../pictures/addresses';
import {
  brandingBanner,
  brandsOf,
  brandTarget,
  COLLECTION_ID_PREFIX,
  configurableBanner,
  mayRead,
  type Reader,
} from './sections';

/** How a top-level category opens; those not named here have a side menu and no banners. */
const looks: Record<string, { layout: string; banners?: CampaignName[]; branding?: CampaignName }> = {
  'fresh-food': { layout: 'side', banners: ['deals', 'thai'] },
  'dry-groceries': { layout: 'side', banners: ['thai'] },
  snacks: { layout: 'normal' },
  drinks: { layout: 'side', banners: ['cafe', 'bulk'] },
  'cleaning-and-packaging': { layout: 'side', banners: ['hotel'] },
  'kitchen-equipment': { layout: 'tabs', branding: 'equipment' },
};

function categoryNode(category: Category, reader: Reader): object {
  const [top = '', ...below] = category.slug.split('/');
  const { layout = 'side', banners = [], branding } = looks[top] ?? {};
  const topBanners = below.length < 2 ? banners.map(configurableBanner('wide', reader)) : [];
  return {
    categoryId: COLLECTION_ID_PREFIX + category.id,
    slug: category.slug,
    title: category.title[reader.language],
    imageUrl: categoryImageUrl(category, reader.origin),
    color: '#FFFFFF',
    layout,
    position: 'inside',
    menuGroup: 'category',
    isCollectionCategory: false,
    isFlexiPage: false,
    isSearchFilter: false,
    topBanner: topBanners[0],
    topBanners: reader.includeCategoryMultiBanner ? topBanners : undefined,
    brandingBanner: branding && below.length === 0 ? brandingBanner(branding, reader) : undefined,
    children: category.children.map((child) => categoryNode(child, reader)),
  };
}

export const departments = (reader: Reader) =>
  categoryTree.filter(({ id }) => productsOfCollection(id).some(mayRead(reader)));

export const categoryNodes = (reader: Reader) =>
  departments(reader).map((category) => categoryNode(category, reader));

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
