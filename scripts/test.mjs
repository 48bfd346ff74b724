// Every check of the project, the quickest first.
import { run } from './run.mjs';

run('node scripts/setup.mjs');
run('npm run check');
run('npx jest');
run('npx jest -c jest.phone.config.js');
run('npx expo export --platform android --platform ios --output-dir .build/native');
run('node scripts/check-prebuild.mjs');
run('node scripts/build-web.mjs');
run('node scripts/build-web.mjs --entry src/devtools/gallery/main.tsx --out .build/gallery');
run('npx playwright test');
