// Pictures the app's screens in both languages: npx tsx scripts/shots/screens.ts [sheet…]
// It needs the export of scripts/build-web.mjs.
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, readdirSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { backend } from '@backend/index';
import { type Browser, chromium } from '@playwright/test';
import { launchOptions, phone } from '../../e2e/support/chromium';
import { startSite } from '../../e2e/support/site';
import { board, fail, figure, saveSheet } from './sheet';
import type { Scene, Scenes } from './steps';

const FOLDER = 'shots/screens';
const SETTLE_MS = 2500;
const wanted = process.argv.slice(2);

async function picture(browser: Browser, baseURL: string, locale: string, name: string, scene: Scene) {
  backend.reset();
  const page = await browser.newPage({
    ...phone,
    deviceScaleFactor: board.deviceScaleFactor,
    baseURL,
    locale,
  });
  await page.addInitScript(
    (app) => location.origin === app && localStorage.setItem('cookieChoice', 'necessary'),
    baseURL,
  );
  page.setDefaultTimeout(15_000);
  page.on('pageerror', (error) => fail(name, error));
  await scene(page).catch((failure) => fail(name, failure));
  await page.waitForTimeout(SETTLE_MS);
  const image = await page.screenshot();
  await page.close();
  return image;
}

async function allScenes(): Promise<Scenes> {
  const files = readdirSync('scripts/shots/scenes');
  const modules = await Promise.all(files.map((file) => import(`./scenes/${file}`)));
  return Object.assign({}, ...modules.map(({ scenes }) => scenes));
}

/** The back end is one to a process, so sheets are made side by side in processes of their own. */
async function inProcesses(titles: string[]) {
  const waiting = [...titles];
  async function work() {
    for (let title = waiting.shift(); title; title = waiting.shift()) {
      const [code] = await once(fork(process.argv[1] ?? '', [title]), 'exit');
      if (code !== 0) process.exitCode = 1;
    }
  }
  await Promise.all(Array.from({ length: Math.ceil(availableParallelism() * 0.75) }, work));
}

async function main() {
  if (wanted.length === 0) return inProcesses(Object.keys(await allScenes()));
  mkdirSync(FOLDER, { recursive: true });
  const [site, browser] = await Promise.all([startSite(), chromium.launch(launchOptions)]);
  const sheet = await browser.newPage(board);

  for (const [title, group] of Object.entries(await allScenes())) {
    if (!wanted.includes(title)) continue;
    const figures = [];
    for (const [name, scene] of Object.entries(group)) {
      const images = [];
      for (const locale of ['en-GB', 'th-TH'])
        images.push(await picture(browser, site.url, locale, name, scene));
      figures.push(figure(name, images));
    }
    await saveSheet(sheet, FOLDER, title, figures);
  }
  await Promise.all([browser.close(), site.stop()]);
}

main();
