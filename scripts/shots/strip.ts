// Creates the README's row of five screens: npx tsx scripts/shots/strip.ts
// It needs the export of scripts/build-web.mjs.
import { phone } from '../../e2e/support/chromium';
import { startSite } from '../../e2e/support/site';
import { allScenes, launch, openPhone } from './picture';
import { board, fail, img } from './sheet';

const FILE = 'docs/screens.jpg';
const BEST = [
  ['home', 'member', 'en-GB'],
  ['carousel-lists', 'recommended', 'th-TH'],
  ['product', 'sheet', 'en-GB'],
  ['basket', 'two sellers', 'en-GB'],
  ['points', 'overview', 'th-TH'],
] as const;

async function main() {
  const [scenes, site, browser] = await Promise.all([allScenes(), startSite(), launch()]);
  try {
    const images = [];
    for (const [sheet, name, locale] of BEST) {
      const scene = scenes[sheet]?.[name];
      if (!scene) throw new Error(`The sheet ${sheet} has no scene "${name}"`);
      const picture = await openPhone(browser, site.url, locale);
      images.push(await picture(name, scene, phone.viewport));
    }
    if (process.exitCode) return;

    const strip = await browser.newPage(board);
    await strip.setContent(`<!doctype html><style>
      body { margin: 0; display: flex; align-items: start; gap: 24px; width: max-content; padding: 32px; background: #f5eaea }
      img { width: 320px; border: 6px solid #212124; border-radius: 26px }
    </style>${images.map(img).join('')}`);
    await strip.screenshot({ path: FILE, fullPage: true, quality: 72 });
    console.log(FILE);
  } finally {
    await Promise.all([browser.close(), site.stop()]);
  }
}

main().catch((failure) => fail('The strip', failure));
