// Generates the app's icon shapes and pictures from the drawings: npm run art [-- <group>… | pictures]
import { spawnSync } from 'node:child_process';
import { compileGroup } from './drawings/compile';
import { drawingGroups, generatedFile, sourcesOf } from './drawings/sources';
import { MOTIFS } from './lib/motifs';
import { inRepo, writeIfChanged } from './lib/paths';

const filter = process.argv.slice(2);
const isWanted = (name: string) => filter.length === 0 || filter.includes(name);

const unknown = filter.find((name) => name !== 'pictures' && !drawingGroups().includes(name));
if (unknown) throw new Error(`No group "${unknown}": choose from pictures, ${drawingGroups().join(', ')}`);

const groups = drawingGroups().filter(isWanted);
// Also generates the motifs (drawings that other drawings reuse), because a changed drawing may use another motif.
for (const group of new Set(groups.length > 0 ? [MOTIFS, ...groups] : [])) {
  if (writeIfChanged(generatedFile(group), compileGroup(group, sourcesOf(group))))
    console.log(`Wrote ${group}`);
}

if (isWanted('pictures')) {
  const run = spawnSync(process.execPath, [...process.execArgv, inRepo('art/pictures.ts')], {
    stdio: 'inherit',
  });
  process.exitCode = run.status ?? 1;
}
