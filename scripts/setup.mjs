// Installs what is missing: the packages, Chromium and, if apt can install it, Ruby. With --no-browser, it installs only the
// packages.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { run } from './run.mjs';

const STAMP = 'node_modules/.installed-from';
const answers = (command) => spawnSync(command, ['--version']).status === 0;

function installPackages() {
  const sources = ['package-lock.json', ...readdirSync('patches').map((name) => `patches/${name}`)];
  const lock = sources
    .reduce((hash, file) => hash.update(readFileSync(file)), createHash('sha256'))
    .digest('hex');
  if (existsSync(STAMP) && readFileSync(STAMP, 'utf8') === lock) return;
  run('npm ci --include=dev');
  writeFileSync(STAMP, lock);
}

const hasApt = () => process.getuid?.() === 0 && answers('apt-get');
const aptInstall = (packages) =>
  run(`apt-get update -qq && DEBIAN_FRONTEND=noninteractive apt-get install -y -qq ${packages}`);

function installChromium() {
  if (
    process.env.CHROMIUM ||
    ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'].some(answers)
  )
    return;
  if (hasApt()) aptInstall('chromium-headless-shell fonts-noto-color-emoji');
  else run('npx playwright install chromium');
}

installPackages();
if (!process.argv.includes('--no-browser')) {
  installChromium();
  if (!answers('ruby') && hasApt()) aptInstall('--no-install-recommends ruby');
}
