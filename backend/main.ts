import { createBackendServer } from './server';

const port = Number(process.env.BACKEND_PORT ?? 8082);

// By default, only this computer can reach the back end. To use it from a phone, set BACKEND_HOST=0.0.0.0.
createBackendServer().listen(port, process.env.BACKEND_HOST ?? '127.0.0.1', () =>
  console.log(`Sample back end (process ${process.pid}): http://localhost:${port}/switchboard`),
);
