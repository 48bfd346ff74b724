/** Addresses handed to the system, which tells whether it took them, and links that it hands to the app. */
export type Linking = {
  canOpenURL(url: string): Promise<boolean>;
  openURL(url: string): Promise<boolean>;
  /** Opens the app's page in the system settings. */
  openSettings(): Promise<boolean>;
  /** The link that launched the app; in the browser the page's path and query. */
  getInitialURL(): Promise<string | undefined>;
  /** Links that arrive while the app runs. Gives the way to stop listening. */
  onURL(listener: (url: string) => void): () => void;
};
