// Takes pictures of the icon components and saves them in shots/art: npm run art:sheets [-- <table file>…]
import { execFileSync } from 'node:child_process';
import { rmSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { launchOptions } from '../e2e/support/chromium';
import { close, createStaticServer, listen } from '../e2e/support/staticServer';
import { inRepo } from './lib/paths';

async function photograph(address: string, filter: string[]) {
  const browser = await chromium.launch(launchOptions);
  try {
    const page = await browser.newPage({ viewport: { width: 1420, height: 4000 } });
    // Sets the exit code instead of exiting, so that the remaining pictures are still taken and
    // the cleanup in `finally` runs.
    const fail = (problem: unknown) => {
      console.error(problem);
      process.exitCode = 1;
    };
    page.on('pageerror', fail).on('console', (message) => message.type() === 'error' && fail(message.text()));
    await page.goto(address, { waitUntil: 'networkidle' });
    // The sections must exist before they are counted, because `evaluateAll` doesn't wait for
    // elements.
    await page.locator('section').first().waitFor();

    const groups = await page
      .locator('section')
      .evaluateAll((sheets) => sheets.map((sheet) => sheet.dataset.group ?? ''));
    // Several sections may share a group. The `Set` handles each group once, and its sections are
    // numbered from 1. An empty filter selects all groups.
    for (const group of new Set(groups)) {
      if (filter.length > 0 && !filter.includes(group)) continue;
      for (const [index, sheet] of (await page.locator(`[data-group="${group}"]`).all()).entries()) {
        const file = `shots/art/icons-${group}-${index + 1}.png`;
        await sheet.screenshot({ path: inRepo(file) });
        console.log(file);
      }
    }
  } finally {
    await browser.close();
  }
}

async function main() {
  // The process id keeps the folders of simultaneous runs apart.
  const out = inRepo(`.build/sheets-${process.pid}`);
  const server = createStaticServer(out);
  try {
    const build = ['scripts/build-web.mjs', '--out', out, '--entry', 'art/contactSheet/main.tsx'];
    // Throws if the build fails, so no pictures are taken then, but the server is still closed and
    // the folder deleted.
    execFileSync(process.execPath, build, { cwd: inRepo(), stdio: 'inherit' });
    // The arguments after the script's name are the groups to photograph.
    await photograph(`http://127.0.0.1:${await listen(server)}`, process.argv.slice(2));
  } finally {
    await close(server);
    rmSync(out, { recursive: true, force: true });
  }
}

void main();
