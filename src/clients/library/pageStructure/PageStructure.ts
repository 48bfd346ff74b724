/*
 * Loads pages over REST or GraphQL and hands the page replies to mappers, so that callers receive
 * models. The V2 flexi page call can pass its mapped page on to `reRankFlexiPage`, which asks
 * `Recommendations` for an order and has a fallback if that fails. Errors while loading a page
 * reach the caller, but errors while ranking do not. The class keeps only its clients and
 * settings, so calls share no changing state here.
 */
import type { ApolloClient } from '@apollo/client';
import type { AxiosInstance } from 'axios';
import { watchForLogout } from '../../graphql/openRequests';
import { Platform } from '../../types';
import type { Recommendations } from '../recommendations/Recommendations';
import { queryPart, requireClient, required } from '../request';
import type { ConsumerMetadata, ShopOptions } from '../types';
import type {
  FlexiPageConfiguration,
  PageStructureContract,
  PageStructureWithCategoriesContract,
  ReRankedFlexiPage,
  ReRankingConfiguration,
} from './contracts';
import { GET_CATEGORY_CONTENT, GET_PAGE_STRUCTURE, GET_PAGE_STRUCTURE_WITH_CATEGORIES } from './documents';
import { withSoftHyphens } from './mappers/CategoriesMapper';
import {
  type FlexiPageReply,
  FlexiPageStructureMapper,
  type SectionReply,
} from './mappers/FlexiPageStructureMapper';
import { PageStructureMapper, PageStructureWithCategoriesMapper } from './mappers/PageStructureMapper';
import type { CategoryPageContent } from './models';
import { inOrderOf, reRankCollections } from './reRank';

/**
 * Both REST clients use this path; the choice of client decides which form of reply arrives.
 */
const FLEXI_PAGE_PATH = '/content/flexi-page';
const PRODUCTS_PER_CAROUSEL = 20;

/** Loads the content-managed pages: the home page and the flexi pages. */
export class PageStructure {
  /**
   * The REST clients may be undefined. This is checked when a flexi page is requested, so the
   * GraphQL calls do not depend on them.
   */
  constructor(
    private readonly shopOptions: Partial<ShopOptions> | undefined,
    private readonly consumerMetadata: ConsumerMetadata | undefined,
    private readonly productServiceClient: ApolloClient,
    private readonly productServiceRestClient: AxiosInstance | undefined,
    private readonly productServiceRestClientV2: AxiosInstance | undefined,
    private readonly recommendations: Recommendations,
  ) {}

  /**
   * The defaults apply only to undefined. Since `configuration` comes last and is required, a
   * caller who wants the defaults passes undefined for the first two arguments.
   */
  async getFlexiPageStructureV2(handle = 'home', locale = 'th', configuration: FlexiPageConfiguration) {
    // Must start before the request, so that a logout while the page is loading is noticed below.
    const hasLoggedOut = watchForLogout();
    // Reduces the list to its first code: `['02', '802']` becomes `['02']`, while `['']` and a
    // missing list become `[]`.
    const [storeCode] = configuration.storeCodes ?? [];
    const storeCodes = storeCode ? [storeCode] : [];
    const { platform, appVersion } = this.consumerMetadata ?? {};
    // Undefined values and empty lists are not sent.
    const params = {
      appVersion: platform === Platform.APP ? appVersion : undefined,
      platform,
      handle,
      locale,
      storeCodes,
      allowAlcohol: this.shopOptions?.allowAlcohol,
      isSalesCustomer: configuration.isSalesCustomer ?? false,
      limit: configuration.limit ?? PRODUCTS_PER_CAROUSEL,
      excludeProducts: configuration.excludeProducts ?? false,
      enablePartnerLogosWithReference: configuration.enablePartnerLogosWithReference ?? false,
      includeCategoryMultiBanner: configuration.includeCategoryMultiBanner ?? false,
      userSegments: configuration.userSegments,
    };
    const { data } = await requireClient(this.productServiceRestClientV2).get<FlexiPageReply>(
      FLEXI_PAGE_PATH,
      { params },
    );
    // The mapper gets the same reduced list as the request, so it does not expect products for a
    // store that was not asked for.
    const flexiPage = new FlexiPageStructureMapper().buildFlexiPageWithTitle(
      data,
      storeCodes,
      configuration.is3pOwnfleetEnabled,
    );
    // After a logout the ids in `configuration` belong to the earlier session, so the page is
    // returned without asking for a ranking.
    if (!configuration.enableReRanking || hasLoggedOut()) return flexiPage;

    const { anonymousId, accessToken, shown } = configuration;
    // `reRankFlexiPage` handles its own errors, so a loaded page is not lost if the ranking fails.
    // The success flag is dropped here.
    return (await this.reRankFlexiPage({ pageHandle: handle, anonymousId, accessToken, shown, flexiPage }))
      .flexiPage;
  }

