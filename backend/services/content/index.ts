import { json, Refusal } from '../../core/replies';
import type { Request, Service } from '../../core/types';
import { brands } from '../../data/catalogue/brands';
import { categories, categoryTree, findProduct } from '../../data/catalogue/products';
import type { Category, Language } from '../../data/catalogue/types';
import { campaigns } from '../../data/content/campaigns';
import { staticPages } from '../../data/content/staticPages';
import { categoryImageUrl } from '../../pictures/addresses';
import { bannerFormats, bannerUrl, drawBanner, drawBrandBanner, drawCutOut } from '../../pictures/banners';
import { drawShortcut } from '../../pictures/shortcuts';
import { pictureRoute } from '../pictures';
import { languageOf } from '../products/present';
import { readPage } from './pages';
import { articleSchema, categorySchema, pageSchema } from './schema';
import { COLLECTION_ID_PREFIX, type Reader } from './sections';

type PageQuery = { handle: string; lang: string };

function found<Value>(value: Value | undefined): Value {
  if (value === undefined) throw new Refusal(404, 'No such page');
  return value;
}

function flexiPage({ url: { searchParams, origin } }: Request) {
  const isOn = (name: string) => searchParams.get(name) === 'true';
  const reader: Reader = {
    origin,
    language: languageOf(searchParams.get('locale')),
    storeCodes: searchParams.getAll('storeCodes[]'),
    limit: isOn('excludeProducts') ? 0 : Number(searchParams.get('limit')),
    allowAlcohol: isOn('allowAlcohol'),
    enablePartnerLogosWithReference: isOn('enablePartnerLogosWithReference'),
    includeCategoryMultiBanner: isOn('includeCategoryMultiBanner'),
  };
  return found(readPage(searchParams.get('handle') ?? 'home', reader));
}

/** Returns a page in an older format, with one field for each kind of section. */
function pageStructureByHandle({ handle, lang }: PageQuery, { url }: Request) {
  const { components } = found(readPage(handle, { language: languageOf(lang), origin: url.origin }));
  const all = (kind: string) =>
    components.filter(({ component }) => component === kind).flatMap(({ data }) => data);
  return {
    banners: all('SINGLE_BANNER'),
    singleBanner: all('SINGLE_BANNER')[0],
    carousels: all('CAROUSEL'),
    partnerlogos: all('PARTNER_LOGOS'),
    hotdeals: all('HOT_DEALS'),
    categories: all('CATEGORIES'),
    topBanners: all('TOP_BANNERS'),
    inBetweenBanners: all('IN_BETWEEN_BANNERS'),
  };
}

function getCategoryContent({ lang, slug }: PageQuery & { slug: string }) {
  const category = found(categories.find((candidate) => candidate.slug === slug));
  const language = languageOf(lang);
  const title = category.title[language];
  const keywords = category.children.map((child) => child.title[language]).join(', ');
  return {
    title,
    pageTitle: title,
    header1: title,
    category_slug: slug,
    category_id: category.id,
    primaryTargetKeywords: title,
    secondaryKeywords: keywords,
  };
}

function staticPageByHandle({ handle, lang }: PageQuery) {
  const { title, description } = found(staticPages.get(handle));
  const language = languageOf(lang);
  return {
    id: `${handle}-${language}`,
    attributes: {
      handler: handle,
      title: title[language],
      description: description[language],
      publishedAt: '2025-01-06T02:00:00.000Z',
      media: { data: [] },
    },
  };
}

const marketplaceCategory = (category: Category, language: Language, origin: string): object => ({
  categoryName: category.title[language],
  categoryId: COLLECTION_ID_PREFIX + category.id,
  imageUrl: categoryImageUrl(category, origin),
  children: category.children.map((child) => marketplaceCategory(child, language, origin)),
});

function articles({ first }: { first?: number }, { url }: Request) {
  const edges = Object.entries(campaigns).map(([handle, { headline, line }]) => ({
    node: {
      handle,
      title: headline.th,
      tags: [],
      contentHtml: `<p>${line.th}</p>`,
      image: { src: bannerUrl(handle, 'wide', 'th', url.origin) },
      metafields: { edges: [] },
    },
  }));
  return { edges: edges.slice(0, first) };
}

function banner({ language, name, format }: Record<string, string>) {
  const campaign = Object.entries(campaigns).find(([known]) => known === name)?.[1];
  const knownFormat = bannerFormats.find((known) => known === format);
  return campaign && knownFormat && drawBanner(campaign, knownFormat, languageOf(language));
}

export const content: Service = {
  routes: [
    pictureRoute('/pictures/banners/:language/:name/:format.svg', banner),
    pictureRoute('/pictures/shortcuts/:name.svg', ({ name = '' }) => drawShortcut(name)),
    pictureRoute('/pictures/cut-outs/:id.svg', ({ id = '' }) => {
      const product = findProduct(id);
      return product && drawCutOut(product);
    }),
    pictureRoute('/pictures/brand-banners/:handle.svg', ({ handle }) => {
      const brand = brands.find((each) => each.handle === handle);
      return brand && drawBrandBanner(brand);
    }),
    {
      method: 'GET',
      path: '/product/api/v2/content/flexi-page',
      answer: (request) => json(flexiPage(request)),
    },
    {
      method: 'GET',
      path: '/product/api/v1/content/flexi-page',
      answer: (request) => json(flexiPage(request).components),
    },
  ],
  graphql: [
    {
      endpoints: ['product'],
      schema: pageSchema,
      resolvers: { pageStructureByHandle, getCategoryContent, staticPageByHandle },
    },
    {
      endpoints: ['marketplace'],
      schema: categorySchema,
      resolvers: {
        categories: ({ locale = 'th' }: { locale?: string }, { url }) =>
          categoryTree.map((category) => marketplaceCategory(category, languageOf(locale), url.origin)),
      },
    },
    { endpoints: ['storefront'], schema: articleSchema, resolvers: { articles } },
  ],
};
