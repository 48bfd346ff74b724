import { backend } from '@backend/index';
import { test as base, expect } from '@playwright/test';
import { type Site, startSite } from './site';

export { backend, expect };

/** Each worker runs its own back end in the same process, and each test starts with fresh data. */
export const test = base.extend<{ freshStart: undefined; hasAnsweredCookies: boolean }, { site: Site }>({
  site: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads a fixture's needs from this pattern
    async ({}, use, { project }) => {
      const site = await startSite(project.metadata.build);
      await use(site);
      await site.stop();
    },
    { scope: 'worker' },
  ],

  baseURL: ({ site }, use) => use(site.url),

  /**
   * Whether the cookie banner is already answered, so that it does not appear. Only the tests of the banner set this to false,
   * because the banner moves the content of the page.
   */
  hasAnsweredCookies: [true, { option: true }],

  freshStart: [
    async ({ site, page, hasAnsweredCookies }, use) => {
      if (hasAnsweredCookies)
        await page.addInitScript(
          (app) => location.origin === app && localStorage.setItem('cookieChoice', 'necessary'),
          site.url,
        );
      backend.reset();
      await site.startBackend();
      const crashes: string[] = [];
      page.on('pageerror', (error) => crashes.push(error.stack ?? error.message));
      await use(undefined);
      expect(crashes, 'uncaught errors in the page').toEqual([]);
    },
    { auto: true },
  ],
});
