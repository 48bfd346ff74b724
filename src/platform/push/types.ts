/** The data that the push service has about the user of this device. */
export type PushIdentity = {
  externalId?: string;
  language?: string;
  aliases: Record<string, string>;
  tags: Record<string, string>;
  triggers: Record<string, string>;
};

export type OpenedNotification = { id?: string; title?: string; body?: string; additionalData?: unknown };

/** "blocked": the user has refused, and the system will not ask again. */
export type PermissionAnswer =
  { status: 'granted' | 'denied' | 'blocked' | 'unavailable' } | { status: 'failed'; failure: unknown };

/**
 * Push notifications and in-app messages. `onNotificationClick` and `onInAppMessageClick` return a function that removes the
 * listener.
 */
export type Push = {
  initialize(appId: string): void;
  login(externalId: string): void;
  logout(): void;
  setLanguage(language: string): void;
  addAlias(label: string, id: string): void;
  removeAliases(labels: string[]): void;
  addTags(tags: Record<string, string>): void;
  removeTags(keys: string[]): void;
  addTrigger(key: string, value: string): void;
  removeTriggers(keys: string[]): void;
  hasPermission(): Promise<boolean>;
  /** Asks the user for permission. The system decides whether it shows its prompt. */
  requestPermission(): Promise<PermissionAnswer>;
  onNotificationClick(listener: (notification: OpenedNotification) => void): () => void;
  onInAppMessageClick(listener: (actionId?: string) => void): () => void;
};
