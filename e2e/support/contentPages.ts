import { expect, type Page } from '@playwright/test';

const STEP = 400;
const BELOW_HEADER = 170;

export const shownPage = (page: Page) =>
  page.getByTestId(/^screen_(homepage|flexipage)$/).filter({ visible: true });

/** Scrolls the content page that is showing until it has drawn that element, and puts it below the header. */
export async function bringIntoView(page: Page, testId: string) {
  const list = shownPage(page);
  const target = list.getByTestId(testId).first();
  await expect(async () => {
    await list.evaluate((element, step) => element.scrollBy({ top: step }), STEP);
    await expect(target).toBeAttached({ timeout: 600 });
  }).toPass({ intervals: [50], timeout: 20_000 });
  const top = (await target.boundingBox())?.y ?? 0;
  await list.evaluate((element, distance) => element.scrollBy({ top: distance }), top - BELOW_HEADER);
  return target;
}
