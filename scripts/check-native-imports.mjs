// The native code is not compiled here. Instead, this script reads which React Native classes the native packages import in
// Java and Kotlin, and checks that the installed version has them.
import { execSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

const AUTOLINKING = `node --no-warnings -e "require('expo/bin/autolinking')" expo-modules-autolinking react-native-config --json --platform android`;

const REACT_NATIVE = 'node_modules/react-native/ReactAndroid/src/main/java';
const NOT_BUILT = /(^|\/)(test|androidTest|oldarch|paper)\//;
/** Classes that the build generates. */
const GENERATED = /^com\.facebook\.(react\.(viewmanagers|R$|BuildConfig$)|fbreact\.specs)/;
const PACKAGE = /^\s*package\s+([\w.]+)/m;
const DECLARATION =
  /\b(?:class|interface|object|enum|typealias|fun|val|var)\s+(?:<[^>]*>\s*)?(?:[\w<>?*]+\.)?(\w+)/g;
const IMPORT = /^\s*import\s+(?:static\s+)?(com\.facebook\.react\.[\w.]*\w)\s*(?:as\s+\w+\s*)?;?\s*$/gm;

function sourcesIn(folder) {
  if (!existsSync(folder)) return [];
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.(java|kt)$/.test(file) && !NOT_BUILT.test(file))
    .map((file) => ({ file, text: readFileSync(path.join(folder, file), 'utf8') }));
}

const known = new Set();
for (const { file, text } of sourcesIn(REACT_NATIVE)) {
  const home = text.match(PACKAGE)?.[1];
  for (const name of [path.parse(file).name, ...Array.from(text.matchAll(DECLARATION), (found) => found[1])])
    known.add(`${home}.${name}`);
}

/** Whether the name is a known class, or something inside a known class. */
function exists(name) {
  const parts = name.split('.');
  return parts.some((_, end) => known.has(parts.slice(0, end + 1).join('.')));
}

const { dependencies } = JSON.parse(execSync(AUTOLINKING, { encoding: 'utf8', maxBuffer: 1e8 }));
const packages = Object.entries(dependencies);
const missing = packages.flatMap(([name, { platforms }]) =>
  sourcesIn(path.join(platforms.android.sourceDir, 'src')).flatMap(({ file, text }) =>
    Array.from(text.matchAll(IMPORT), (found) => found[1])
      .filter((imported) => !exists(imported) && !GENERATED.test(imported))
      .map((imported) => `${name}: ${imported}, in ${path.basename(file)}`),
  ),
);

if (packages.length === 0) missing.push('No native package was found.');
console.log(missing.join('\n') || `${packages.length} native packages import only what React Native has.`);
process.exitCode = missing.length ? 1 : 0;
