// Measures how fast the app is on a slowed processor, compared with its libraries alone. Run it on a machine that does nothing
// else.
// npm run bench -- [what…] [--rounds 1] [--build-only | --no-build]
import { execFileSync } from 'node:child_process';
import { parseArgs } from 'node:util';
import { chromium } from '@playwright/test';
import { launchOptions } from '../e2e/support/chromium';
import { startSite } from '../e2e/support/site';
import { coldStart } from './coldStart';
import { printTable } from './figures';
import { memory } from './memory';
import { listNames, scrolling } from './scrolling';
import { SLOWDOWN } from './slowPage';
import { keystroke, plus, product, tabs } from './taps';

const MEASURES = { start: coldStart, tabs, product, keystroke, plus, memory };
const ENTRIES = { app: '', empty: 'bench/emptyApp.tsx', floor: 'bench/floorApp.tsx' };

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { rounds: { type: 'string' }, 'build-only': { type: 'boolean' }, 'no-build': { type: 'boolean' } },
});
const rounds = Number(values.rounds) || undefined;
const isAskedFor = (name: string) => positionals.length === 0 || positionals.includes(name);
const folderOf = (name: string) => `.build/bench-${name}`;

function build() {
  for (const [name, entry] of Object.entries(ENTRIES))
    execFileSync('node', ['scripts/build-web.mjs', '--entry', entry, '--out', folderOf(name)], {
      stdio: 'inherit',
    });
}

async function measure() {
  const [app, empty, floor] = [
    await startSite(folderOf('app')),
    await startSite(folderOf('empty')),
    await startSite(folderOf('floor')),
  ];
  const stage = { browser: await chromium.launch(launchOptions), app, empty, floor };
  try {
    for (const [name, run] of Object.entries(MEASURES)) if (isAskedFor(name)) await run(stage, rounds);
    const lists = listNames.filter(isAskedFor);
    if (lists.length > 0) await scrolling(stage, lists, rounds);
  } finally {
    console.log(`\nMedians at ${SLOWDOWN}× slowdown`);
    printTable();
    await Promise.all([stage.browser.close(), app.stop(), empty.stop(), floor.stop()]);
  }
}

const known = [...Object.keys(MEASURES), ...listNames];
if (positionals.some((name) => !known.includes(name))) throw new Error(`Ask for any of: ${known.join(', ')}`);
if (!values['no-build']) build();
if (!values['build-only']) measure();