  /**
   * Differs from V2 in more than its result: it uses the other REST client, sends all store codes,
   * adds no platform or shop options, and never re-ranks.
   */
  async getFlexiPageStructure(
    handle = 'home',
    locale = 'th',
    storeCodes: string[] = [],
    is3pOwnfleetEnabled = false,
    limit = PRODUCTS_PER_CAROUSEL,
  ) {
    const { data } = await requireClient(this.productServiceRestClient).get<SectionReply[]>(FLEXI_PAGE_PATH, {
      params: { handle, locale, storeCodes, limit },
    });
    return new FlexiPageStructureMapper().build(data, storeCodes, is3pOwnfleetEnabled);
  }

  /**
   * Sorts the page's sections by the ranking for this customer. Never throws: without a ranking, the sections have the same
   * order as in `shown`, or stay unsorted if `shown` is empty.
   */
  async reRankFlexiPage({
    pageHandle,
    anonymousId,
    accessToken,
    shown = [],
    flexiPage,
  }: ReRankingConfiguration): Promise<ReRankedFlexiPage> {
    const unranked = { reRankingSuccessful: false, flexiPage };
    // A ranking needs one of the two ids; null and an empty string count as missing. The page is
    // returned as it came, and `shown` is not used.
    if (!anonymousId && !accessToken) return unranked;
    // Sorting is inside the `try` too, so a reply that `reRankCollections` cannot handle ends in
    // the same fallback as a failed request. The `await` is needed for the `catch` to see a
    // rejection.
    try {
      const { data } = await this.recommendations.getCollectionRecommendations(
        pageHandle,
        anonymousId,
        accessToken,
      );
      return { reRankingSuccessful: true, flexiPage: reRankCollections(data, flexiPage) };
    } catch {
      // The sections are the newly loaded ones; `shown` only gives their order. This keeps the
      // page from jumping when it is reloaded without a ranking.
      return { reRankingSuccessful: false, flexiPage: inOrderOf(shown, flexiPage) };
    }
  }

  async getPageStructure(handle = 'home', lang = 'th', withAppImages = false) {
    const page = await queryPart<PageStructureContract>(
      this.productServiceClient,
      GET_PAGE_STRUCTURE(withAppImages),
      { handle, lang },
    );
    return new PageStructureMapper().buildPageStructure(page);
  }

  /** `options` can add request settings, or replace the query and its variables. */
  async getPageStructureWithCategories(
    handle = 'home',
    lang = 'th',
    options: Partial<ApolloClient.QueryOptions> = {},
    withAppImages = false,
  ) {
    // `options` is spread last and replaces `variables` as a whole. A caller who passes `{ handle:
    // 'home' }` alone therefore sends no `lang`, which this query requires.
    const { data, error } = await this.productServiceClient.query({
      query: GET_PAGE_STRUCTURE_WITH_CATEGORIES(withAppImages),
      variables: { handle, lang },
      ...options,
    });
    // The cast is needed because `options` can bring another query. The page is only found if that
    // query also returns it as `pageStructureByHandle`.
    const page = (data as { pageStructureByHandle?: PageStructureWithCategoriesContract } | undefined)
      ?.pageStructureByHandle;
    // Apollo can return data and an error together if the error policy is "all". A page that
    // arrived is then used despite the error; `required` handles the case without either.
    if (!page && error) throw error;
    return new PageStructureWithCategoriesMapper().buildPageStructureWithCategories(required(page));
  }

  async getCategoryContent(handle = 'home', lang = 'th', slug?: string): Promise<CategoryPageContent | null> {
    // An empty slug ends here too, before any request.
    if (!slug) return null;
    const content = await queryPart<CategoryPageContent>(this.productServiceClient, GET_CATEGORY_CONTENT, {
      handle,
      lang,
      slug,
    });
    // Only the title gets real soft hyphens; the other fields are returned as received.
    return { ...content, title: withSoftHyphens(content.title) };
  }
}
