/*
 * Runs the page calls of a real `Shop` against the in-process backend, and checks both the request
 * that was sent and the page that came back. `service` builds a new `Shop` for each call,
 * `backend.received` lists the requests, and `backend.fault` makes matching requests fail, hang or
 * return a given reply. Expected titles, such as "Deals of the week", come from the backend's
 * sample content, so a change there can break these tests.
 */
import { customers } from '@backend/data/customers';
import { openSession } from '@backend/services/auth';
import { pageHandles } from '@backend/services/content/pages';
import { answerInProcess, backend } from '@test/backend';
import { currentEnvConfig } from '@/configuration/environment';
import { Platform } from '../../types';
import { Shop } from '../Shop';
import type { ShopConfig } from '../types';
import { FlexiPageComponents, type FlexiPageConfiguration, type FlexiPageStructureModel } from './contracts';

/**
 * `config` is spread last and replaces whole entries: a test that passes `consumerMetadata` must
 * give both the platform and the version, because the two objects are not merged.
 */
const service = (config?: ShopConfig) =>
  new Shop({
    productServiceApiUrl: currentEnvConfig.PRODUCT_SERVICE_GRAPHQL_URL,
    productServiceRestApiUrl: currentEnvConfig.PRODUCT_SERVICE_REST_URL,
    productServiceRestApiUrlV2: currentEnvConfig.PRODUCT_SERVICE_REST_URL_V2,
    directRecommendationsApiUrl: currentEnvConfig.RECOMMENDATION_SERVICE_URL,
    consumerMetadata: { platform: Platform.APP, appVersion: '1.2.3' },
    ...config,
  }).pageStructure;

/**
 * Reads the latest matching request, decoded so that expectations can contain plain brackets as in
 * `storeCodes[]`. Without a request, the result is an empty string.
 */
const sentQuery = () => decodeURIComponent(backend.received('/flexi-page').at(-1)?.url.search ?? '');
/**
 * Comparing `component` narrows the type of `data` to a carousel. Other sections become empty
 * lists, which `flatMap` removes, so the carousels keep their page order.
 */
const carouselsIn = (sections: FlexiPageStructureModel[]) =>
  sections.flatMap((section) => (section.component === FlexiPageComponents.CAROUSEL ? section.data : []));
const homeCarousels = async (configuration: FlexiPageConfiguration) =>
  carouselsIn((await service().getFlexiPageStructureV2('home', 'en', configuration)).components);

describe('a flexi page', () => {
  test('is requested for the first store only, and its carousels contain products of that store', async () => {
    // Of the two store codes, only "02" is expected in the query. The limit of 3 explains the
    // three products at the end of the test.
    const configuration = { storeCodes: ['02', '802'], limit: 3, userSegments: ['cafe', 'vip'] };
    const page = await service({ shopOptions: { allowAlcohol: true } }).getFlexiPageStructureV2(
      'home',
      'en',
      configuration,
    );
    // Compares the whole text, so the order of the entries in `params` matters too. Lists are sent
    // as one `name[]=value` pair per entry.
    expect(sentQuery()).toBe(
      '?appVersion=1.2.3&platform=APP&handle=home&locale=en&storeCodes[]=02&allowAlcohol=true&isSalesCustomer=false&limit=3' +
        '&excludeProducts=false&enablePartnerLogosWithReference=false&includeCategoryMultiBanner=false&userSegments[]=cafe&userSegments[]=vip',
    );
    expect(
      carouselsIn(page.components)[0]?.products?.map(({ variants }) => variants?.[0]?.storeCode),
    ).toEqual(['02', '02', '02']);
  });

  test('is requested without unknown values, and has no products if there is no store', async () => {
    // Three inputs lead to omitted parameters: the web platform hides the app version, the empty
    // store code counts as no store, and missing shop options leave `allowAlcohol` undefined.
    const web = service({ consumerMetadata: { platform: Platform.WEB, appVersion: '1.2.3' } });
    const page = await web.getFlexiPageStructureV2(undefined, undefined, { storeCodes: [''] });
    // The fixed parts before `limit` leave no room for an app version, a store code or
    // `allowAlcohol`, and the closing `$` proves that no user segments follow.
    expect(sentQuery()).toMatch(
      /^\?platform=WEB&handle=home&locale=th&isSalesCustomer=false&limit=20&.*MultiBanner=false$/,
    );
    // The property must be absent: an empty product list would fail here.
    expect(carouselsIn(page.components)[0]).not.toHaveProperty('products');
  });

  test('is returned as a list of sections by the older call, which sends all stores', async () => {
    const sections = await service().getFlexiPageStructure(undefined, 'en', ['01', '801'], false, 40);
    // The `false` argument is missing from the query because it only goes to the mapper.
    expect(sentQuery()).toBe('?handle=home&locale=en&storeCodes[]=01&storeCodes[]=801&limit=40');
    expect(sections[0]?.component).toBe('TOP_BANNERS');
  });

  test('that does not exist makes the call fail', async () => {
    // Loading errors are not caught in the V2 call. Only the ranking has a fallback.
    await expect(service().getFlexiPageStructureV2('gone', 'en', {})).rejects.toThrow('404');
  });
});

