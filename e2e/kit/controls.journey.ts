/*
 * Drives rows, picture sliders, expandable sections, a picker, a wide list and HTML content in a
 * browser, and checks what the user sees after each gesture. The two drag tests at the top run
 * once with a finger and once with a mouse, which works because `swipe` and `dragWithMouse` take
 * the same arguments. A test opens the stories it needs through `openStory`. Within a test the
 * steps build on each other: the texts and picture numbers expected later depend on the gestures
 * before them.
 */
import { expect, test } from '../support/journey';
import { dragWithMouse, openStory, swipe } from './gestures';

for (const [pointer, drag] of Object.entries({ finger: swipe, mouse: dragWithMouse })) {
  test(`a swipe on a row shows its actions and does not press the row (${pointer})`, async ({ page }) => {
    await openStory(page, 'Rows', 'swipe rows');
    const [café, kitchen] = [page.getByText('Riverside Café'), page.getByText('Central kitchen')];

    await drag(café, 150, 0);
    await drag(café, -150, 0);
    await page.getByText('Delete').first().click();
    // Waits until the row rests at its left position. With precision 0 the difference must stay
    // below 0.5 pixel, so 31.6 passes and 31.4 doesn't.
    await expect.poll(async () => (await café.boundingBox())?.x).toBeCloseTo(32, 0);
    await drag(kitchen, 150, 0);
    await page.getByText('Default', { exact: true }).click();
    // `done` collects words in order. The exact match proves that none of the three drags added
    // `pressed`; the plain click below does.
    await expect(page.getByTestId('done')).toHaveText('opened deleted default');
    await café.click();
    await expect(page.getByTestId('done')).toHaveText('opened deleted default pressed');
  });

  test(`a swipe shows the next picture, on the page and in the full-screen gallery (${pointer})`, async ({
    page,
  }) => {
    await openStory(page, 'ImageSlider', 'three pictures');
    const gallery = page.getByTestId('full_screen_gallery');

    await drag(page.getByTestId('slider_page_1'), -170, 0);
    await expect(page.getByTestId('current_dot_2')).toBeVisible();
    // The drag must not count as a press on the picture, because a press opens the gallery, as the
    // click below shows.
    await expect(gallery).toHaveCount(0);

    await page.getByTestId('slider_page_2').click();
    await expect(gallery.getByTestId('current_dot_2')).toBeVisible();
    await drag(gallery, -170, 0);
    await expect(gallery.getByTestId('current_dot_3')).toBeVisible();
    // Dragging down closes the gallery. The slider on the page must then show picture 3, the one
    // last seen in the gallery, not picture 2, from which it was opened.
    await drag(gallery, 0, 200);
    await expect(gallery).toHaveCount(0);
    await expect(page.getByTestId('slider_page_3')).toBeInViewport({ ratio: 1 });
  });
}

test('a swipe moves a zoomed picture; it changes the picture again after zooming out', async ({ page }) => {
  await openStory(page, 'ImageSlider', 'three pictures');
  await page.getByTestId('slider_page_1').tap();
  const gallery = page.getByTestId('full_screen_gallery');
  // A function, so that each poll measures the picture again.
  const frame = async () => gallery.locator('img').first().boundingBox();

  await gallery.dblclick();
  // 975 is 2.5 times 390, the width expected after zooming out.
  await expect.poll(async () => (await frame())?.width).toBeCloseTo(975, 0);
  await swipe(gallery, -170, 100);
  // Zoomed around its centre, the picture starts at (390 − 975) / 2 = −292.5. Moving it by −170
  // gives about −462, so −400 tells a moved picture from one that is only zoomed.
  await expect.poll(async () => (await frame())?.x).toBeLessThan(-400);
  await expect(gallery.getByTestId('current_dot_1')).toBeVisible();

  await gallery.dblclick();
  await expect.poll(async () => (await frame())?.width).toBeCloseTo(390, 0);
  await swipe(gallery, -170, 0);
  await expect(gallery.getByTestId('current_dot_2')).toBeVisible();
});

test('a picture that fails to load shows a placeholder', async ({ page }) => {
  await openStory(page, 'ImageSlider', 'a picture that fails');
  await expect(page.getByTestId('picture_placeholder')).toBeVisible();
  await expect(page.getByTestId('loader_container')).toHaveCount(0);
});

test('sections open and close', async ({ page }) => {
  // Locators search only when they are used, so they can be made before a story is open. `as
  // const` keeps each entry a tuple, which gives `story` and `button` their own types.
  const sections = [
    ['Accordion', 'default', page.getByTestId('icon_button'), 'Accordion content'],
    ['UnusedKit', 'expandable', page.getByRole('button', { name: 'How do I' }), 'Choose a membership card'],
  ] as const;
  for (const [group, story, button, content] of sections) {
    await openStory(page, group, story);
    await button.click();
    await expect(page.getByText(content)).toBeVisible();
    await button.click();
    await expect(page.getByText(content)).toHaveCount(0);
  }
});

test('a picker shows the option that was chosen in the browser’s list', async ({ page }) => {
  await openStory(page, 'InputPicker', 'empty, chosen and disabled');
  await page.getByRole('combobox', { name: 'Province' }).selectOption({ label: 'Phuket' });
  // Limited to `div`, because the `option` inside the select has the same text.
  await expect(page.locator('div:text-is("Phuket")')).toBeVisible();
  await expect(page.getByRole('combobox', { name: 'District' })).toBeDisabled();
});

test('a wide list scrolls to its last column', async ({ page }) => {
  await openStory(page, 'Molecules', 'list that scrolls');
  await expect(page.getByText('Aisle 9')).not.toBeInViewport();
  await swipe(page.getByText('Aisle 5'), -300, 0);
  await expect(page.getByText('Aisle 9')).toBeInViewport();
});

test('a table is shown at its full height, runs no script and opens its links outside the app', async ({
  page,
  context,
}) => {
  await openStory(page, 'HTMLRenderer', 'product description');
  const table = page.frameLocator('iframe');
  await expect(table.getByText('Larger sacks')).toBeInViewport({ ratio: 1 });

  // Set on the context, because a route on `page` would miss the first request of the newly opened
  // page.
  await context.route('https://shop.example/**', (route) => route.fulfill({ body: '' }));
  await openStory(page, 'HTMLRenderer', 'hostile markup');
  await page.getByText('bad link').click();
  // Starts to wait before the click; otherwise the new page could open before anyone listens.
  const [opened] = await Promise.all([context.waitForEvent('page'), table.getByText('Size guide').click()]);
  await expect(opened).toHaveURL('https://shop.example/sizes');
  await expect(table.getByText('Size guide')).toBeVisible();
});
