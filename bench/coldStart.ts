import type { Browser } from '@playwright/test';
import { phone } from '../e2e/support/chromium';
import { byTestId, frameAfter, slowDown } from './slowPage';

const ROUNDS = 11;

async function timeOneStart(browser: Browser, url: string, firstScreen: string) {
  const page = await browser.newPage(phone);
  await slowDown(page);
  await page.addInitScript(`window.usableAt = ${frameAfter(byTestId(firstScreen))}`);
  await page.goto(url, { waitUntil: 'commit' });
  await page.waitForSelector(byTestId(firstScreen), { state: 'attached' });
  const time = await page.evaluate<number>('window.usableAt');
  await page.close();
  return time;
}

const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1] ?? Number.NaN;

/** From the first request to the first screen: the app against an empty one, in turns. */
export async function measureColdStart(browser: Browser, appUrl: string, emptyUrl: string) {
  const [appTimes, emptyTimes]: [number[], number[]] = [[], []];
  for (let round = 0; round < ROUNDS; round++) {
    emptyTimes.push(await timeOneStart(browser, emptyUrl, 'first_screen'));
    appTimes.push(await timeOneStart(browser, appUrl, 'screen_homepage'));
  }
  const [app, empty] = [median(appTimes), median(emptyTimes)];
  console.log(
    `cold start: ${(app / empty).toFixed(2)}× an empty app (${app.toFixed(0)} to ${empty.toFixed(0)} ms; target: at most 1.5×)`,
  );
}
