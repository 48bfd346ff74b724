// Generates both native projects, in a scratch folder: `expo prebuild` rewrites package.json.
import { accessSync, copyFileSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { run } from './run.mjs';

const scratch = mkdtempSync(path.join(tmpdir(), 'prebuild-'));
process.on('exit', () => rmSync(scratch, { recursive: true }));

for (const file of ['package.json', 'app.json', 'app.config.js'])
  copyFileSync(file, path.join(scratch, file));
for (const folder of ['node_modules', 'src']) symlinkSync(path.resolve(folder), path.join(scratch, folder));

run('npx expo prebuild --no-install', { cwd: scratch });
for (const made of ['android/app/build.gradle', 'ios/Podfile']) accessSync(path.join(scratch, made));
