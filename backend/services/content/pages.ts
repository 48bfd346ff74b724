import { brands, brandsByKey } from '../../data/catalogue/brands';
import { brandCollection } from '../../data/catalogue/collections';
import type { Brand, Names } from '../../data/catalogue/types';
import { type CampaignName, campaigns } from '../../data/content/campaigns';
import { brandLogoUrl, categoryImageUrl } from '../../pictures/addresses';
import { brandBannerUrl } from '../../pictures/banners';
import { LANDING_PICTURE } from '../promotions/pictures';
import { brandOffers } from './brandOffers';
import { brandsByCategory, categoryNodes } from './categoryTree';
import {
  ALL_BRANDS_HANDLE,
  brandCarousel,
  brandingBanner,
  carousel,
  collectionNamed,
  configurableBanner,
  hotDeals,
  imageFormats,
  marketingTiles,
  partnerLogos,
  personalCarousel,
  pictureOf,
  type Reader,
  singleBanner,
} from './sections';
import { FRESH_PAGE_HANDLE, shortcutNodes } from './shortcuts';

type Section = [component: string, data: unknown, title?: Names];
type Page = { title: Names; sections: (reader: Reader) => Section[] };

const carousels = (handles: string[], reader: Reader) =>
  handles.map((handle): Section => ['CAROUSEL', carousel(handle, reader)]);
const banners = (names: CampaignName[], format: 'hero' | 'wide', reader: Reader) =>
  names.map(configurableBanner(format, reader));
const personal = (type: string, title: Names, reader: Reader): Section => [
  'CAROUSEL',
  personalCarousel(type, title, reader),
];
const brandCarousels = (keys: string[], reader: Reader) =>
  keys
    .flatMap((key) => brandsByKey[key] ?? [])
    .map((brand): Section => ['CAROUSEL', brandCarousel(brand, reader)]);
const brandLogos = (reader: Reader): Section => [
  'PARTNER_LOGOS',
  partnerLogos(reader),
  { en: 'Shop by brand', th: 'เลือกซื้อตามแบรนด์' },
];
const videoStrip = ({ origin }: Reader): Section => [
  'PLACEHOLDER',
  { type: 'WEBVIEW_VIDEO_CAROUSEL', extraData: `${origin}/sites/message-center/en/horizontal-video-list` },
];

const home: Page = {
  title: { en: 'Home', th: 'หน้าแรก' },
  sections: (reader) => [
    ['TOP_BANNERS', banners(['deals', 'fresh', 'cafe', 'bulk'], 'hero', reader)],
    ['CATEGORIES', [...categoryNodes(reader), ...shortcutNodes(reader)]],
    ['RECENT_ORDERS', null, { en: 'Recent orders', th: 'คำสั่งซื้อล่าสุด' }],
    ...carousels(['weekly-deals'], reader),
    ['HOT_DEALS', hotDeals(reader), { en: 'Hot deals', th: 'ดีลเด็ด' }],
    ...carousels(['best-sellers'], reader),
    ['IN_BETWEEN_BANNERS', banners(['thai', 'trades', 'hotel', 'rice', 'rewards'], 'wide', reader)],
    personal('RECOMMENDATION_V2', { en: 'Recommended for you', th: 'แนะนำสำหรับคุณ' }, reader),
    ['CAROUSEL', carousel('fresh-today', reader, { appImageUrl: pictureOf('fresh', 'header', reader) })],
    [
      'MARKETING_CAROUSEL',
      marketingTiles(
        { en: 'Ideas for your business', th: 'ไอเดียสำหรับธุรกิจคุณ' },
        ['cafe', 'thai', 'hotel', 'bulk', 'payLater', 'academy'],
        reader,
      ),
    ],
    ...brandCarousels(['tovak'], reader),
    personal('TOP_PICKS_RECOMMENDATION', { en: 'Top picks for you', th: 'คัดมาเพื่อคุณ' }, reader),
    [
      'TAB_CAROUSEL',
      {
        title: { en: 'Stock up', th: 'เติมสต็อกร้าน' }[reader.language],
        items: ['drinks', 'snacks', 'housekeeping'].map((handle) => carousel(handle, reader)),
      },
    ],
    ['SINGLE_BANNER', singleBanner('equipment', reader)],
    ...carousels(['thai-kitchen', 'cafe-essentials'], reader),
    brandLogos(reader),
    videoStrip(reader),
    ['CAROUSEL', carousel('new-arrivals', reader, { size: 'COMPACT' })],
  ],
};

