import * as Sentry from '@sentry/react-native';
import type { ComponentType } from 'react';
import { attempt } from '../guard';
import type { ErrorMonitoring } from './types';

const routingInstrumentation = Sentry.reactNavigationIntegration();

export const errorMonitoring: ErrorMonitoring = {
  init: ({ tracingOrigins, ...options }) =>
    void attempt('Starting crash reporting', () =>
      Sentry.init({
        ...options,
        integrations: [routingInstrumentation],
        tracePropagationTargets: tracingOrigins,
      }),
    ),
  wrap: (App) => Sentry.wrap(App as ComponentType<Record<string, unknown>>),
  setUser: (user) => void attempt('Naming the user for crash reports', () => Sentry.setUser(user)),
  routingInstrumentation,
};
