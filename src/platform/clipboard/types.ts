export type Clipboard = {
  /** Returns whether the text is now on the clipboard. */
  setString(text: string): Promise<boolean>;
};
