/** Opens URLs outside the app, and receives links that open the app. `openURL` returns whether the system accepted the URL. */
export type Linking = {
  canOpenURL(url: string): Promise<boolean>;
  openURL(url: string): Promise<boolean>;
  /** Opens the app's page in the system settings. */
  openSettings(): Promise<boolean>;
  /** The link that started the app. In the browser, this is the page's path and query. */
  getInitialURL(): Promise<string | undefined>;
  /** Calls `listener` for each link that arrives while the app runs. Returns a function that removes the listener. */
  onURL(listener: (url: string) => void): () => void;
};
