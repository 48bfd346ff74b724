import { readdirSync } from 'node:fs';
import { imageAssets } from '@/design/images/imageAssets';
import { ASSETS, listOutputs, readHashes } from './pictures/outputs';

const outputs = listOutputs();
const files = outputs.map(({ file }) => file).sort();

test('the pictures and animations in the app are up to date with their sources (if not: npm run art -- pictures)', () => {
  expect(readHashes()).toEqual(Object.fromEntries(outputs.map(({ file, hash }) => [file, hash])));

  const packaged = ['animations', 'app', 'img'].flatMap((folder) =>
    readdirSync(`${ASSETS}/${folder}`).map((name) => `${folder}/${name}`),
  );
  expect(packaged.sort()).toEqual(files);
});

test('the image table contains every generated picture under its own name', () => {
  const keys = Object.keys(imageAssets).map((key) => `img/${key}.png`);
  expect(keys.sort()).toEqual(files.filter((file) => file.startsWith('img/')));

  for (const [key, picture] of Object.entries(imageAssets)) {
    expect(picture).toMatchObject({ testUri: expect.stringContaining(`/${key}.png`) });
  }
});
