// How fast the app is on a slowed processor. Run it on a machine that does nothing else.
import { execFileSync } from 'node:child_process';
import { chromium } from '@playwright/test';
import { launchOptions } from '../e2e/support/chromium';
import { startSite } from '../e2e/support/site';
import { measureColdStart } from './coldStart';
import { measureFrames } from './frames';
import { SLOWDOWN } from './slowPage';

function serve(folder: string, entry = '') {
  execFileSync('node', ['scripts/build-web.mjs', '--entry', entry, '--out', folder], { stdio: 'inherit' });
  return startSite(folder);
}

async function main() {
  const empty = await serve('.build/bench-empty', 'bench/emptyApp.tsx');
  const app = await serve('.build/bench-app');
  const browser = await chromium.launch(launchOptions);
  try {
    console.log(`\nAt ${SLOWDOWN}× slowdown`);
    if (!process.argv.includes('frames')) await measureColdStart(browser, app.url, empty.url);
    if (!process.argv.includes('start')) await measureFrames(browser, app);
  } finally {
    await Promise.all([browser.close(), app.stop(), empty.stop()]);
  }
}

main();
