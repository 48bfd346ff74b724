import { customers } from '@backend/data/customers';
import { backend } from '@backend/index';
import { answerConsents } from '@backend/services/consent';
import type { Page } from '@playwright/test';
import { itemRow, listRow, openFavourites, swipeAside } from '../../../e2e/support/favourites';
import { ORDERS, openOrder } from '../../../e2e/support/orders';
import { given, never, type Scene, type Scenes, signedIn, tap } from '../steps';

const inOrder =
  (...steps: Scene[]): Scene =>
  async (page) => {
    for (const step of steps) await step(page);
  };
const press = (testId: string) => (page: Page) => tap(page, testId);
const lists = inOrder((page) => signedIn(page), openFavourites);
const list = (name = 'Curry night') => inOrder(lists, (page) => listRow(page, name).click());
const failing = (on: string, scene: Scene) => given(() => backend.fault({ on, status: 400 }), scene);
const waiting = (on: string, scene: Scene) => given(() => backend.fault({ on, until: never }), scene);
const deleting = inOrder(list(), press('delete_favourite_list_btn'));

export const scenes: Scenes = {
  favouriteLists: {
    swiped: inOrder(lists, (page) => swipeAside(listRow(page, 'Songkran party'))),
    none: given(
      () => answerConsents(customers[1]),
      inOrder((page) => signedIn(page, customers[1]), openFavourites),
    ),
    loading: waiting('GetFavouriteListsWithProductIds', lists),
    failed: failing('GetFavouriteListsWithProductIds', lists),
  },
  favouriteList: {
    full: list(),
    empty: list('Songkran party'),
    loading: waiting('favoriteListGet', list()),
    failed: failing('favoriteListGet', list()),
    delete: deleting,
    'not deleted': failing(
      'favoriteListRemove',
      inOrder(deleting, (page) => page.getByRole('dialog').getByRole('button').last().click()),
    ),
  },
  favouriteSheets: {
    rename: inOrder(list(), press('rename_favourite_list_btn')),
    heart: inOrder(
      list(),
      (page) => itemRow(page, '32306').locator('img').first().click(),
      press('icon_pdp_filled_heart'),
    ),
    order: inOrder(
      (page) => signedIn(page),
      (page) => openOrder(page, ORDERS.twoSellers),
      (page) => page.getByTestId('add_to_favourive_list_button').scrollIntoViewIfNeeded(),
      (page) =>
        page
          .getByTestId(/^favourite_heart_/)
          .first()
          .scrollIntoViewIfNeeded(),
    ),
  },
};
