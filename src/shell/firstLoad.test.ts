import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';

const STATIC_IMPORT = /^(?:import|export) (?!type )(?:[^;'=(]*? from )?'([^']+)'/gm;

/** Returns the file that an import refers to, or the name of a package. Returns undefined for pictures and data files. */
function resolve(name: string, importer: string) {
  if (!/^(@\/|\.)/.test(name)) return name;
  const base = name.startsWith('@/') ? `src/${name.slice(2)}` : path.join(path.dirname(importer), name);
  return ['.ts', '.tsx', '/index.ts', '/index.tsx'].map((ending) => base + ending).find(existsSync);
}

/** Returns every module that the browser loads at the start, each with one module that imports it. */
function firstLoad() {
  const importers = new Map([['src/shell/main.ts', 'index.ts']]);
  for (const [file] of importers) {
    if (!file.startsWith('src/')) continue;
    for (const [, name = ''] of readFileSync(file, 'utf8').matchAll(STATIC_IMPORT)) {
      const found = resolve(name, file);
      if (found && !importers.has(found)) importers.set(found, file);
    }
  }
  return importers;
}

const LOADED_LATER = [
  /\/saga\.ts$/,
  /^(@apollo|axios)/,
  /^src\/localisation\/texts\/th\//,
  /^src\/icons\/index/,
  /^(zod|react-native-gesture-handler|react-hook-form|@native-html|react-native-reanimated-carousel|@react-navigation\/material-top-tabs)/,
];

test('modules that the first screen does not need are loaded later', () => {
  const modules = [...firstLoad()];
  expect(modules.map(([file]) => file)).toContain('src/features/home/screens/Home.tsx');
  expect(modules.filter(([file]) => LOADED_LATER.some((late) => late.test(file)))).toEqual([]);
});
