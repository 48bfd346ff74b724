import { createBackendServer } from './server';

const port = Number(process.env.BACKEND_PORT ?? 8082);

// A phone needs BACKEND_HOST=0.0.0.0; by default nobody else on the network can reach it.
createBackendServer().listen(port, process.env.BACKEND_HOST ?? '127.0.0.1', () =>
  console.log(`Sample back end (process ${process.pid}): http://localhost:${port}/switchboard`),
);
