// Starts the sample back end and the app. PORT sets the app's port, and the back end uses the next one. Further arguments are
// passed to `expo start`.
import { spawn } from 'node:child_process';
import { expoEnv, run } from './run.mjs';

run('node scripts/setup.mjs --no-browser');

const port = Number(process.env.PORT ?? 8081);
const env = { ...expoEnv, BACKEND_PORT: String(port + 1) };
const node = (args, stdin) => spawn(process.execPath, args, { env, stdio: [stdin, 'inherit', 'inherit'] });

console.log(`\nOpen the app: http://localhost:${port}\n`);
const backend = node(['--import', 'tsx', 'backend/main.ts'], 'ignore');
const bundler = node(
  ['node_modules/expo/bin/cli', 'start', '--port', String(port), ...process.argv.slice(2)],
  'inherit',
);

// Stops the back end when the app's bundler ends. If only the back end is stopped, the bundler keeps running, so that a
// developer can see how the app reacts.
bundler.on('exit', (code) => {
  backend.kill();
  process.exit(code ?? 0);
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => bundler.kill(signal));
