/*
 * Checks how a page and its record become an identifier, and how that identifier enters a page
 * view event. The table calls `getPageSpmInfo` directly and without its click flag, so it covers
 * the page rules one by one. The two tests after it go through `pageViewProperties`, which works
 * out both the shown page and the tapped place from a single record.
 */
import { pageViewProperties } from './pageView';
import { getPageSpmInfo } from './spm';
import type { PageAnalytic } from './types';

/**
 * Only the last part of this id, 123, appears in the identifiers.
 */
const product = { id: 'gid://shopify/Product/123' };
const at = (position: number) => ({ productParams: { product, position } });
const details = (step: string, page?: string) => ({ businessParams: { details: { step, page } } });
const viewOf = (record: PageAnalytic) => pageViewProperties(record, { eventType: 'view', storeCode: '7' });

// In the first row the module is PDP, but the record has no `currentPage`, so the rule gives the
// short form and drops position 1. Position 0 in the ProductList row must survive as ".0". The row
// for "constructor" shows that a key inherited from `Object.prototype` counts as an unknown page.
test.each<[string | undefined, PageAnalytic, string, string]>([
  ['ProductDetails', { ...at(1), module: 'PDP' }, 'th.ProductDetails_Product_123', 'ProductDetails'],
  ['ProductDetails', { currentId: 'abc' }, 'th.ProductDetails_Product', 'ProductDetails'],
  [
    'homepage',
    { categoryParams: { categoryId: 45, categoryPosition: 2 }, moduleSource: 'x' },
    'th.L1_45.homepage.2',
    'L1',
  ],
  ['homepage', { module: 'PrivacyPolicy' }, 'th.L1.PrivacyPolicy', 'PrivacyPolicy'],
  [
    'SubCategoryList',
    { categoryParams: { categoryId: 45, subCategoryPosition: 3 } },
    'th.L2_45.SubCategoryList.3',
    'L2',
  ],
  ['ProductList', { categoryParams: { subCategoryId: 77 }, ...at(0) }, 'th.L3_77.ProductList.0', 'L3'],
  ['Basket', { ...at(1), currentId: '9' }, 'th.Basket.BasketList.1', 'Basket'],
  ['Basket', { ...at(1), prevLastPage: 'FavouriteList' }, 'th.Basket', 'Basket'],
  ['FavouriteList', { currentId: '9' }, 'th.FavouriteList_9.FavouriteList', 'FavouriteList'],
  ['ShipmentDetails', { currentId: '9' }, 'th.ShipmentDetails_9.ShipmentDetailsList', 'ShipmentDetails'],
  ['Search', { module: 'autoCompletePage' }, 'th.Search.autoCompletePage', 'autoCompletePage'],
  ['Shopping', { module: 'PromotionList' }, 'th.Home.PromotionList', 'PromotionList'],
  ['Shopping', { module: 'TopPicksHomePage', ...at(4) }, 'th.TopPicksHomePage.4', 'TopPicksHomePage'],
  ['Shopping', {}, 'th.Home', 'Home'],
  ['MoreList', { businessParams: { position: 3 } }, 'th.More.MoreList.3', 'More'],
  ['WebView', { currentId: 'faq' }, 'th.WebView.FAQ', 'WebView'],
  ['BusinessDetails', details('businessType'), 'th.BusinessDetails.2', 'BusinessDetails'],
  ['BusinessDetails', details('unknown'), 'th.BusinessDetails', 'BusinessDetails'],
  ['flexipage', { pageHandle: 'home', module: 'PDP' }, 'th.flexipage', 'flexipage-home'],
  ['PrivacySettings', { module: 'DeepLink' }, 'th.PrivacySettings', 'PrivacySettings'],
  ['constructor', {}, 'th', ''],
  [undefined, { module: 'DeepLink' }, 'th', 'DeepLink'],
])('the page %s with %j has the identifier %s', (page, record, spmId, pageName) => {
  expect(getPageSpmInfo(page, record)).toEqual({ spmId, pageName });
});

test('a tap on a recommended product is reported with the product page that showed it', () => {
  const view = viewOf({
    currentPage: 'ProductDetails',
    prevLastPage: 'ProductDetails',
    module: 'RecommendationList',
    currentId: 'abc',
    productParams: {
      product: { ...product, sku: 'S1', sellerDetails: { shopName: 'shop 1p' } },
      position: 2,
      quantity: 1,
    },
    otherParams: { zipcode: '10110', storeCode: 'overruled' },
  });
  // The store code argument "7" beats the one in `otherParams`, because the product fields are
  // spread later. `tovakId` falls back to the SKU, and a quantity of 1 is enough for `isCartAdd`.
  expect(view).toMatchObject({
    spmId: 'th.ProductDetails_Product_123',
    clickSpmId: 'th.ProductDetails_abc.RecommendationList.2',
    isPDP: true,
    isCartAdd: true,
    productType: '1P',
    tovakId: 'S1',
    zipcode: '10110',
    storeCode: '7',
  });
});

test('the second page of a step in the business form is reported with the first page as its origin', () => {
  const step = 'businessAdditionalDetails';
  const view = viewOf({
    currentPage: 'BusinessDetails',
    prevLastPage: 'BusinessDetails',
    moduleSource: step,
    ...details(step, 'page2'),
  });
  // The shown page2 has priority 4. Since `moduleSource` names the same step, the click is
  // computed for page1, which has priority 3.
  expect(view).toMatchObject({
    spmId: 'th.BusinessDetails.4',
    clickSpmId: 'th.BusinessDetails.3',
    details: { step },
  });
  // The key itself is absent, because product fields are added only on a product page.
  expect(view).not.toHaveProperty('productType');
});
