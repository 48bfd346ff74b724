import type { Page } from '@playwright/test';
import { changeRemoteValues } from '../backend/services/remoteConfig';
import { backend, expect, test } from './support/journey';
import { haveLocation, pressBack } from './support/steps';

const DRY_GROCERIES = '/products?collectionId=300';
const PAGE_QUERY = 'productsByCollectionId';

const list = (page: Page) => page.getByTestId('products_list').filter({ visible: true });
const offset = (page: Page) => list(page).evaluate((element) => element.scrollTop);
const scrollTo = (page: Page, top: number) =>
  list(page).evaluate((element, top) => element.scrollBy(0, top - element.scrollTop), top);
const requests = () =>
  backend.received(PAGE_QUERY).filter(({ variables }) => Object.values(variables ?? {}).includes('300'));
const productName = (page: Page) => page.getByTestId(/_lbl_product_name$/).filter({ visible: true });

test.beforeEach(({ page }) => haveLocation(page));

test('a link opens a collection, and if a page of it fails to load, the customer can try again', async ({
  page,
}) => {
  await page.goto(DRY_GROCERIES);
  await expect(page.getByRole('heading', { name: 'Dry groceries' })).toBeVisible();
  await expect(page.getByText('20+ Items')).toBeVisible();

  const mend = backend.fault({ on: PAGE_QUERY, status: 400, reply: 'No' });
  await scrollTo(page, 9000);
  // Looks only inside this list, because a carousel on the home page behind it may have failed too.
  const failed = page.getByTestId('products_list').getByTestId('list_footer_failed');
  await expect(failed).toBeVisible();
  await expect(page.getByText('20+ Items')).toBeVisible();

  mend();
  await failed.getByRole('button').click();
  await expect(page.getByText(/^(39|40\+) Items$/)).toBeVisible();
});

test('a list that failed to load can be loaded again, and a link that names no list sends no request', async ({
  page,
}) => {
  const mend = backend.fault({ on: PAGE_QUERY, status: 400, reply: 'No' });
  await page.goto(DRY_GROCERIES);
  await expect(page.getByTestId('load_failure')).toBeVisible();
  mend();
  await page.getByTestId('load_failure').getByRole('button').click();
  await expect(page.getByText('20+ Items')).toBeVisible();

  await page.goto('/products?subcategory=300');
  await expect(page.getByTestId('product_list_empty')).toBeVisible();
  expect(requests()).toHaveLength(2);
});

for (const asScreen of [false, true])
  test(`the list keeps its scroll position while a product's ${asScreen ? 'screen' : 'sheet'} is open`, async ({
    page,
  }) => {
    changeRemoteValues({ shopping_pdp_revamp_screen_enabled: asScreen });
    await page.goto(DRY_GROCERIES);
    await expect(page.getByText('20+ Items')).toBeVisible();
    await scrollTo(page, 800);
    await page.mouse.click(100, 400);
    await expect(productName(page)).toBeVisible();
    if (asScreen) await page.getByTestId('btn_back').filter({ visible: true }).click();
    else await pressBack(page);
    await expect(productName(page)).toHaveCount(0);
    await expect.poll(() => offset(page)).toBe(800);
    expect(requests()).toHaveLength(1);
  });

test('on the product screen, a recommended product opens on a new screen', async ({ page }) => {
  changeRemoteValues({ shopping_pdp_revamp_screen_enabled: true });
  await page.goto('/?deep_link_value=product&deep_link_sub1=31102');
  await expect(productName(page)).toHaveText('Ruang Arun Jasmine Rice 5 kg');
  await page
    .getByTestId('product_page')
    .getByTestId(/^carousel_/)
    .getByTestId(/^product_item_/)
    .first()
    .click();
  await expect(productName(page)).not.toHaveText('Ruang Arun Jasmine Rice 5 kg');
  await page.getByTestId('btn_back').filter({ visible: true }).click();
  await expect(productName(page)).toHaveText('Ruang Arun Jasmine Rice 5 kg');
});
