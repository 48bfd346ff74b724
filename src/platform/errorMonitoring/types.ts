import type { ComponentType } from 'react';

export type MonitoringOptions = {
  dsn?: string;
  environment?: string;
  tracesSampleRate: number;
  tracingOrigins: (string | RegExp)[];
};

/** The service that receives crashes and unhandled errors. */
export type ErrorMonitoring = {
  init(options: MonitoringOptions): void;
  wrap(App: ComponentType): ComponentType;
  setUser(user: { email?: string } | null): void;
  /** The app registers its navigation container here when the container is ready. */
  routingInstrumentation: { registerNavigationContainer(container: unknown): void };
};
