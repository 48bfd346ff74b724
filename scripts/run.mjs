import { spawnSync } from 'node:child_process';

export const expoEnv = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

/** Runs a command line in the open; its failure ends this script too. */
export function run(command, options = {}) {
  console.log(`\n> ${command}`);
  const { status } = spawnSync(command, { shell: true, stdio: 'inherit', env: expoEnv, ...options });
  if (status !== 0) process.exit(status ?? 1);
}
