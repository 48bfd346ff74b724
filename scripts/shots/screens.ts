// Takes pictures of the app's screens in both languages and at both widths:
// npx tsx scripts/shots/screens.ts [sheet…] [--width 320] [--jobs 2]
// It needs the export of scripts/build-web.mjs.
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { parseArgs } from 'node:util';
import { startSite } from '../../e2e/support/site';
import { allScenes, launch, openPhone } from './picture';
import { board, fail, figure, saveSheet, viewportsOf } from './sheet';

const FOLDER = 'shots/screens';

const { values: options, positionals: wanted } = parseArgs({
  allowPositionals: true,
  options: {
    width: { type: 'string' },
    jobs: { type: 'string', default: String(Math.ceil(availableParallelism() * 0.75)) },
  },
});

/** Creates several sheets at the same time, each in its own process, because a process can have only one back end. */
async function inProcesses(titles: string[], jobs: number) {
  const width = options.width ? ['--width', options.width] : [];
  async function work(job: number) {
    const share = titles.filter((_, index) => index % jobs === job);
    const [code] = await once(fork(process.argv[1] ?? '', [...share, ...width, '--jobs', '1']), 'exit');
    if (code !== 0) process.exitCode = 1;
  }
  await Promise.all(Array.from({ length: jobs }, (_, job) => work(job)));
}

async function main() {
  const scenes = await allScenes();
  const titles = wanted.length > 0 ? wanted : Object.keys(scenes);
  const unknown = titles.find((title) => !scenes[title]);
  if (unknown) return fail(unknown, 'no such sheet');
  const jobs = Math.min(Number(options.jobs), titles.length);
  if (jobs > 1) return inProcesses(titles, jobs);
  const viewports = viewportsOf(options.width);

  mkdirSync(FOLDER, { recursive: true });
  const [site, browser] = await Promise.all([startSite(), launch()]);
  const sheet = await browser.newPage(board);
  const phones = await Promise.all(['en-GB', 'th-TH'].map((locale) => openPhone(browser, site.url, locale)));
  for (const title of titles) {
    // The app reads the screen's size only at the start, so it is started again for each width.
    for (const viewport of viewports) {
      const figures = [];
      for (const [name, scene] of Object.entries(scenes[title] ?? {})) {
        const images = [];
        for (const picture of phones) images.push(await picture(`${title}, ${name}`, scene, viewport));
        figures.push(figure(name, images));
      }
      await saveSheet(sheet, FOLDER, title, viewport.width, figures);
    }
  }
  await Promise.all([browser.close(), site.stop()]);
}

main();
