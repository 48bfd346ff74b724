// Expo gathers whatever two lazy chunks share in a `__common` file that the page loads at start-up, which
// would then pay for every feature and every story. This hands each lazy chunk the shared modules that it
// needs instead. The runtime ignores a module that is defined a second time.
// The files keep their names, so a host must not cache them as immutable.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const MODULE_START = /^(?=__d\(function)/m;
const ID_AND_DEPENDENCIES = /\},(\d+),(\[[^[\]]*\]|\{"[^{}]*\{[^{}]*\}\})\);$/m;

function modulesOf(source) {
  return source
    .split(MODULE_START)
    .filter((code) => code.startsWith('__d('))
    .map((code) => {
      const [, id, dependencies] = code.match(ID_AND_DEPENDENCIES) ?? [];
      if (!id) throw new Error(`A module of the export has an unknown form: ${code.slice(-200)}`);
      return { id: Number(id), needs: Object.values(JSON.parse(dependencies)), code: `${code.trimEnd()}\n` };
    });
}

function sharedCodeFor(source, shared) {
  const needed = new Set(modulesOf(source).flatMap(({ needs }) => needs));
  for (const id of needed) for (const further of shared.get(id)?.needs ?? []) needed.add(further);
  return [...needed].map((id) => shared.get(id)?.code ?? '').join('');
}

export function shareOutCommon(exportFolder) {
  const folder = join(exportFolder, '_expo/static/js/web');
  const read = (name) => readFileSync(join(folder, name), 'utf8');
  const names = readdirSync(folder).filter((name) => name.endsWith('.js'));
  const common = names.find((name) => name.startsWith('__common'));
  if (!common) return;

  const page = readFileSync(join(exportFolder, 'index.html'), 'utf8');
  const shared = new Map(modulesOf(read(common)).map((module) => [module.id, module]));
  let atStart = '';
  for (const name of names.filter((each) => each !== common)) {
    const source = read(name);
    const code = sharedCodeFor(source, shared);
    // A lazy module that another chunk imports outright has no file of its own to be fetched from.
    if (page.includes(name)) atStart += code;
    else writeFileSync(join(folder, name), code + source);
  }
  writeFileSync(join(folder, common), atStart);
}
