import { backend } from '@backend/index';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Page } from '@playwright/test';
import { haveCamera, searchFor, shown, typeSearch } from '../../../e2e/support/search';
import { given, never, open, type Scene, type Scenes, signedIn, tap } from '../steps';

const on = '/indexes/products/search';
const LONG_LIST = 'rice,eggs,milk,palm oil,pork belly,coffee,sugar,';

const typing =
  (text: string): Scene =>
  async (page) => {
    await open(page);
    await typeSearch(page, text);
    await page.waitForTimeout(1200);
  };

const results =
  (text: string, ...taps: (string | RegExp)[]): Scene =>
  async (page) => {
    await open(page);
    await searchFor(page, text);
    for (const target of taps)
      await (typeof target === 'string'
        ? tap(page, target)
        : page.getByTestId('bottom_sheet').getByText(target).first().click());
  };

async function shoppingList(page: Page, list: string) {
  await open(page);
  await tap(page, 'multi_list_search_button');
  await page.getByTestId('bottom_sheet').getByRole('textbox').pressSequentially(list);
}

async function listResults(page: Page) {
  await shoppingList(page, LONG_LIST);
  await page.keyboard.press('Enter');
}

const scanner =
  (code?: string): Scene =>
  async (page) => {
    await haveCamera(page, code);
    await open(page);
    await shown(page, 'icon_button')
      .and(page.getByLabel(/Scan|สแกน/))
      .click();
  };

export const scenes: Scenes = {
  'search-page': {
    'Start panel': async (page) => {
      await results('rice')(page);
      await shown(page, 'result_summary_message').waitFor();
      await tap(page, 'back_button');
      await tap(page, 'clear_searching_button');
    },
    'Old look': given(() => changeRemoteValues({ enable_new_search_ui: false }), typing('')),
    Suggestions: typing('ric'),
    'Suggestions, loading': given(() => backend.fault({ on, until: never }), typing('ข้าว')),
    Scanner: scanner(''),
    'Scanner, refused': scanner(),
  },
  'search-results': {
    Results: results('rice'),
    Corrected: results('cofee'),
    Personalised: async (page) => {
      await signedIn(page);
      await tap(page, 'tab_shopping');
      await searchFor(page, 'oil');
    },
    Nothing: results('xylophone'),
    Loading: given(() => backend.fault({ on, until: never }), results('rice')),
    Failed: given(() => backend.fault({ on, status: 500 }), results('rice')),
  },
  'search-filters': {
    'Filter types': results('rice', 'filterAndsort'),
    Subcategory: results('rice', 'filterAndsort', /^(Subcategory|หมวด)/, /^(Rice|ข้าว)/),
    'Price range': results('rice', 'filterAndsort', /^(Price|ราคา)$/),
    'Price order': results('rice', 'quickFilterPrice'),
    Brands: results('rice', 'quick_filter_brand', 'checkbox'),
    Narrowed: results('rice', 'quick_filter_brand', 'checkbox', /^(Apply|นำไปใช้)/),
  },
  'search-list': {
    Empty: (page) => shoppingList(page, ''),
    Chips: (page) => shoppingList(page, `${LONG_LIST}sal`),
    'Wrong format': (page) => shoppingList(page, 'rice,eg#'),
    Tabs: listResults,
    'All tabs': async (page) => {
      await listResults(page);
      await shown(page, 'route_Search').locator('[aria-expanded=false]').click();
    },
  },
};
