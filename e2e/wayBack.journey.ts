import { categories, products } from '@backend/data/catalogue/products';
import { changeRemoteValues } from '@backend/services/remoteConfig';
import type { Page } from '@playwright/test';
import { expect, test } from './support/journey';
import { haveLocation, signIn } from './support/steps';

const [product, otherProduct] = products;
const categoryId = categories.find(({ slug }) => slug === 'snacks')?.id;

/** One step. The cross of a product sheet closes all products that lie in it. */
const back = (page: Page) =>
  page
    .getByRole('button', { name: 'Back' })
    .or(page.getByTestId('webview_close_icon'))
    .filter({ visible: true });

const push = (deeplink: string) => `pushService.click(${JSON.stringify({ additionalData: { deeplink } })})`;
const message = (actionId: string) => `pushService.clickInApp(${JSON.stringify(actionId)})`;
const link = (path: string) => `receiveLink(${JSON.stringify(path)})`;

/** Each kind of link, push and message, with what it opens. */
const openers = (site: string, productPage: string) => [
  [link('/message-center'), 'route_NotificationsHistory'],
  [link(`/subCategory?subCategoryId=${categoryId}`), 'route_SubCategoryList'],
  [push('order-history?order=TOVAKQOR1000130-1-1P|1000130|false'), 'order_details'],
  [push('collection?collection=Rice'), 'route_Search'],
  [push('lucky-draw'), 'route_LuckyDrawReview'],
  [push('fp?handle=all-brands'), 'route_flexipage'],
  [push(`openweblink?url=${site}/en/static/faq`), 'webview_stack_screen'],
  [push('basket'), 'route_BasketMain'],
  [message('loyalty-reward-campaign'), 'route_LoyaltyRewardCenter'],
  [message(`product?id=${product?.id}`), productPage],
];

/** Each kind of screen, and how a customer comes to it. */
const screens: [name: string, shown: string, open: (page: Page, site: string) => Promise<unknown>][] = [
  ['a tab', 'route_MoreList', (page) => page.getByTestId('tab_more').click()],
  ['a list', 'products_list', (page) => page.evaluate(link(`/products?collectionId=${categoryId}`))],
  ['a product sheet', 'product_sheet', (page) => page.evaluate(push(`product?id=${otherProduct?.id}`))],
  ['a product page', 'route_ProductDetails', (page) => page.evaluate(push(`product?id=${otherProduct?.id}`))],
  [
    'a web page',
    'webview_stack_screen',
    (page, site) => page.evaluate(push(`openweblink?url=${site}/en/static/help`)),
  ],
  [
    'the express shop',
    'route_ExpressListPage',
    async (page) => {
      await page.getByTestId('tab_shopping').click();
      await page.getByTestId('express-delivery-button').click();
    },
  ],
];

for (const [name, shown, open] of screens)
  test(`over ${name}, each link, push and message leads back to it in one step`, async ({ page, site }) => {
    test.setTimeout(300_000);
    const hasProductPages = shown !== 'product_sheet';
    changeRemoteValues({ shopping_pdp_revamp_screen_enabled: hasProductPages });
    await haveLocation(page);
    await page.goto('/');
    await signIn(page);
    await open(page, site.backendUrl);
    const screen = page.getByTestId(shown).filter({ visible: true }).last();
    await expect(screen).toBeVisible();
    if (shown !== 'webview_stack_screen') await expect(screen).not.toHaveText('');
    const looks = async () => (await screen.innerText()).slice(0, 40);
    const before = await looks();

    for (const [opener = '', opened = ''] of openers(
      site.backendUrl,
      hasProductPages ? 'route_ProductDetails' : 'product_sheet',
    )) {
      const depth = await page.getByTestId(opened).count();
      await page.evaluate(opener);
      await expect(page.getByTestId(opened).filter({ visible: true }).last()).toBeVisible();
      // A product that is opened over another one takes its place in the sheet.
      if (opened === shown && !hasProductPages) await expect.poll(looks).toContain(product?.title.en);
      else await expect(page.getByTestId(opened)).toHaveCount(depth + 1);
      expect(await page.getByTestId('route_homepage').count()).toBeLessThanOrEqual(1);
      await back(page).last().click();
      await expect(screen, `after ${opener}`).toBeVisible();
      await expect(page.getByTestId(opened)).toHaveCount(depth);
      await expect.poll(looks, `after ${opener}`).toBe(before);
    }
  });
