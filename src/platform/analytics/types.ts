import type { ComponentType, PropsWithChildren } from 'react';

export type Properties = Record<string, unknown>;

export type AnalyticsSettings = {
  writeKey: string;
  /** The server that receives the messages. By default, this is the analytics service's own server. */
  host?: string;
  trackAppLifecycleEvents: boolean;
  collectDeviceId: boolean;
  trackDeepLinks: boolean;
  /** Added to the context of every message. */
  customProperties: Properties;
};

export type UserInfo = { anonymousId: string; userId?: string };

export type AnalyticsClient = {
  track(event: string, properties?: Properties): Promise<unknown>;
  screen(name: string, properties?: Properties): Promise<unknown>;
  identify(userId: string | undefined, traits: Properties): Promise<unknown>;
  userInfo: { get(): UserInfo };
  getContextDeviceId(): string | undefined;
  updateCustomProperties(properties: Properties): void;
  Provider: ComponentType<PropsWithChildren>;
};

export type Analytics = {
  createClient(settings: AnalyticsSettings): AnalyticsClient;
  setFirebaseUserId(id: string): void;
};
