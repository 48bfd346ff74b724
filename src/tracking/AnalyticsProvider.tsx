import type { PropsWithChildren } from 'react';
import { segmentClient } from './segmentClient';

export function AnalyticsProvider({ children }: PropsWithChildren) {
  return <segmentClient.Provider>{children}</segmentClient.Provider>;
}
