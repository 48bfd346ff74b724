/**
 * Renders the pictures and animations whose sources have changed. With `--sheets`, it also creates overviews of all pictures.
 */
import { existsSync } from 'node:fs';
import { writeIfChanged } from './lib/paths';
import { writeContactSheets } from './pictures/contactSheets';
import { ASSETS, HASHES, listOutputs, readHashes } from './pictures/outputs';

const outputs = listOutputs();
const known = readHashes();
const stale = outputs.filter(({ file, hash }) => known[file] !== hash || !existsSync(`${ASSETS}/${file}`));

for (const { file, make } of stale) writeIfChanged(`${ASSETS}/${file}`, make());
const hashes = Object.fromEntries(outputs.map(({ file, hash }) => [file, hash]));
writeIfChanged(HASHES, `${JSON.stringify(hashes, null, 2)}\n`);
console.log(`Pictures: ${stale.length} of ${outputs.length} rendered`);

if (process.argv.includes('--sheets')) writeContactSheets();
