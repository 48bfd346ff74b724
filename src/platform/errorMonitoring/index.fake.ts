import type { ErrorMonitoring } from './types';

export const errorMonitoring: ErrorMonitoring = {
  init: jest.fn(),
  wrap: (App) => App,
  setUser: jest.fn(),
  routingInstrumentation: { registerNavigationContainer: jest.fn() },
};
