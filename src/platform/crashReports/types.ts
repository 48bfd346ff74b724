/** The service that receives errors which the app has caught. */
export type CrashReports = {
  recordError(error: Error): void;
  setAttributes(attributes: Record<string, string>): void;
  setUserId(id: string): void;
};
