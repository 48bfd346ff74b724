import { readdirSync } from 'node:fs';
import { backend } from '@backend/index';
import { type Browser, chromium } from '@playwright/test';
import { launchOptions, phone } from '../../e2e/support/chromium';
import { faultyTexts, settle } from './inspect';
import { board, fail, type Viewport } from './sheet';
import type { Scene, Scenes } from './steps';

export async function allScenes(): Promise<Scenes> {
  const files = readdirSync('scripts/shots/scenes');
  const modules = await Promise.all(files.map((file) => import(`./scenes/${file}`)));
  return Object.assign({}, ...modules.map(({ scenes }) => scenes));
}

/**
 * Launches a browser that shares compiled code between scenes and does not optimise it, because a scene runs only for seconds.
 */
export const launch = () =>
  chromium.launch({
    ...launchOptions,
    args: [
      ...launchOptions.args,
      '--disable-gpu',
      '--process-per-site',
      '--disable-site-isolation-trials',
      '--js-flags=--no-opt --no-maglev --no-flush-bytecode --min-semi-space-size=64',
    ],
  });

/**
 * Simulates a phone in one language. Returns a function that takes a picture of a scene. For each scene, the app starts again
 * with fresh data.
 */
export async function openPhone(browser: Browser, baseURL: string, locale: string) {
  const { deviceScaleFactor } = board;
  const context = await browser.newContext({ ...phone, deviceScaleFactor, baseURL, locale });
  context.setDefaultTimeout(30_000);
  await context.addInitScript(
    (app) => location.origin === app && localStorage.setItem('cookieChoice', 'necessary'),
    baseURL,
  );
  // Keeps an empty page of the same site open. Otherwise the browser would end the process, and lose the compiled code of the
  // app.
  const keeper = await context.newPage();
  await keeper.route('**/*', (route) => route.fulfill({ body: '' }));
  await keeper.goto('/');
  const devtools = await context.newCDPSession(keeper);

  /** Takes a picture of a scene. If the scene fails, reports the failure and takes the picture anyway. */
  return async function picture(name: string, scene: Scene, viewport: Viewport) {
    const report = (failure: unknown) => fail(`${name} (${locale}, ${viewport.width})`, failure);
    backend.reset();
    const page = await context.newPage();
    await page.setViewportSize(viewport);
    page.on('pageerror', report);
    await scene(page).catch(report);
    await settle(page).catch(report);
    const image = await page.screenshot();
    (await faultyTexts(page)).forEach(report);

    await page.close();
    await context.setOffline(false);
    await context.clearCookies();
    await devtools.send('Storage.clearDataForOrigin', { origin: baseURL, storageTypes: 'all' });
    return image;
  };
}
