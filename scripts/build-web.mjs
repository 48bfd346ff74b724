// Exports the browser version: node scripts/build-web.mjs [--out folder] [--entry file]
import { spawnSync } from 'node:child_process';
import { parseArgs } from 'node:util';
import { deferCommon } from './defer-common.mjs';
import { expoEnv } from './run.mjs';

const { values } = parseArgs({
  options: { out: { type: 'string', default: '.build/web' }, entry: { type: 'string', default: '' } },
});

const run = spawnSync(
  'npx',
  ['expo', 'export', '--platform', 'web', '--output-dir', values.out, '--max-workers', '4'],
  {
    encoding: 'utf8',
    env: { ...expoEnv, APP_ENTRY: values.entry, CI: '1' },
  },
);

if (run.status === 0) deferCommon(values.out);
console.log(run.status === 0 ? `Exported to ${values.out}` : run.stdout + run.stderr);
process.exit(run.status ?? 1);
