// Generates both native projects, in a scratch folder (`expo prebuild` rewrites package.json), and reads them.
import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import { copyFileSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { expoEnv, run } from './run.mjs';

function prebuild(firebaseFiles = {}) {
  const scratch = mkdtempSync(path.join(tmpdir(), 'prebuild-'));
  process.on('exit', () => rmSync(scratch, { recursive: true }));

  for (const file of ['package.json', 'app.json', 'app.config.js'])
    copyFileSync(file, path.join(scratch, file));
  for (const folder of ['node_modules', 'src']) symlinkSync(path.resolve(folder), path.join(scratch, folder));
  const env = { ...expoEnv, GOOGLE_SERVICES_JSON: '', GOOGLE_SERVICES_PLIST: '' };
  for (const [variable, content] of Object.entries(firebaseFiles)) {
    env[variable] = path.join(scratch, variable);
    writeFileSync(env[variable], content);
  }

  run('npx expo prebuild --no-install', { cwd: scratch, env });
  return scratch;
}

const reader = (folder) => (file) => readFileSync(path.join(folder, file), 'utf8');

const project = prebuild();
const read = reader(project);

// The patches of patches/.
assert.match(
  read('node_modules/react-native-onetrust-cmp/android/build.gradle'),
  /Task\.destinationDirectory/,
);
assert.match(read('node_modules/@react-native-firebase/crashlytics/ios_config.sh'), /GOOGLE_SERVICES_FILE/);

const info = read('ios/TovakQor/Info.plist');
assert.match(read('ios/TovakQor/TovakQor.entitlements'), /aps-environment/);
assert.match(info, /remote-notification/);
// Without it, iOS ends the app at launch.
assert.match(info, /UIApplicationSceneManifest/);
assert.doesNotMatch(info, /NS(FaceID|Motion|Microphone)UsageDescription/);

assert.match(read('ios/TovakQor/PrivacyInfo.xcprivacy'), /NSPrivacyTracking<\/key>\s*<true\/>/);

const manifest = read('android/app/src/main/AndroidManifest.xml');
for (const permission of ['WRITE_SETTINGS', 'SYSTEM_ALERT_WINDOW', 'RECORD_AUDIO', 'READ_MEDIA_IMAGES'])
  assert.match(manifest, new RegExp(`permission\\.${permission}" tools:node="remove"`));

if (spawnSync('ruby', ['--version']).status === 0)
  run(`ruby ${path.resolve('scripts/check-podspecs.rb')}`, { cwd: project });
else console.log('There is no Ruby here: the podspecs are not checked.');

// Each platform gets Firebase by its own file.
const androidOnly = reader(prebuild({ GOOGLE_SERVICES_JSON: '{}' }));
assert.match(androidOnly('android/app/build.gradle'), /google-services/);
assert.doesNotMatch(androidOnly('ios/TovakQor/AppDelegate.swift'), /Firebase/);

const iosOnly = reader(prebuild({ GOOGLE_SERVICES_PLIST: '<plist version="1.0"><dict/></plist>' }));
assert.doesNotMatch(iosOnly('android/app/build.gradle'), /google-services/);
assert.match(iosOnly('ios/TovakQor/AppDelegate.swift'), /FirebaseApp\.configure/);
assert.match(iosOnly('ios/TovakQor/Info.plist'), /UIApplicationSceneManifest/);
assert.ok(iosOnly('ios/TovakQor/GoogleService-Info.plist'));
