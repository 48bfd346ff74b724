/*
 * Checks a quantity field through a long press, typing and clicks elsewhere, and checks which
 * hosts the loading animation contacts. Each test goes straight to its story by the URL hash.
 */
import { expect, test } from '../support/journey';

test('a long press on plus counts up to the maximum, and the disabled plus explains why it stops', async ({
  page,
}) => {
  await page.goto('/#Increment input/reaching the maximum');
  const [plus, hint] = [page.getByTestId('product_increase_qty'), page.getByText('You can buy up to 4')];

  await plus.hover();
  // The button stays down until the field shows 4, so one press has to do all the counting.
  await page.mouse.down();
  await expect(page.getByTestId('product_txt_qty_input')).toHaveValue('4');
  await page.mouse.up();
  await expect(hint).toBeInViewport({ ratio: 1 });
  await page.getByTestId('close_btn_tooltip').click();
  await expect(hint).toBeHidden();

  // `force` is needed because a normal click would wait for the disabled button to become enabled.
  await plus.click({ force: true });
  await expect(hint).toBeVisible();
  await page.mouse.click(200, 600);
  await expect(hint).toBeHidden({ timeout: 2000 });
});

test('a typed weight is rounded when the customer presses Enter, and is shown with its unit', async ({
  page,
}) => {
  await page.goto('/#Increment input/edited');
  const field = page.getByTestId('product_txt_qty_input');
  await field.click();
  // The comma counts as a decimal sign: `2,3` ends up as 2.50.
  await field.fill('2,3');
  await field.press('Enter');
  await expect(page.getByText('2.50 kg')).toBeVisible();
});

test('the loading animation sends no request to another host', async ({ page, baseURL }) => {
  const foreign: string[] = [];
  // Listens before the page loads, so that the first requests count too. The slash after `baseURL`
  // keeps a longer port or host with the same beginning from matching.
  page.on('request', (request) => {
    if (request.url().startsWith('http') && !request.url().startsWith(`${baseURL}/`))
      foreign.push(request.url());
  });
  await page.goto('/#Loader/default');
  await expect(page.getByTestId('loader_container').locator('canvas')).toBeVisible();
  expect(foreign).toEqual([]);
});
