// Takes pictures of every screen, component and drawing, and saves them in shots/. Also creates the README's row of screens.
import { run } from './run.mjs';

run('node scripts/setup.mjs');
run('node scripts/build-web.mjs');
run('npx tsx scripts/shots/screens.ts');
run('npx tsx scripts/shots/strip.ts');
run('npx tsx scripts/shots/components.ts');
run('npm run art:sheets');
run('npx tsx art/pictures.ts --sheets');
