import { backend } from '@backend/index';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Page } from '@playwright/test';
import { given, never, open, type Scene, type Scenes, tap } from '../steps';

const PRODUCTS = 'productsByCollectionId';
const SEARCH = '/indexes/products/search';

const inTurn =
  (...steps: Scene[]): Scene =>
  async (page) => {
    for (const step of steps) await step(page);
  };
const at = (path: string) => (page: Page) => open(page, path);
const on = (testId: string) => (page: Page) => tap(page, testId);
const until = (testId: string) => (page: Page) => page.getByTestId(testId).first().waitFor();
const SHOWN = /^(category_group_category|sub_category_picture)$/;
const category = (id: number) =>
  inTurn(at(`/category?categoryId=${id}`), (page) => page.getByTestId(SHOWN).waitFor());
const scrolled = (top: number) => (page: Page) =>
  page
    .getByTestId('products_list')
    .filter({ visible: true })
    .evaluate((list, top) => list.scrollBy(0, top), top);
const vegetables = inTurn(category(100), (page) =>
  page.getByRole('button', { name: /^(Vegetables|ผัก|ผักสด)$/ }).click(),
);
const allBrands = at('/?deep_link_value=fp&deep_link_sub1=all-brands');
const noHits = { found: 0, hits: [], page: 1, facet_counts: [] };

export const scenes: Scenes = {
  catalogue: {
    'side list': category(100),
    'one banner': category(300),
    menu: inTurn(category(500), on('expandable_category_menu_show_button')),
    chips: vegetables,
    'no products': given(() => backend.fault({ on: SEARCH, reply: noHits }), vegetables),
    rows: inTurn(at('/category?categoryId=400'), (page) =>
      page.getByTestId('route_SubCategoryList').getByRole('heading').waitFor(),
    ),
  },
  catalogueTabs: {
    tabs: inTurn(category(800), until('products_list')),
    collapsed: inTurn(category(800), scrolled(420)),
    'low picture': given(
      () => changeRemoteValues({ shopping_enable_full_height_tab_view: false }),
      category(800),
    ),
    loading: given(() => backend.fault({ on: SEARCH, until: never }), category(800)),
    failed: given(
      () => backend.fault({ on: SEARCH, status: 400 }),
      inTurn(category(800), until('search_result_error')),
    ),
    'all brands': inTurn(allBrands, until('category_tree')),
  },
  productList: {
    full: inTurn(at('/products?collectionId=7'), until('products_list')),
    empty: at('/products'),
    loading: given(() => backend.fault({ on: PRODUCTS, until: never }), at('/products?collectionId=7')),
    failed: given(() => backend.fault({ on: PRODUCTS, status: 400 }), at('/products?collectionId=7')),
  },
};
