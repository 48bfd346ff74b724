/** Hands addresses to the system. Each call tells whether the system took it. */
export type Linking = {
  canOpenURL(url: string): Promise<boolean>;
  openURL(url: string): Promise<boolean>;
  /** Opens the app's page in the system settings. */
  openSettings(): Promise<boolean>;
};
