/*
 * Turns a page and its record into a dotted identifier and a reported page name. `getPageSpmInfo`
 * looks up the page's name and its rule; the rule returns segments, which are joined after empty
 * ones are dropped. Rules can therefore return missing values freely. The same rules serve the
 * page shown and the place tapped, and `isClick` tells them which one is meant.
 */
import { getFlexiPageName } from '@/configuration/pageHandles';
import { ownValue } from '@/core/ownValue';
import { getBusinessStepPriority } from '@/features/membership/business/steps';
import { LOCALE } from '@/localisation/language';
import { Routes } from '@/navigation/routes';
import { AnalyticsNavigationMapping } from './pageNames';
import { ModulePageType } from './pages';
import type { PageAnalytic } from './types';

/** The `currentPage` that is reported when a customer taps a recommended product on a product page. */
export const UNPUBLISHED_PRODUCT = 'UnpublishedProduct';

/**
 * Allows false, so that a rule can write a condition followed by `&&` and a value.
 */
type Segment = string | number | false | null | undefined;
type Place = { page: string; name: string | undefined; isClick: boolean };
/** Returns the parts of a page's identifier, without the leading "th". The identifier is described at `getPageSpmInfo`. */
type PageRule = (record: PageAnalytic, place: Place) => Segment[];

/** Joins the segments and leaves out empty ones, but keeps the number 0, which is a position. */
const joined = (separator: string, segments: Segment[]) =>
  segments.filter((segment) => segment || segment === 0).join(separator);
/**
 * Drops missing parts, so "L1" with no category stays "L1" and with 45 becomes "L1_45".
 */
const withId = (...parts: Segment[]) => joined('_', parts);

const productPage: PageRule = ({ module, currentPage, currentId, productParams }, { name }) => {
  const shortId = productParams?.product?.id?.split('/').pop();
  if (!module || currentPage !== UNPUBLISHED_PRODUCT) return [withId(name, 'Product', shortId)];
  // Uses `currentId` and not the tapped product's id, which only decides whether an id is added at
  // all.
  return [withId(name, shortId && currentId), module, productParams?.position];
};

const listPage: PageRule = ({ prevLastPage, currentId, module, productParams }, { page, name }) => {
  // Coming from the favourites, the identifier ends after the name, without list or position.
  if (prevLastPage === Routes.FavouriteList) return [name];
  const showsOne = page === Routes.ShipmentDetails || page === Routes.FavouriteList;
  // Without a module, Basket becomes "BasketList", while FavouriteList already contains "List" and
  // stays as it is.
  return [
    withId(name, showsOne && currentId),
    module || (page.includes('List') ? page : `${page}List`),
    productParams?.position,
  ];
};

const modulePage: PageRule = ({ module, moduleSource, productParams }, { name }) => {
  const isPromotion = module === ModulePageType.PromotionHomepage || module === ModulePageType.PromotionList;
  // A promotion keeps the page name in front, as in "th.Home.PromotionList". Another module takes
  // its place, as in "th.TopPicksHomePage.4".
  return [...(isPromotion ? [name, module] : [module || name, moduleSource]), productParams?.position];
};

const morePage: PageRule = ({ businessParams }, { name }) => [name, 'MoreList', businessParams?.position];

const TWO_PAGE_STEP = 'businessAdditionalDetails';

const businessPage: PageRule = ({ businessParams, moduleSource, prevLastPage }, { name, isClick }) => {
  const { step: shownStep, page: shownPage } = businessParams?.details ?? {};
  // For a click, the step is the one the customer came from, not the one now shown.
  const step = isClick ? moduleSource : shownStep;
  // Both pages of this step share one step name, so the origin can only be told by taking the page
  // that is not shown: page2 now means page1 before.
  const cameFromOtherPage =
    isClick && prevLastPage === Routes.BusinessDetails && step === TWO_PAGE_STEP && shownStep === step;
  const otherPage = shownPage === 'page1' ? 'page2' : 'page1';
  return [name, step && getBusinessStepPriority(step, cameFromOtherPage ? otherPage : shownPage)];
};

/**
 * A page without an entry is identified by its name alone.
 */
const PAGE_RULES: Record<string, PageRule> = {
  [Routes.ProductDetails]: productPage,
  [Routes.FavouriteListDetails]: productPage,
  // The source is added only for a click, so the identifier of the shown page does not depend on
  // it.
  [Routes.HomePage]: ({ categoryParams, module, moduleSource, businessParams }, { name, page, isClick }) => [
    withId(name, categoryParams?.categoryId),
    module === ModulePageType.PrivacyPolicy ? module : page,
    categoryParams?.categoryPosition,
    businessParams?.position,
    isClick && moduleSource,
  ],
  [Routes.SubCategoryList]: ({ categoryParams }, { name, page }) => [
    withId(name, categoryParams?.categoryId),
    page,
    categoryParams?.subCategoryPosition,
  ],
  [Routes.ProductList]: ({ categoryParams, productParams }, { name, page }) => [
    withId(name, categoryParams?.subCategoryId),
    page,
    productParams?.position,
  ],
  [Routes.FavouriteList]: listPage,
  [Routes.ShipmentDetails]: listPage,
  [Routes.Basket]: listPage,
  [Routes.Search]: listPage,
  [Routes.Shopping]: modulePage,
  [Routes.FreshListPage]: modulePage,
  [Routes.RecommendationDetails]: modulePage,
  [Routes.BarcodeScanner]: modulePage,
  [Routes.Privacy]: modulePage,
  [Routes.More]: morePage,
  [Routes.MoreList]: morePage,
  [Routes.WebView]: ({ currentId }, { name }) => [name, currentId?.toUpperCase()],
  [Routes.BusinessDetails]: businessPage,
  [Routes.MemberCardList]: ({ businessParams }, { name }) => [name, businessParams?.position],
};

function reportedPageName({ module, pageHandle }: PageAnalytic, { page, name = '' }: Place) {
  if (page === Routes.FlexiPage) return getFlexiPageName(pageHandle);
  // These two pages keep their own name whatever module led to them; `pageViewProperties` needs
  // this to recognise a product page.
  return page === Routes.ProductDetails || page === Routes.PrivacySettings ? name : module || name;
}

/**
 * Returns the dotted identifier of a place in the app, such as "th.L3_77.ProductList.5", and the name of its page in the
 * reports.
 */
export function getPageSpmInfo(page: string | undefined, record: PageAnalytic, isClick = false) {
  // The name is undefined for an unknown page, which leaves only "th" as the identifier.
  const place = { page: page ?? '', name: ownValue(AnalyticsNavigationMapping, page), isClick };
  const segments = ownValue(PAGE_RULES, page)?.(record, place) ?? [place.name];
  return { spmId: joined('.', [LOCALE.TH, ...segments]), pageName: reportedPageName(record, place) };
}
