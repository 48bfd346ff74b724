import { defineConfig } from '@playwright/test';
import { launchOptions, phone } from './e2e/support/chromium';

const appBuild = process.env.WEB_BUILD ?? '.build/web';
const galleryBuild = process.env.GALLERY_BUILD ?? '.build/gallery';

export default defineConfig({
  testDir: 'e2e',
  outputDir: `test-results/${process.env.WEB_BUILD?.replace(/\W+/g, '-') ?? 'journeys'}`,
  fullyParallel: true,
  // The tests mostly wait, so many can run at the same time.
  workers: '75%',
  forbidOnly: Boolean(process.env.CI),
  // A test that passes only at the second attempt is reported as flaky: fix it.
  retries: process.env.CI ? 1 : 0,
  timeout: 90_000,
  expect: { timeout: 20_000 },
  reporter: 'list',
  use: {
    ...phone,
    deviceScaleFactor: 1,
    launchOptions,
    locale: 'en-GB',
    actionTimeout: 20_000,
    screenshot: 'only-on-failure',
  },
  projects: [
    { name: 'app', testMatch: /e2e\/[^/]+\.journey\.ts/, metadata: { build: appBuild } },
    { name: 'kit', testMatch: /e2e\/kit\/.+\.journey\.ts/, metadata: { build: galleryBuild } },
  ],
});
