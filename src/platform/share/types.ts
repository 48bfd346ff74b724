/** "offered": the system's sheet was shown, whatever was chosen there. "copied": there is none, so the text is on the clipboard. */
export type ShareOutcome = 'offered' | 'copied' | 'failed';

export type ShareSheet = {
  /** Settles once the sheet has closed. */
  share(message: string): Promise<ShareOutcome>;
};
