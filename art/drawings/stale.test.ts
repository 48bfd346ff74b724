import { existsSync, readdirSync } from 'node:fs';
import path from 'node:path';
import { inRepo } from '../lib/paths';
import { ASSETS, listOutputs, readHashes } from '../pictures/outputs';
import { drawingGroups, generatedFile, isStale } from './sources';

test('the shape data was made from the drawings as they are now (if not: npm run art)', () => {
  expect(drawingGroups().filter(isStale)).toEqual([]);
});

test('no shape data is left of a group that was removed', () => {
  const expected = drawingGroups().map((group) => path.basename(generatedFile(group)));
  expect(readdirSync(inRepo('src/icons/drawings')).sort()).toEqual(expected.sort());
});

test('the pictures and animations were made from their sources as they are now (if not: npm run art)', () => {
  const known = readHashes();
  const stale = listOutputs().filter(
    ({ file, hash }) => known[file] !== hash || !existsSync(`${ASSETS}/${file}`),
  );
  expect(stale.map(({ file }) => file)).toEqual([]);
});
