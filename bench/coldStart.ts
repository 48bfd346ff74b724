// Cold start to a usable first screen at 4× CPU slowdown: the app against an empty one, in turns, in one run.
import { execFileSync } from 'node:child_process';
import { type Browser, chromium } from '@playwright/test';
import { launchOptions, phone } from '../e2e/support/chromium';
import { startSite } from '../e2e/support/site';

const ROUNDS = 11;
const SLOWDOWN = 4;
const TARGET = 1.5;

const subjects = [
  {
    name: 'empty app',
    entry: 'bench/emptyApp.tsx',
    folder: '.build/bench-empty',
    usable: '[data-testid=first_screen]',
  },
  { name: 'app', entry: '', folder: '.build/bench-app', usable: '[data-testid=location-selector]' },
];

/** Gives the time of the first frame after `selector` has appeared. */
const watchFor = (selector: string) => `
  window.usableAt = new Promise((resolve) => {
    const observer = new MutationObserver(() => {
      if (!document.querySelector(${JSON.stringify(selector)})) return;
      observer.disconnect();
      requestAnimationFrame(() => resolve(performance.now()));
    });
    observer.observe(document, { childList: true, subtree: true });
  })`;

async function timeOneStart(browser: Browser, url: string, usable: string) {
  const context = await browser.newContext(phone);
  const page = await context.newPage();
  await (await context.newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.addInitScript(watchFor(usable));
  await page.goto(url, { waitUntil: 'commit' });
  await page.waitForSelector(usable, { state: 'attached' });
  const time = await page.evaluate<number>('window.usableAt');
  await context.close();
  return time;
}

const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1] ?? Number.NaN;

async function main() {
  const runs = [];
  for (const subject of subjects) {
    execFileSync('node', ['scripts/build-web.mjs', '--entry', subject.entry, '--out', subject.folder], {
      stdio: 'inherit',
    });
    runs.push({ ...subject, site: await startSite(subject.folder), times: [] as number[] });
  }

  const browser = await chromium.launch(launchOptions);
  for (let round = 0; round < ROUNDS; round++) {
    for (const run of runs) run.times.push(await timeOneStart(browser, run.site.url, run.usable));
  }
  await Promise.all([browser.close(), ...runs.map((run) => run.site.stop())]);

  for (const { name, times } of runs) {
    console.log(
      `${name}: ${median(times).toFixed(0)} ms (${Math.min(...times).toFixed(0)} to ${Math.max(...times).toFixed(0)})`,
    );
  }
  const [empty = 0, app = 0] = runs.map((run) => median(run.times));
  console.log(`cold start: ${(app / empty).toFixed(2)}× the empty app (target: at most ${TARGET}×)`);
}

main();
