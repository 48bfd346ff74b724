/*
 * Checks what customers see when the app can't run as usual: without a network, during maintenance
 * or with an outdated version. These tests lift the obstacle while the page stays open, and the
 * app must return without a reload. The others check the frame in a wide window and the language
 * of the maintenance page.
 */
import { changeRemoteValues } from '@backend/services/remoteConfig';
import { expect, test } from './support/journey';
import { haveLocation } from './support/steps';

test.beforeEach(({ page }) => haveLocation(page));

test('without a network, a warning stays until the connection is back', async ({ page, context }) => {
  await page.goto('/');
  await expect(page.getByTestId('tab_more')).toBeVisible();
  await context.setOffline(true);
  const warning = page.getByText('No internet connection. Please go online and try again');
  // A tap must not dismiss the warning.
  await warning.click();
  await expect(warning).toBeVisible();

  await context.setOffline(false);
  await expect(warning).toBeHidden();
});

test('maintenance replaces the running app, and the app comes back automatically afterwards', async ({
  page,
  site,
}) => {
  // Presses a switch on the backend's own page, by its label, while the app is running.
  const flip = (name: string) =>
    page.request.post(`${site.backendUrl}/switchboard`, { form: { switch: name } });
  await page.goto('/');
  await expect(page.getByTestId('tab_more')).toBeVisible();

  await flip('Maintenance');
  await expect(page.getByText('Unfortunately the app is currently under maintenance.')).toBeVisible();
  // The running app must be gone from the document, not just covered.
  await expect(page.getByTestId('tab_more')).toHaveCount(0);
  await page.getByRole('button', { name: 'Notify me' }).click();
  await expect(page.getByRole('alertdialog')).toContainText('Turn on Notifications');
  await page.getByRole('button', { name: 'Not Now' }).click();

  await flip('Everything is fine');
  await expect(page.getByTestId('tab_more')).toBeVisible();
});

test('an outdated app offers only the update, until the minimum version is lowered', async ({
  page,
  context,
}) => {
  changeRemoteValues({ app_forceupdate_version: '99.0.0' });
  await page.goto('/');
  await expect(page.getByText("It's time to update the app")).toBeVisible();
  // Starts to listen before the tap, or the new page could open unnoticed.
  const opened = context.waitForEvent('page');
  await page.getByRole('button', { name: 'Update app' }).click();
  await expect(await opened).toHaveURL(/app-distribution/);
  // The store page opened in front, so the app is brought back before the version changes.
  await page.bringToFront();

  changeRemoteValues({ app_forceupdate_version: '1.0.0' });
  await expect(page.getByTestId('tab_more')).toBeVisible();
});

test('in a wide window, the app is shown in a phone-sized frame', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.goto('/');
  const app = page.frameLocator('iframe.phone').getByTestId('root_view');
  await expect(app).toBeVisible();
  // The frame keeps this size although the window is 1280 by 900.
  expect(await app.boundingBox()).toMatchObject({ width: 390, height: 844 });
});

test.describe('on a Thai phone', () => {
  test.use({ locale: 'th-TH' });

  test('if maintenance is on at the start, its page is in Thai, even if the Thai texts load late', async ({
    page,
  }) => {
    // The value is JSON inside a string, not an object.
    changeRemoteValues({ app_maintenance_mode: '{"active":true}' });
    // Holds each matching script back for a second, so the page has to cope with Thai texts that
    // arrive late.
    await page.route('**/sections-*.js', (route) => setTimeout(() => route.continue(), 1000));
    await page.goto('/');
    await expect(page.getByRole('button', { name: 'แจ้งเตือนฉัน' })).toBeVisible();
  });
});
