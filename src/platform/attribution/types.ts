export type AttributionOptions = {
  devKey: string;
  isDebug: boolean;
  appId?: string;
  onInstallConversionDataListener: boolean;
  onDeepLinkListener: boolean;
  /** In seconds. */
  timeToWaitForATTUserAuthorization: number;
};

export type UnifiedDeepLink = {
  deepLinkStatus: 'FOUND' | 'NOT_FOUND' | 'ERROR';
  isDeferred?: boolean;
  /** Outside input: `deep_link_value`, `deep_link_sub1`, `af_xp`, `link` and whatever else the link carries. */
  data?: Record<string, unknown>;
};

export type Invite = { channel: string; campaign: string; userParams: Record<string, string> };

export type Attribution = {
  /** Delivers the link that opened the app: listen first. The service stays off without its key. */
  start(options: AttributionOptions): void;
  /** Gives the way to stop listening. */
  onDeepLink(listener: (link: UnifiedDeepLink) => void): () => void;
  /** Nothing when no link could be made. */
  generateInviteLink(templateId: string, invite: Invite): Promise<string | undefined>;
};
