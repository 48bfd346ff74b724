import { createBackendServer } from '@backend/server';
import { close, createStaticServer, listen } from './staticServer';

export type Site = {
  url: string;
  backendUrl: string;
  stopBackend(): Promise<unknown>;
  startBackend(): Promise<unknown>;
  stop(): Promise<unknown>;
};

/**
 * A random port below the range that the system assigns automatically, so that no other program takes the port while the back
 * end is stopped.
 */
const somePort = () => 12_000 + 2 * Math.floor(Math.random() * 9000);

/** Serves an exported app on one port, and the sample back end on the next. */
export async function startSite(folder = process.env.WEB_BUILD ?? '.build/web', tries = 20): Promise<Site> {
  const [app, services, port] = [createStaticServer(folder), createBackendServer(), somePort()];
  const stop = () => Promise.all([close(app), close(services)]);
  try {
    await listen(app, port);
    await listen(services, port + 1);
  } catch (failure) {
    await stop();
    if (tries === 1) throw failure;
    return startSite(folder, tries - 1);
  }

  return {
    url: `http://localhost:${port}`,
    backendUrl: `http://localhost:${port + 1}`,
    stopBackend: () => close(services),
    startBackend: async () => services.listening || listen(services, port + 1),
    stop,
  };
}
