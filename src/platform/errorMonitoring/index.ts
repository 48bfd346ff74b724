import type { ErrorMonitoring } from './types';

const nothing = () => undefined;

/** In the browser, crashes appear only in the console. */
export const errorMonitoring: ErrorMonitoring = {
  init: nothing,
  wrap: (App) => App,
  setUser: (user) => console.info('Crashes are those of', JSON.stringify(user)),
  routingInstrumentation: { registerNavigationContainer: nothing },
};
