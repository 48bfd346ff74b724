import { spawn, spawnSync } from 'node:child_process';

export const expoEnv = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

/** Runs a command and shows its output. If the command fails, this script ends too. */
export function run(command, options = {}) {
  console.log(`\n> ${command}`);
  const { status } = spawnSync(command, { shell: true, stdio: 'inherit', env: expoEnv, ...options });
  if (status !== 0) process.exit(status ?? 1);
}

/**
 * Starts a command in the background, so that `run` can run other commands at the same time. If the background command fails,
 * this script ends too.
 */
export function runBeside(command) {
  console.log(`\n> ${command} &`);
  const child = spawn(command, { shell: true, stdio: 'inherit', env: expoEnv });
  return new Promise((resolve) =>
    child.once('exit', (status) => (status === 0 ? resolve() : process.exit(status ?? 1))),
  );
}
