import type { Locator, Page } from '@playwright/test';
import { expect, test } from './support/journey';
import { haveLocation, openMore, signIn } from './support/steps';

const hold = (target: Locator) => target.click({ delay: 900 });
const menu = (page: Page) => page.getByTestId('debug_menu');
const button = (within: Page | Locator, name: string) => within.getByRole('button', { name, exact: true });
const toggle = (page: Page, name: string) => page.getByRole('switch', { name, exact: true });

const openMenu = (page: Page) => hold(page.getByTestId('tab_more'));

async function closeMenu(page: Page) {
  await button(menu(page), 'Close').click();
  await expect(menu(page)).toBeHidden();
}

async function findFlag(page: Page, name: string) {
  await page.getByPlaceholder('Search Flag').fill(name);
  return toggle(page, name);
}

test.beforeEach(async ({ page }) => {
  await haveLocation(page);
  await page.goto('/');
});

test('a changed feature flag is kept after a reload', async ({ page }) => {
  await openMenu(page);
  const flag = await findFlag(page, 'order_history_migration_enabled');
  const checked = !(await flag.isChecked());
  await flag.click();
  await expect(flag).toBeChecked({ checked });

  await page.reload();
  await openMenu(page);
  await expect(await findFlag(page, 'order_history_migration_enabled')).toBeChecked({ checked });
});

test("switching to another environment logs the customer out; in production the debug menu can't be opened until a restart", async ({
  page,
}) => {
  await signIn(page);
  await openMenu(page);
  await toggle(page, 'PROD').click();
  await expect(menu(page).getByRole('heading')).toContainText('PROD, build');
  await expect(toggle(page, 'PROD')).toBeChecked();
  await closeMenu(page);

  await openMore(page);
  await expect(button(page, 'Login')).toBeVisible();
  await openMenu(page);
  await expect(menu(page)).toBeHidden();

  await page.reload();
  await openMenu(page);
  await expect(toggle(page, 'DEV')).toBeChecked();
});

test('clearing the storage logs the customer out', async ({ page }) => {
  await signIn(page);
  await openMenu(page);
  await button(menu(page), 'Clear').click();
  await button(page.getByRole('alertdialog'), 'Clear').click();
  await expect(page.getByText('Storage cleared')).toBeVisible();

  await page.reload();
  await openMore(page);
  await expect(button(page, 'Login')).toBeVisible();
});

test('the component catalogue replaces the app, also after a reload, until it is switched off', async ({
  page,
}) => {
  const scripts = () =>
    page.evaluate(() =>
      performance
        .getEntriesByType('resource')
        .map(({ name }) => name)
        .join(),
    );
  await expect(page.getByTestId('tab_bar')).toBeVisible();
  expect(await scripts()).not.toMatch(/DebugTools|StorybookScreen/);

  await openMenu(page);
  await (await findFlag(page, 'Enable storybook')).click();
  await expect(menu(page)).toBeHidden();
  await expect(page.getByTestId('tab_bar')).toHaveCount(0);
  await button(page, 'Modal').click();
  await button(page, 'two buttons').click();
  await button(page, 'No, go back').click();
  await button(page, 'Button').click();
  await button(page, 'default').click();
  await expect(button(page.getByTestId('story'), 'Disabled')).toBeDisabled();
  expect(await scripts()).toMatch(/StorybookScreen/);
  await button(page, 'Back').click();
  await button(page, 'dark outline').click();
  await button(page, 'Add-ons').click();
  await page.getByRole('switch', { name: 'Thai' }).click();
  await expect(page.getByTestId('story')).toContainText('เพิ่มลงตะกร้า');
  await page.getByRole('switch', { name: 'Thai' }).click();

  await page.reload();
  await hold(page.getByRole('heading', { name: 'Components' }));
  await (await findFlag(page, 'Enable storybook')).click();
  await expect(page.getByTestId('screen_homepage')).toBeVisible();
  await expect(menu(page)).toBeHidden();
});
