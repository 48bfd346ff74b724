/**
 * "offered": the system's share sheet was shown, even if the customer cancelled it. "copied": the platform has no share sheet,
 * so the text was copied to the clipboard.
 */
export type ShareOutcome = 'offered' | 'copied' | 'failed';

export type ShareSheet = {
  /** Opens the share sheet. Resolves when the share sheet has closed. */
  share(message: string): Promise<ShareOutcome>;
};
