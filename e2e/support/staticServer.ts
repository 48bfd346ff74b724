import { readFile } from 'node:fs/promises';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.wasm': 'application/wasm',
};

/** Serves an exported app. A path without a file returns `index.html`, so that links into the app work. */
export const createStaticServer = (folder: string): Server =>
  createServer(async (request, response) => {
    const file = path.join(
      folder,
      path.normalize(decodeURI(new URL(request.url ?? '/', 'http://app').pathname)),
    );
    const body = await readFile(file).catch(() => undefined);
    response.writeHead(200, {
      'content-type': TYPES[body ? path.extname(file) : '.html'] ?? 'application/octet-stream',
    });
    response.end(body ?? (await readFile(path.join(folder, 'index.html'))));
  });

/** Starts the server and returns its port. With port 0, the system chooses a free port. */
export const listen = (server: Server, port = 0) =>
  new Promise<number>((resolve, reject) => {
    server
      .once('error', reject)
      .listen(port, '127.0.0.1', () => resolve((server.address() as AddressInfo).port));
  });

export const close = (server: Server) =>
  new Promise<void>((resolve) => {
    server.close(() => resolve());
    server.closeAllConnections();
  });
