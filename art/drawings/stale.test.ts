import { existsSync, readdirSync } from 'node:fs';
import path from 'node:path';
import { inRepo } from '../lib/paths';
import { ASSETS, listOutputs, readHashes } from '../pictures/outputs';
import { drawingGroups, generatedFile, isStale } from './sources';

test('the icon shapes are up to date with their drawings (if not: npm run art)', () => {
  expect(drawingGroups().filter(isStale)).toEqual([]);
});

test('there are no icon shapes of groups that were removed', () => {
  const expected = drawingGroups().map((group) => path.basename(generatedFile(group)));
  expect(readdirSync(inRepo('src/icons/drawings')).sort()).toEqual(expected.sort());
});

test('the pictures and animations are up to date with their sources (if not: npm run art)', () => {
  const known = readHashes();
  const stale = listOutputs().filter(
    ({ file, hash }) => known[file] !== hash || !existsSync(`${ASSETS}/${file}`),
  );
  expect(stale.map(({ file }) => file)).toEqual([]);
});