test('every sample page can be mapped, and its pictures and linked pages exist', async () => {
  const options = {
    storeCodes: ['01'],
    limit: 1,
    enablePartnerLogosWithReference: true,
    includeCategoryMultiBanner: true,
  };
  // Joins the mapped pages into one JSON text, so that the patterns below find handles and
  // pictures at any depth.
  const pages = JSON.stringify(
    await Promise.all(pageHandles.map((handle) => service().getFlexiPageStructureV2(handle, 'th', options))),
  );
  // `match` returns null if nothing is found, and a set made from null is empty, so the result is
  // then an empty list. The set also removes duplicates.
  const found = (pattern: RegExp) => [...new Set(pages.match(pattern))];
  // Skips targets of type "PAGE", because their handle belongs to a web page.
  const linked = found(/(?<="(?:pageHandle|flexiPageHandle)":")(?<!"targetType":"PAGE"[^{}]*)[^"]+/g);
  // Each linked handle must exist, but a page without links to it is allowed.
  expect(pageHandles).toEqual(expect.arrayContaining(linked));

  const pictures = found(/http[^"]+\.svg/g);
  const statuses = await Promise.all(pictures.map(async (url) => (await answerInProcess(url)).status));
  // Comparing sets checks two things: no status differs from 200, and at least one picture was
  // found. Without pictures the set would be empty and the test would fail.
  expect(new Set(statuses)).toEqual(new Set([200]));
});

describe('re-ranking', () => {
  // The configuration is spread last, so a case can turn re-ranking off again.
  const firstTitle = async (configuration: FlexiPageConfiguration) =>
    (await homeCarousels({ enableReRanking: true, ...configuration }))[0]?.title;

  test('puts the carousel that suits the customer or the visitor first', async () => {
    expect(await firstTitle({ accessToken: openSession(customers[1]).idToken })).toBe('Café essentials');
    expect(await firstTitle({ anonymousId: 'visitor' })).toBe('Best sellers');
  });

  // The two cases stop at different conditions: the first has re-ranking on but no customer or
  // visitor id, the second has an id but re-ranking off.
  test.each([{}, { anonymousId: 'visitor', enableReRanking: false }])(
    'is not requested with the configuration %j',
    async (configuration) => {
      // This is the first carousel in the page's own order, which the fallback tests below rely
      // on.
      expect(await firstTitle(configuration)).toBe('Deals of the week');
      expect(backend.received('/recommendation/')).toEqual([]);
    },
  );

  // With status 503 the request itself fails. With an empty reply it succeeds, but brings no
  // ranking.
  test.each([{ status: 503 }, { reply: {} }])(
    "keeps the page's own order if the ranking request ends with %j",
    async (fault) => {
      backend.fault({ on: '/recommendation/', ...fault });
      expect(await firstTitle({ anonymousId: 'visitor' })).toBe('Deals of the week');
    },
  );

  test('that fails keeps the sections in the order that the customer sees', async () => {
    const configuration = { anonymousId: 'visitor', enableReRanking: true };
    // The first load is ranked, so `shown` differs from the page's own order. Otherwise the test
    // could not tell the two orders apart.
    const { components: shown } = await service().getFlexiPageStructureV2('home', 'en', configuration);
    backend.fault({ on: '/recommendation/', status: 503 });
    // The second load gets the page but no ranking, so its order can only come from `shown`.
    const fresh = await homeCarousels({ ...configuration, shown });
    expect(fresh[0]?.title).toBe('Best sellers');
    expect(fresh.map(({ title }) => title)).toEqual(carouselsIn(shown).map(({ title }) => title));
  });

  test('is skipped if the ranking does not arrive', async () => {
    // This promise never settles, so the call can only return because the ranking request is given
    // up.
    backend.fault({ on: '/recommendation/', until: new Promise(() => {}) });
    // A page without sections is enough here, as only the flag and the returned page are compared.
    const flexiPage = { title: 'Home', components: [] };
    expect(
      await service().reRankFlexiPage({ pageHandle: 'home', anonymousId: 'visitor', flexiPage }),
    ).toEqual({ reRankingSuccessful: false, flexiPage });
  });
});

describe('the older page queries', () => {
  test("return the app's pictures only if requested", async () => {
    const formatOf = async (withAppImages: boolean) =>
      (await service().getPageStructure('home', 'en', withAppImages)).topBanners?.[0]?.format;
    expect(await formatOf(false)).toHaveProperty('imageUrl');
    expect(await formatOf(false)).not.toHaveProperty('appImageUrl');
    expect(await formatOf(true)).toHaveProperty('appImageUrl');
  });

  // The handle "gone" would fail, so a result proves that the variables in `options` were sent
  // instead. The English title shows the same for the language.
  test('return the categories, and prefer the variables in `options` to the other arguments', async () => {
    const page = await service().getPageStructureWithCategories('gone', 'th', {
      variables: { handle: 'home', lang: 'en' },
    });
    // The mapper writes null for a missing banner, so `topBanner` is present even if the reply has
    // none.
    expect(page.categories?.[0]?.children[0]).toMatchObject({ title: 'Vegetables', topBanner: null });
    // `imageFormat` of `banners` is selected only by the query with categories.
    expect(page.banners[0]).toHaveProperty('imageFormat');
    await expect(service().getPageStructureWithCategories('gone')).rejects.toThrow('No such page');
  });

  test("return a category's content with real soft hyphens, and send no request without a slug", async () => {
    expect(await service().getCategoryContent('home', 'en', '')).toBeNull();
    // Proves that the empty slug ended the call before a request, rather than the service
    // returning null.
    expect(backend.received()).toEqual([]);
    expect(await service().getCategoryContent('home', 'en', 'snacks')).toMatchObject({ title: 'Snacks' });

    backend.fault({
      on: 'GetCategoryContent',
      reply: { data: { getCategoryContent: { title: 'Re\\u00ADfrig\\u00ADerated' } } },
    });
    expect((await service().getCategoryContent('home', 'en', 'x'))?.title).toBe('Re\u00ADfrig\u00ADerated');
  });
});
