/*
 * Makes the search available over HTTP. The two POST routes pass the JSON body on to
 * `searchProducts` and `suggestQueries`, and three GET routes built by `analyticsRoute` list
 * trending words and top brands. The third of these combines the functions behind the other two,
 * so its lists agree with theirs for the same request.
 */
import { json, jsonBody } from '../../core/replies';
import type { Request, Route, Service } from '../../core/types';
import { brands } from '../../data/catalogue/brands';
import { brandCollection } from '../../data/catalogue/collections';
import { products } from '../../data/catalogue/products';
import type { Names } from '../../data/catalogue/types';
import { brandLogoUrl } from '../../pictures/addresses';
import { customerOf } from '../auth';
import { languageOf } from '../products/present';
import { searchProducts } from './productSearch';
import { suggestQueries } from './suggestions';

/**
 * Each entry needs both languages, since `topKeywords` picks one by the request. The tests search
 * for each of these texts and expect products, so a new entry must match something in the
 * catalogue.
 */
const TRENDING: Names[] = [
  { en: 'jasmine rice', th: 'ข้าวหอมมะลิ' },
  { en: 'eggs', th: 'ไข่ไก่' },
  { en: 'palm oil', th: 'น้ำมันปาล์ม' },
  { en: 'pork belly', th: 'หมูสามชั้น' },
  { en: 'fresh milk', th: 'นมสด' },
  { en: 'drinking water', th: 'น้ำดื่ม' },
  { en: 'prawns', th: 'กุ้ง' },
  { en: 'coffee', th: 'กาแฟ' },
];

const languageIn = ({ url }: Request) => languageOf(url.searchParams.get('language'));

const topKeywords = (request: Request) =>
  TRENDING.map((keyword) => ({ query: keyword[languageIn(request)] }));

/** The brands that have a best-seller. The first one is marked as sponsored. */
const topBrands = (request: Request) =>
  brands
    .filter((brand) => products.some((product) => product.brand === brand && product.traits.has('best')))
    .map((brand, position) => ({
      flexiPageHandle: brandCollection(brand),
      sponsored: position === 0,
      brand: brand.name[languageIn(request)],
      image: brandLogoUrl(brand, request.url.origin),
    }));

/**
 * `reply` runs anew for each request, so that the language and the image addresses follow the
 * caller.
 */
const analyticsRoute = (name: string, reply: (request: Request) => unknown): Route => ({
  method: 'GET',
  path: `/analytics/api/v1/${name}`,
  answer: (request) => json(reply(request)),
});

export const search: Service = {
  routes: [
    {
      method: 'POST',
      path: '/search/api/v1/indexes/products/search',
      // Passes on only whether somebody is signed in, because the personal order depends on the
      // product and not on who the customer is.
      answer: (request) =>
        json(searchProducts(jsonBody(request), request.url.origin, Boolean(customerOf(request)))),
    },
    {
      method: 'POST',
      path: '/search/api/v1/indexes/query-suggestions/search',
      // A body without `q` gives an empty list, since `suggestQueries` then drops every text.
      answer: (request) => json(suggestQueries(jsonBody<{ q?: string }>(request).q)),
    },
    analyticsRoute('top-keywords', topKeywords),
    analyticsRoute('top-brands', topBrands),
    analyticsRoute('trending-keywords', (request) => ({
      topKeywords: topKeywords(request),
      topBrands: topBrands(request),
    })),
  ],
};
