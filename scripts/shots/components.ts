// Takes pictures of every story in both languages, on one sheet for each component and width:
// npx tsx scripts/shots/components.ts [name…] [--width 320] [--build folder] [--no-build] [--out folder]
import { execFileSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { type Browser, chromium, type Page } from '@playwright/test';
import type { Story } from '@/design/story';
import { launchOptions, phone } from '../../e2e/support/chromium';
import { close, createStaticServer, listen } from '../../e2e/support/staticServer';
import { faultyTexts } from './inspect';
import { board, fail, figure, saveSheet, type Viewport, viewportsOf } from './sheet';

type StoryNote = Omit<Story, 'render'>;
type GalleryWindow = { gallery: { componentNames: string[]; storiesOf(component: string): Story[] } };

const SETTLE_MS = 700;

const { values: options, positionals: wanted } = parseArgs({
  allowPositionals: true,
  options: {
    build: { type: 'string', default: '.build/gallery' },
    width: { type: 'string' },
    'no-build': { type: 'boolean' },
    out: { type: 'string', default: 'shots/components' },
  },
});

const isWanted = (component: string) =>
  wanted.length === 0 || wanted.some((name) => component.toLowerCase().includes(name.toLowerCase()));

async function openGallery(browser: Browser, url: string, viewport: Viewport) {
  const page = await browser.newPage({ ...phone, deviceScaleFactor: board.deviceScaleFactor, viewport });
  page.setDefaultTimeout(10_000);
  page.on('pageerror', (error) => fail(page.url(), error));
  await page.goto(url);
  return page;
}

async function picture(page: Page, component: string, story: StoryNote) {
  const find = (name: string) =>
    page
      .getByTestId(name)
      .or(page.getByText(name, { exact: true }))
      .first();
  await page.evaluate(
    (address) => location.assign(address),
    `#${component}/${encodeURIComponent(story.name)}`,
  );
  await page
    .locator(`[data-testid="story"][aria-label=${JSON.stringify(story.name)}]`)
    .waitFor({ state: 'attached' });

  if (story.tap) await find(story.tap).click();
  if (story.focus) {
    // The browser shows its focus ring only after a key was pressed.
    await page.keyboard.press('Tab');
    await find(story.focus).focus();
  }
  await page.waitForTimeout(story.waitMs ?? SETTLE_MS);
  if (story.press) {
    await find(story.press).hover();
    await page.mouse.down();
    await page.waitForTimeout(150);
  }
  await page.evaluate(() => document.fonts.ready);
  const image = await (story.fullScreen ? page : page.getByTestId('story')).screenshot();
  await page.mouse.up();
  for (const fault of await faultyTexts(page)) fail(`${component}, ${story.name}`, fault);
  return image;
}

/** Returns undefined if the picture of a story fails. The page is then loaded again for the next story. */
const tryPicture = (page: Page, component: string, story: StoryNote) =>
  picture(page, component, story).catch(async (failure) => {
    fail(`${component}, ${story.name}`, failure);
    await page.goto(page.url().replace(/#.*/, ''));
    return undefined;
  });

async function pictureAll(browser: Browser, origin: string, viewport: Viewport) {
  const english = await openGallery(browser, `${origin}/?lang=en`, viewport);
  const thai = await openGallery(browser, `${origin}/?lang=th`, viewport);
  const sheet = await browser.newPage(board);
  const components = await english.evaluate(
    () => (window as unknown as GalleryWindow).gallery.componentNames,
  );

  for (const component of components.filter(isWanted)) {
    const stories: StoryNote[] = await english.evaluate(
      (name) =>
        (window as unknown as GalleryWindow).gallery
          .storiesOf(name)
          .map((story) => ({ ...story, render: undefined })),
      component,
    );
    const figures: string[] = [];
    for (const story of stories) {
      figures.push(
        figure(
          story.name,
          await Promise.all([english, thai].map((page) => tryPicture(page, component, story))),
        ),
      );
    }
    await saveSheet(sheet, options.out, component, viewport.width, figures);
  }
  await Promise.all([english, thai, sheet].map((page) => page.close()));
}

async function main() {
  if (!options['no-build']) {
    const build = [
      'scripts/build-web.mjs',
      '--entry',
      'src/devtools/gallery/main.tsx',
      '--out',
      options.build,
    ];
    execFileSync('node', build, { stdio: 'inherit' });
  }
  mkdirSync(options.out, { recursive: true });
  const server = createStaticServer(options.build);
  const browser = await chromium.launch(launchOptions);
  try {
    const origin = `http://127.0.0.1:${await listen(server)}`;
    for (const viewport of viewportsOf(options.width)) await pictureAll(browser, origin, viewport);
  } finally {
    await Promise.all([browser.close(), close(server)]);
  }
}

main().catch((failure) => fail('Picturing the components', failure));
