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
  /** In bytes; 0 when the platform does not tell. */
  totalMemory: number;
  /** The same for the life of the installation. */
  getUniqueId(): string;
  /** A new random UUID, version 4. */
  randomUUID(): string;
  /** Ends the app's process where the platform allows that. */
  exitApp(): void;
};
