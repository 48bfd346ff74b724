import { describeFailure } from '@/core/describeFailure';
import { crashReports } from '@/platform/crashReports';
import { AnalyticEvents } from './events';
import { asConsented } from './masking';
import type { EventProperties } from './types';

/**
 * Reports a caught value of any type as a non-fatal error. Pass the value as it was caught: this function masks it and converts
 * it to text.
 */
export function trackError(failure: unknown) {
  const error = new Error(describeFailure(asConsented({ failure }).failure));
  const calls = failure instanceof Error && failure.stack?.match(/^\s+at .*$/gm);
  // Keeps only the calls of the stack, because its first lines repeat the whole message.
  if (calls) error.stack = [error, ...calls].join('\n');
  crashReports.recordError(error);
}

export const isErrorEvent = (name: string) =>
  name === AnalyticEvents.GRAPHQL_ERROR || name === AnalyticEvents.PHONE_VERIFICATION_ERROR;

export function trackErrorEvent(name: string, dict?: EventProperties) {
  if (!dict) return;
  const attributes = Object.entries(dict).filter(([, value]) => value !== undefined);
  crashReports.setAttributes(
    Object.fromEntries(attributes.map(([key, value]) => [key, describeFailure(value)])),
  );
  const error = new Error(describeFailure(dict.error || dict.message || ''));
  error.name = name;
  crashReports.recordError(error);
}
