import { backend } from '@backend/index';
import type { BrowserContext } from '@playwright/test';
import { note, ratioOfAtMost } from './figures';
import { allShown, byTestId, frameWhen, slowDown } from './slowPage';
import { freshShop, type Stage, usedPhone } from './stage';

const HOME_PAGE = allShown(
  byTestId('input_search'),
  `${byTestId('top_banners')} ${byTestId('content_carousel_item_', '^')}`,
);

async function timeStart(context: BrowserContext, url: string, condition: string) {
  const page = await context.newPage();
  await slowDown(page);
  await page.addInitScript(`window.usableAt = ${frameWhen(condition)}`);
  await page.goto(url, { waitUntil: 'commit' });
  const time = await page.evaluate<number>('window.usableAt');
  await page.close();
  return time;
}

/**
 * Measures how long the app takes to show the stored home page after a start. The browser has cached none of the app's files,
 * and the service for the home page never replies.
 */
export async function coldStart(stage: Stage, rounds = 11) {
  freshShop(5);
  const context = await usedPhone(stage);
  backend.fault({ on: '/product/api/v2/content/flexi-page', until: new Promise(() => undefined) });
  for (let round = 0; round < rounds; round++) {
    const empty = await timeStart(context, stage.empty.url, allShown(byTestId('screen_homepage')));
    const app = await timeStart(context, stage.app.url, HOME_PAGE);
    note('cold start', 'ms', ratioOfAtMost(1.5), app, empty);
  }
  await context.close();
}
