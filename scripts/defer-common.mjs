// Expo puts the modules that several lazy chunks share into a `__common` file. The page loads this file at the start, with code
// from every feature and every story. This script removes the file from the page. The browser then loads the file once,
// together with the first lazy chunk that needs it. The script also changes the entry file, but not the hash in its name.
// Therefore a host must not cache the files as immutable.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const SCRIPTS = '/_expo/static/js/web';
const MODULE_END = /\},(\d+),(\[[^[\]]*\]|\{"[^{}]*\{[^{}]*\}\})\);$/gm;

const idsIn = (source) => new Set([...source.matchAll(MODULE_END)].map(([, id]) => Number(id)));

/**
 * Adds the shared file's URL to each lazy import in `source` that needs the shared file. Expo leaves out the URL if another
 * chunk imports the same module directly.
 */
const withAddresses = (source, sharedIds, address) =>
  source.replace(MODULE_END, (whole, id, text) => {
    const dependencies = JSON.parse(text);
    const shared = Object.values(dependencies).filter((needed) => sharedIds.has(needed));
    if (shared.length === 0) return whole;
    if (!dependencies.paths) throw new Error(`Module ${id} of the first load needs the shared file at once`);
    for (const needed of shared) dependencies.paths[needed] = address;
    return `},${id},${JSON.stringify(dependencies)});`;
  });

/**
 * Makes Expo's loader load the shared file before each chunk that needs it. This function runs in the page before Expo installs
 * its loader.
 */
function loadSharedFirst(address, needless) {
  let load;
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    set: (loader) => {
      load = loader;
    },
    get: () => (path) => (needless.includes(path) ? load(path) : load(address).then(() => load(path))),
  });
}

/** Whether a module in a chunk depends on a module in the shared file. */
const needsShared = (source, sharedIds) =>
  [...source.matchAll(MODULE_END)].some(([, , text]) =>
    Object.values(JSON.parse(text)).some((needed) => sharedIds.has(needed)),
  );

export function deferCommon(exportFolder) {
  const folder = join(exportFolder, SCRIPTS);
  const read = (name) => readFileSync(join(folder, name), 'utf8');
  const names = readdirSync(folder).filter((name) => name.endsWith('.js'));
  const common = names.find((name) => name.startsWith('__common'));
  if (!common) return;

  const address = `${SCRIPTS}/${common}`;
  const pagePath = join(exportFolder, 'index.html');
  const page = readFileSync(pagePath, 'utf8');
  const tag = `<script src="${address}" defer></script>`;
  const entry = names.find((name) => name.startsWith('index') && page.includes(name));
  const sharedIds = idsIn(read(common));
  if (!page.includes(tag) || !entry || sharedIds.size === 0)
    throw new Error('The export has an unknown form');

  const needless = names
    .filter((name) => name !== common && !page.includes(name) && !needsShared(read(name), sharedIds))
    .map((name) => `${SCRIPTS}/${name}`);
  const loader = `(${loadSharedFirst})(${JSON.stringify(address)},${JSON.stringify(needless)});\n`;
  writeFileSync(join(folder, entry), loader + withAddresses(read(entry), sharedIds, address));
  writeFileSync(pagePath, page.replace(tag, ''));
}
