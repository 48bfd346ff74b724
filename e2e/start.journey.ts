import { backend, expect, test } from './support/journey';
import { haveLocation } from './support/steps';

const HOME_PAGE = '/product/api/v2/content/flexi-page';
const LATE_CODE = /\/(__common|rootSaga)-\w+\.js$/;
const THAI_TEXTS = /\/sections-\w+\.js$/;

test.beforeEach(({ page }) => haveLocation(page));

test('until the app has loaded, the page shows the name of the shop', async ({ page }) => {
  await page.route('**/*.js', (route) => route.abort());
  await page.goto('/');
  await expect(page.locator('#root')).toHaveText(await page.title());
});

test('the stored home page is shown before the rest of the code has loaded, and its requests are sent afterwards', async ({
  page,
}) => {
  const banner = page.getByTestId('top_banners').locator('img').first();
  await page.goto('/');
  await expect(banner).toBeVisible();
  await expect.poll(() => page.evaluate(() => localStorage.getItem('persist:home'))).toContain('hero');

  // The route stays until the end, because `unroute` would leave a request without an answer if it came at that moment.
  let isMissing = true;
  await page.route(LATE_CODE, (route) => (isMissing ? route.abort() : route.continue()));
  const refused = page.waitForEvent('requestfailed', (request) => LATE_CODE.test(request.url()));
  await page.reload();
  await refused;
  await expect(banner).toBeVisible();
  const asked = backend.received(HOME_PAGE).length;

  isMissing = false;
  await expect.poll(() => backend.received(HOME_PAGE).length).toBeGreaterThan(asked);
});

test('a customer who chose Thai sees no English text while the Thai texts are loading', async ({ page }) => {
  await page.addInitScript(() => {
    if (window !== window.top) return;
    localStorage.setItem('lang', 'th');
    new MutationObserver(() => {
      if (document.querySelector('[data-testid="tab_more"]')?.textContent?.match(/[a-z]/i))
        throw new Error('English was drawn');
    }).observe(document, { childList: true, subtree: true, characterData: true });
  });
  const texts = page.waitForResponse(THAI_TEXTS);
  await page.route(THAI_TEXTS, (route) => setTimeout(() => route.continue(), 2000));
  await page.goto('/');
  await texts;
  await expect(page.getByTestId('tab_more')).toHaveText(/[ก-ฮ]/);
});

test('if no service replies at the first start, the customer sees a message and can try again', async ({
  page,
}) => {
  await page.clock.install();
  const mend = backend.fault({ on: '/', until: new Promise(() => {}) });
  await page.goto('/');
  await expect(page.getByTestId('tab_more')).toBeVisible();
  const again = page.getByTestId('screen_homepage').getByRole('button', { name: 'Try again' });
  await expect(async () => {
    await page.clock.runFor(10_000);
    await expect(again).toBeVisible({ timeout: 500 });
  }).toPass();

  mend();
  await again.click();
  await expect(page.getByTestId('top_banners').locator('img').first()).toBeVisible();
});

test('if the remote configuration does not arrive, the app starts with the stored one', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByTestId('top_banners').locator('img').first()).toBeVisible();
  backend.fault({ on: '/remote-config', until: new Promise(() => {}) });
  const [asked, configured] = [HOME_PAGE, '/remote-config'].map((path) => backend.received(path).length);
  await page.reload();
  await expect.poll(() => backend.received('/remote-config').length).toBeGreaterThan(configured ?? 0);
  await expect.poll(() => backend.received(HOME_PAGE).length, { timeout: 8000 }).toBeGreaterThan(asked ?? 0);
});
