import type { CrashReports } from './types';

const context = { userId: '', attributes: {} };

/** In the browser, reports are only written to the console. */
export const crashReports: CrashReports = {
  recordError: (error) => console.warn('Non-fatal error', error.name, error.message, JSON.stringify(context)),
  setAttributes(attributes) {
    context.attributes = { ...context.attributes, ...attributes };
  },
  setUserId(id) {
    context.userId = id;
  },
};
