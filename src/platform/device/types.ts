export type Device = {
  appName: string;
  appVersion: string;
  buildNumber: string;
  /** "ios" or "android"; "web" in the browser. */
  os: string;
  osName: string;
  osVersion: string;
  manufacturer: string;
  model: string;
  isTablet: boolean;
  isEmulator: boolean;
  /** In bytes. 0 if the platform does not report the memory size. */
  totalMemory: number;
  /** Returns an ID that stays the same as long as the app is installed. */
  getUniqueId(): string;
  /** A new random UUID, version 4. */
  randomUUID(): string;
  /** Ends the app's process if the platform allows it. */
  exitApp(): void;
};
