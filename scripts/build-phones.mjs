// Exports the bundles for Android and iOS, and checks in their source maps that each bundle contains the code written for
// phones. TypeScript and Jest do not notice if a `.ts` file and a `.native.tsx` file have the same name: they choose the
// `.native.tsx` file, but the bundler chooses the `.ts` file.
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { run } from './run.mjs';

const OUT = '.build/native';
const NATIVE = /\.native(\.tsx?)$/;

run(`npx expo export --platform android --platform ios --source-maps --output-dir ${OUT}`);

const filesIn = (folder) => readdirSync(folder, { recursive: true, encoding: 'utf8' });
const forPhones = filesIn('src').filter((file) => NATIVE.test(file));

function faultsOf(platform) {
  const folder = path.join(OUT, '_expo/static/js', platform);
  const maps = filesIn(folder).filter((file) => file.endsWith('.map'));
  const sources = maps.flatMap((map) => JSON.parse(readFileSync(path.join(folder, map), 'utf8')).sources);
  const bundled = new Set(sources.map((source) => source.split('/src/').at(-1)));
  return forPhones.flatMap((file) => {
    const twins = ['.ts', '.tsx'].map((end) => file.replace(NATIVE, end)).filter((twin) => bundled.has(twin));
    return [
      ...(bundled.has(file) ? [] : [`${platform} lacks ${file}`]),
      ...twins.map((twin) => `${platform} holds the browser's ${twin}`),
    ];
  });
}

const faults = ['android', 'ios'].flatMap(faultsOf);
console.log(
  faults.join('\n') || `Both bundles hold all ${forPhones.length} files that are written for phones.`,
);
process.exitCode = faults.length ? 1 : 0;
