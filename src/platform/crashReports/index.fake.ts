import type { CrashReports } from './types';

export const crashReports: CrashReports = {
  recordError: jest.fn(),
  setAttributes: jest.fn(),
  setUserId: jest.fn(),
};
