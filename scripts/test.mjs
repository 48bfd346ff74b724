// Runs all checks of the project, the fastest first.
import { run, runBeside } from './run.mjs';

run('node scripts/setup.mjs');
run('npm run check');
run('npx jest');
const nativeProjects = runBeside('node scripts/check-native-imports.mjs && node scripts/check-prebuild.mjs');
run('npx jest -c jest.phone.config.js');
await nativeProjects;
run('node scripts/build-web.mjs');
run('node scripts/build-web.mjs --entry src/devtools/gallery/main.tsx --out .build/gallery');
// The browser tests mostly wait, so the phone bundles are built at the same time.
const phoneBundles = runBeside('node scripts/build-phones.mjs');
run('npx playwright test');
await phoneBundles;