const cafeCorner: Page = {
  title: campaigns.cafe.headline,
  sections: (reader) => [
    ['BRANDING_BANNER', brandingBanner('cafe', reader)],
    ...carousels(['Coffee', 'Tea and syrup', 'Milk and cream'], reader),
    ['IN_BETWEEN_BANNERS', banners(['equipment', 'bulk'], 'wide', reader)],
    ...carousels(['Takeaway packaging'], reader),
  ],
};

const trades: [name: Names, collections: string[]][] = [
  [{ en: 'Restaurant', th: 'ร้านอาหาร' }, ['Meat', 'Vegetables', 'thai-kitchen']],
  [{ en: 'Café', th: 'คาเฟ่' }, ['Coffee and tea', 'Dairy', 'Takeaway packaging']],
  [{ en: 'Hotel', th: 'โรงแรม' }, ['Cleaning', 'Tissue', 'Cold drinks']],
];

const forYourBusiness: Page = {
  title: campaigns.trades.headline,
  sections(reader) {
    const tabs = trades.map(([name, collections]) => ({
      name: name[reader.language],
      analyticsName: name.en,
      imageUrl: categoryImageUrl(collectionNamed(collections[0] ?? ''), reader.origin),
      contents: collections.map((handle) => ({ component: 'CAROUSEL', data: carousel(handle, reader) })),
    }));
    return [
      ['BRANDING_BANNER', brandingBanner('trades', reader)],
      ['TAB_VIEW', { analyticsName: 'trades', tabs }],
    ];
  },
};

const mall: Page = {
  title: campaigns.mall.headline,
  sections: (reader) => [
    ['BRANDING_BANNER', brandingBanner('mall', reader)],
    brandLogos(reader),
    ...brandCarousels(['mok', 'solvira'], reader),
    ['MARKETING_CAROUSEL', marketingTiles(campaigns.mall.headline, ['equipment', 'payLater'], reader, true)],
    ...brandCarousels(['ferro', 'teak'], reader),
  ],
};

const freshMarket: Page = {
  title: campaigns.fresh.headline,
  sections: (reader) => [
    ['BRANDING_BANNER', brandingBanner('fresh', reader)],
    personal('FRESH_FOOD_RECOMMENDATIONS', { en: 'Fresh food recommendations', th: 'อาหารสดแนะนำ' }, reader),
    ...carousels(['Vegetables', 'Meat'], reader),
    ['CATEGORIES', categoryNodes(reader)],
  ],
};

function loyaltyHeader(reader: Reader) {
  const imageUrl = reader.origin + LANDING_PICTURE;
  const banner = { ...singleBanner('points', reader), imageUrl, imageFormat: imageFormats(imageUrl) };
  return { banner, loyaltyPoints: true, cart: true, search: true };
}

const loyalty: Page = {
  title: campaigns.points.headline,
  sections: (reader) => [
    ['HEADER', loyaltyHeader(reader)],
    ['BRAND_PROMOTION', brandOffers(reader), { en: 'Brand offers', th: 'ข้อเสนอจากแบรนด์' }],
    ...carousels(['coffee-points', 'sauce-points'], reader),
    ['IN_BETWEEN_BANNERS', banners(['rewards'], 'wide', reader)],
    ...carousels(['packaging-points', 'member-picks'], reader),
  ],
};

const allBrands: Page = {
  title: { en: 'All brands', th: 'แบรนด์ทั้งหมด' },
  sections: (reader) => [['BRAND_CATEGORY_TREE', brandsByCategory(reader)]],
};

const brandPage = (brand: Brand): Page => ({
  title: brand.name,
  sections: (reader) => [
    [
      'BRAND',
      {
        brandLogoUrl: brandLogoUrl(brand, reader.origin),
        brandBackgroundHeaderUrl: brandBannerUrl(brand, reader.origin),
      },
    ],
    ...carousels([brandCollection(brand)], reader),
    ['SINGLE_BANNER', singleBanner('deals', reader)],
  ],
});

const pages = new Map<string, Page>([
  ['home', home],
  ['cafe-corner', cafeCorner],
  ['for-your-business', forYourBusiness],
  ['mall', mall],
  [FRESH_PAGE_HANDLE, freshMarket],
  ['loyalty', loyalty],
  ['loyalty-deals', loyalty],
  [ALL_BRANDS_HANDLE, allBrands],
  ...brands.map((brand): [string, Page] => [brandCollection(brand), brandPage(brand)]),
]);

export const pageHandles = [...pages.keys()];

/** Returns a page with its sections. The id of a section is its position on the page, counted from 1. */
export function readPage(handle: string, reader: Reader) {
  const page = pages.get(handle);
  if (!page) return undefined;
  const components = page.sections(reader).map(([component, data, title], index) => ({
    id: String(index + 1),
    title: title?.[reader.language] ?? null,
    component,
    data,
  }));
  return { title: page.title[reader.language], components };
}
