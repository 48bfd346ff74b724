// Every check of the project, the quickest first.
import { run, runBeside } from './run.mjs';

run('node scripts/setup.mjs');
run('npm run check');
run('npx jest');
const nativeProjects = runBeside('node scripts/check-native-imports.mjs && node scripts/check-prebuild.mjs');
run('npx jest -c jest.phone.config.js');
await nativeProjects;
run('npx expo export --platform android --platform ios --output-dir .build/native');
run('node scripts/build-web.mjs');
run('node scripts/build-web.mjs --entry src/devtools/gallery/main.tsx --out .build/gallery');
run('npx playwright test');
