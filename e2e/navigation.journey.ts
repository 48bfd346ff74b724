import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Page } from '@playwright/test';
import { expectEvent } from './support/analytics';
import { backend, expect, test } from './support/journey';
import { haveLocation, logOut, openMore, signIn } from './support/steps';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const back = (page: Page) => page.getByRole('button', { name: 'Back' }).click();

test.beforeEach(({ page }) => haveLocation(page));

test('a visitor can open all tabs, and "Back" leads to the tab before', async ({ page }) => {
  // Switches the mall off, because its tab would replace "My lists".
  changeRemoteValues({ shopping_vorovirar_enabled: false });
  await page.goto('/');
  await expect(page.getByRole('tab')).toHaveText(['Shopping', 'My lists', 'Basket', 'My orders', 'Account']);
  await expect(page.getByTestId('floating_header').getByTestId('btn_select_zipcode')).toContainText('10240');

  await tab(page, 'My lists').click();
  await expect(page.getByText('In order to see your lists, please login.')).toBeVisible();
  await tab(page, 'My orders').click();
  await expect(page.getByText('In order to see your orders, please login.')).toBeVisible();
  await tab(page, 'Basket').click();
  await expectEvent('basketStart', { sourceEvent: 'basketIcon' });

  await back(page);
  await expect(tab(page, 'My orders')).toHaveAttribute('aria-selected', 'true');
  expect(new URL(page.url()).pathname).toBe('/');
});

test('the search box opens the search page, and "Back" returns to the home page', async ({ page }) => {
  await page.goto('/');
  await page.getByTestId('input_search').click();
  await expect(page.getByTestId('screen_homepage')).toBeHidden();
  await expectEvent('searchStart', { pageName: 'homepage' });
  await back(page);
  await expect(page.getByTestId('screen_homepage')).toBeVisible();
});

test('the header of the home page collapses on scrolling down, and expands at the top', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 400 });
  await page.goto('/');
  const header = page.getByTestId('floating_header');
  const scrollTo = (top: number) =>
    page.getByTestId('screen_homepage').evaluate((list, top) => {
      list.scrollTop = top;
    }, top);
  await expect(header).toBeVisible();
  // Waits until the home page has loaded, because an empty page can't scroll.
  await expect(page.getByTestId('top_banners').locator('img').first()).toBeVisible();
  await expect(page.getByTestId('header_logo')).toBeHidden();

  await scrollTo(200);
  await expect(page.getByTestId('header_logo')).toBeVisible();
  await expect(header).toHaveCSS('background-color', 'rgb(255, 255, 255)');
  await expect.poll(async () => (await header.boundingBox())?.y).toBe(-36);

  await scrollTo(0);
  await expect.poll(async () => (await header.boundingBox())?.y).toBe(0);
  await expect(page.getByTestId('header_logo')).toBeHidden();
});

test('a tap directly below the collapsed header reaches the page', async ({ page }) => {
  await page.goto('/');
  const tile = page.getByTestId('screen_homepage').getByText('Weekly deals', { exact: true }).first();
  const header = page.getByTestId('floating_header');
  await tile.evaluate((text) => text.scrollIntoView());
  await expect.poll(async () => (await header.boundingBox())?.y).toBe(-36);

  const { x, y, height } = (await header.boundingBox()) ?? { x: 0, y: 0, height: 0 };
  await tile.evaluate((text, edge) => {
    const list = text.closest('[data-testid="screen_homepage"]');
    if (list) list.scrollTop += text.getBoundingClientRect().top - edge;
  }, y + height);
  const box = await tile.boundingBox();
  expect(box?.y).toBeCloseTo(y + height, 0);
  await page.mouse.click((box?.x ?? x) + 10, y + height + 10);
  await expect(page.getByTestId('screen_homepage')).toBeHidden();
});

test("the tabs are shown even if the feature flags can't be loaded", async ({ page }) => {
  backend.fault({ on: '/remote-config', status: 500 });
  await page.goto('/');
  await expect(page.getByRole('tab')).toHaveCount(5);
  await expect.poll(() => backend.received('/product/api/v2/content/flexi-page')).not.toEqual([]);
});

test('a screen whose code failed to load can be loaded again', async ({ page }) => {
  // Aborts all requests for the screen's code until the test presses "Try again". The app may also request the code in the
  // background.
  let secondTry: Promise<void> | undefined;
  await page.route('**/*.js', async (route) => {
    const response = await route.fetch();
    if ((await response.text()).includes('screen_MoreList')) {
      if (!secondTry) return route.abort();
      await secondTry;
    }
    return route.fulfill({ response });
  });
  await page.goto('/');
  await expect(page.getByTestId('screen_homepage')).toBeVisible();
  await openMore(page);
  await expect(page.getByText('This page could not be loaded.')).toBeVisible();

  secondTry = page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByTestId('screen_MoreList')).toBeVisible();
  await page.unrouteAll({ behavior: 'ignoreErrors' });
});

test('a customer who signs in sees their messages and orders, and is logged out only after confirming', async ({
  page,
}) => {
  await page.goto('/');
  await signIn(page);
  await page.getByText('Log out', { exact: true }).click();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await page.getByText('Order history').click();
  await expect(tab(page, 'My orders')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText('please login')).toHaveCount(0);

  await tab(page, 'Shopping').click();
  const bell = page.getByRole('button', { name: 'Messages' });
  await bell.click();
  await expect(page.getByTestId('tab_bar')).toBeHidden();
  await back(page);

  await logOut(page);
  await expect(page.getByTestId('screen_homepage')).toBeVisible();
  await expect(bell).toHaveCount(0);
});
